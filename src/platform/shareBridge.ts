import { NativeModules } from 'react-native';

export interface SharedItem {
  type: string;
  value: string;
}

interface NativeShareBridge {
  getItems(): Promise<SharedItem[]>;
  openUrl(url: string): void;
  close(): void;
}

/** Missing in the main app: only the share target's host brings it. */
const native: NativeShareBridge | undefined = NativeModules.CorvalineShareBridge;

/** What the operating system's share target offers to the app that it shows. */
export const shareBridge: NativeShareBridge = {
  getItems: async () => (await native?.getItems()) ?? [],
  openUrl: (url) => native?.openUrl(url),
  close: () => native?.close(),
};
