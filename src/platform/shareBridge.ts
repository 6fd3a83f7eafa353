import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

/** `type` is "text" for a text; `value` is that text, or where the file lies. */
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

/** Fails when there is no such file. */
export async function findSharedFile({ value }: SharedItem): Promise<{ uri: string; name: string }> {
  const { path, filename } = await BlobUtil.fs.stat(Platform.OS === 'ios' ? value.replace('file://', '') : value);
  return { uri: `file://${path}`, name: filename };
}
