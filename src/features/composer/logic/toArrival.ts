import { isChatMessage } from '@/features/timeline/logic/isChatMessage';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import type { TimelineObject } from '@/model/timeline';
import type { Arrival } from './matchArrivals';

type Identified = { id?: string; globalId?: string | null } | null | undefined;

export function isWrittenBy(user: Identified, writer: Identified) {
  const ownIds = [user?.id, user?.globalId];
  return [writer?.id, writer?.globalId].some((id) => !!id && ownIds.includes(id));
}

/** The platform can leave out an empty list. */
const getNames = (files?: readonly { fileName: string }[] | null) => files?.map(({ fileName }) => fileName) ?? [];

/** Converts an entry of a conversation. `undefined` if this user has not written it. */
export function toArrival(entry: TimelineObject, user: Identified): Arrival | undefined {
  const { timelineType, timestamp: at } = entry;
  if (timelineType === 'NOTE')
    return isWrittenBy(user, entry.writtenBy)
      ? { id: entry.noteId, text: entry.content, fileNames: [], at }
      : undefined;
  if (timelineType !== 'MAIL' && !isChatMessage(entry)) return undefined;
  if (!isWrittenBy(user, entry.sentBySource)) return undefined;
  const text = (timelineType === 'MAIL' ? entry.text : entry.payload) ?? '';
  return { id: entry.id, text, fileNames: getNames(entry.attachments), at };
}

/** The same for a message of the team chat. */
export const toChatArrival = (item: TeamchatTimelineItem, user: Identified): Arrival | undefined =>
  isWrittenBy(user, item.createdByUser)
    ? {
        id: item.id,
        text: item.text ?? '',
        fileNames: getNames(item.attachments),
        at: item.createdAt,
      }
    : undefined;
