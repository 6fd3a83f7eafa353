import { requireNativeModule } from 'expo';
import BlobUtil from 'react-native-blob-util';
import { toFileAddress } from './toFileAddress';

/**
 * `value` is the text itself if `type` is "text", and otherwise a file's path, or in the browser its address. It is empty
 * if the phone could not read the file.
 */
export interface SharedItem {
  type: string;
  value: string;
}

interface NativeShareBridge {
  getItems(): Promise<SharedItem[]>;
  /** Exists only on iOS. On Android `openUrlOutside` works in the share target too. */
  openUrl(url: string): void;
  close(): void;
}

/** Access to what the user shares from another app. Implemented in `modules/share-target`. */
export const shareBridge = requireNativeModule<NativeShareBridge>('CorvalineShareBridge');

/** Rejects if the file does not exist. */
export async function findSharedFile({ value }: SharedItem): Promise<{ uri: string; name: string; size?: number }> {
  const { path, filename, size } = await BlobUtil.fs.stat(value);
  return { uri: toFileAddress(path), name: filename, size };
}
