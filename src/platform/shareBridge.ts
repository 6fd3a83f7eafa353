import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { toFileAddress } from './toFileAddress';

/** `value` is the text itself if `type` is "text", and otherwise a file's path, or in the browser its address. */
export interface SharedItem {
  type: string;
  value: string;
}

interface NativeShareBridge {
  getItems(): Promise<SharedItem[]>;
  openUrl(url: string): void;
  close(): void;
}

/** Implemented in `modules/share-target`. */
const native = requireOptionalNativeModule<NativeShareBridge>('CorvalineShareBridge');

/** Access to what the user shares from another app. */
export const shareBridge: NativeShareBridge = {
  getItems: async () => (await native?.getItems()) ?? [],
  openUrl: (url) => native?.openUrl(url),
  close: () => native?.close(),
};

/** Rejects if the file does not exist. */
export async function findSharedFile({ value }: SharedItem): Promise<{ uri: string; name: string }> {
  const { path, filename } = await BlobUtil.fs.stat(Platform.OS === 'ios' ? value.replace('file://', '') : value);
  return { uri: toFileAddress(path), name: filename };
}
