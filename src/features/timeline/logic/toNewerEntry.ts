import type { MessageAttachment, TimelineObject } from '@/model/timeline';

const DELIVERY = ['SENT', 'DELIVERED', 'READ'];

/** Each event brings other addresses of the same file, and its pictures would be loaded once more. */
export function keepAddresses(known: MessageAttachment | undefined, next: MessageAttachment): MessageAttachment {
  if (!known) return next;
  const { fileUrl, absoluteFileUrl, thumbnailUrl } = known;
  return { ...next, fileUrl, absoluteFileUrl, thumbnailUrl: thumbnailUrl ?? next.thumbnailUrl };
}

/** What a live event makes of an entry. Events can be swapped: what the customer has read stays read. */
export function toNewerEntry(known: TimelineObject, next: TimelineObject): TimelineObject {
  const merged = { ...known, ...next } as TimelineObject;
  if (!('deliveryStatus' in merged && 'deliveryStatus' in known)) return merged;
  const isStepBack =
    DELIVERY.includes(merged.deliveryStatus) &&
    DELIVERY.indexOf(merged.deliveryStatus) < DELIVERY.indexOf(known.deliveryStatus);
  return {
    ...merged,
    deliveryStatus: isStepBack ? known.deliveryStatus : merged.deliveryStatus,
    attachments: merged.attachments?.map((one) =>
      keepAddresses(
        known.attachments?.find(({ id }) => id === one.id),
        one,
      ),
    ),
  };
}
