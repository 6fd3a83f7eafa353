import { requireOptionalNativeModule } from 'expo';

export interface SharedItem {
  type: string;
  value: string;
}

interface NativeShareBridge {
  getItems(): Promise<SharedItem[]>;
  openUrl(url: string): void;
  close(): void;
}

/** Its other side is in `modules/share-target`. */
const native = requireOptionalNativeModule<NativeShareBridge>('CorvalineShareBridge');

/** What the operating system's share target offers to the app that it shows. */
export const shareBridge: NativeShareBridge = {
  getItems: async () => (await native?.getItems()) ?? [],
  openUrl: (url) => native?.openUrl(url),
  close: () => native?.close(),
};
