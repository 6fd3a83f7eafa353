import { getContentType } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';
import { findSharedFile, type SharedItem } from '@/platform/shareBridge';

/** The shared files as the uploader takes them. Fails when one cannot be read: nobody may think that it was sent. */
export const toValidAttachments = (items: readonly SharedItem[]): Promise<LocalAttachment[]> =>
  Promise.all(
    items.map(async (item) => {
      const { uri, name } = await findSharedFile(item);
      return { id: uri, uri, name, filename: name, type: getContentType(item.value) ?? '' };
    }),
  );
