/*
 * Gives attachments in the timeline the local uri of the sent picture with the same file name as
 * their thumbnail. Matched attachments are copied, not changed.
 */
import type { LocalAttachment } from '@/model/files';
import type { TimelineObject } from '@/model/timeline';

/** Shows sent pictures from this device. They would disappear while the platform's copies are downloaded. */
export function keepOwnPictures(objects: TimelineObject[], sent: readonly LocalAttachment[]): TimelineObject[] {
  const own = sent.filter(({ type, uri }) => uri && type.startsWith('image/'));
  return objects.map((entry) => {
    if (!('attachments' in entry) || own.length === 0) return entry;
    const attachments = entry.attachments?.map((attachment) => {
      const place = own.findIndex(({ name }) => name === attachment.fileName);
      // Taking the picture out means two files named a.jpg get one uri each. `own` is a filtered
      // copy, so `sent` keeps all its entries.
      const [picture] = place < 0 ? [] : own.splice(place, 1);
      return picture ? { ...attachment, thumbnailUrl: picture.uri } : attachment;
    });
    return { ...entry, attachments };
  });
}
