import { getContentType } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';
import { findSharedFile, type SharedItem } from '@/platform/shareBridge';

/** Android refuses to send a file without a content type, and other apps also share types that we do not list. */
const toContentType = ({ type, value }: SharedItem) =>
  getContentType(value) ?? (type.includes('/') ? type : 'application/octet-stream');

/** Converts shared files for the upload. Rejects if one cannot be read, so that no message is sent without it. */
export const toValidAttachments = (items: readonly SharedItem[]): Promise<LocalAttachment[]> =>
  Promise.all(
    items.map(async (item) => {
      const { uri, name, size } = await findSharedFile(item);
      return { id: uri, uri, name, filename: name, size, type: toContentType(item) };
    }),
  );
