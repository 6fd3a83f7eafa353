import type { LocalAttachment } from '@/model/files';
import type { TimelineObject } from '@/model/timeline';

/** Shows a sent picture from this device, until the platform's copy has been downloaded. */
export function keepOwnPictures(objects: TimelineObject[], sent: readonly LocalAttachment[]): TimelineObject[] {
  const own = sent.filter(({ type, uri }) => uri && type?.startsWith('image/'));
  return objects.map((entry) => {
    if (!('attachments' in entry) || own.length === 0) return entry;
    const attachments = entry.attachments.map((attachment) => {
      const place = own.findIndex(({ name }) => name === attachment.fileName);
      const [picture] = place < 0 ? [] : own.splice(place, 1);
      return picture ? { ...attachment, thumbnailUrl: picture.uri } : attachment;
    });
    return { ...entry, attachments };
  });
}
