import type { MessageAttachment, TimelineObject } from '@/model/timeline';

const DELIVERY = ['SENT', 'DELIVERED', 'READ'];

/** Keeps the known addresses of a file. Every event has new ones for the same file, which would be downloaded again. */
export function keepAddresses(known: MessageAttachment | undefined, next: MessageAttachment): MessageAttachment {
  if (!known) return next;
  const { fileUrl, absoluteFileUrl, thumbnailUrl } = known;
  return { ...next, fileUrl, absoluteFileUrl, thumbnailUrl: thumbnailUrl ?? next.thumbnailUrl };
}

/** Updates an entry from a live event. Events can arrive in the wrong order, so a read message stays read. */
export function toNewerEntry(known: TimelineObject, next: TimelineObject): TimelineObject {
  const merged = { ...known, ...next } as TimelineObject;
  if (!('deliveryStatus' in merged && 'deliveryStatus' in known)) return merged;
  const isStepBack =
    DELIVERY.includes(merged.deliveryStatus) &&
    DELIVERY.indexOf(merged.deliveryStatus) < DELIVERY.indexOf(known.deliveryStatus);
  const header = 'headerAttachment' in merged ? merged.headerAttachment : undefined;
  const knownHeader = 'headerAttachment' in known ? known.headerAttachment : undefined;
  return {
    ...merged,
    ...(header && { headerAttachment: keepAddresses(knownHeader ?? undefined, header) }),
    deliveryStatus: isStepBack ? known.deliveryStatus : merged.deliveryStatus,
    attachments: merged.attachments?.map((one) =>
      keepAddresses(
        known.attachments?.find(({ id }) => id === one.id),
        one,
      ),
    ),
  };
}
