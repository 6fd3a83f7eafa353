/*
 * Asks the platform for the newest entries of a conversation, team chat or thread and keeps those
 * that the signed-in person has written, in one common shape whatever their kind. `lookFor`
 * chooses the request by the ids that the target has. The converters turn everything else into
 * `undefined`, which becomes an empty list in `flatMap` and so disappears.
 */
import { RestApi } from '@/core/api/RestApi';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import type { TimelineObject } from '@/model/timeline';
import type { Arrival } from '../logic/matchArrivals';
import type { Target } from '../state/composers';

type Writer = { id?: string; globalId?: string | null } | null | undefined;

function isOwn(writer: Writer) {
  const { id, globalId } = getSignedInUserIds(store.getState());
  // The `globalId` counts only if it is set: otherwise two missing ones would be equal, and a
  // stranger's entry would pass as the user's own.
  return (
    !!writer && (writer.id === id || writer.id === globalId || (!!writer.globalId && writer.globalId === globalId))
  );
}

/** An entry of a conversation, if the signed-in person has written it. */
export function toArrival(entry: TimelineObject): Arrival | undefined {
  const { timelineType, timestamp: at } = entry;
  if (timelineType === 'NOTE')
    return isOwn(entry.writtenBy) ? { id: entry.noteId, text: entry.content, fileNames: [], at } : undefined;
  if ((timelineType !== 'MESSAGE' && timelineType !== 'MAIL') || !isOwn(entry.sentBySource)) return undefined;
  const text = (timelineType === 'MAIL' ? entry.text : entry.payload) ?? '';
  return { id: entry.id, text, fileNames: entry.attachments?.map(({ fileName }) => fileName ?? '') ?? [], at };
}

export const toChatArrival = (item: TeamchatTimelineItem): Arrival | undefined =>
  isOwn(item.createdByUser)
    ? {
        id: item.id,
        text: item.text ?? '',
        fileNames: item.attachments?.map(({ fileName }) => fileName ?? '') ?? [],
        at: item.createdAt,
      }
    : undefined;

const FRESH = { cache: false } as const;

/** Asks the platform for the newest entries of the signed-in person at a place. */
export async function lookFor(target: Target): Promise<Arrival[]> {
  if ('conversationId' in target) {
    const { data } = await RestApi.getTimeline({ id: target.conversationId, cache: FRESH.cache });
    // Both sides are compared as booleans: a note target keeps only notes, any other target
    // everything else. So a note cannot pass for a message with the same text.
    const isMeant = ({ timelineType }: TimelineObject) => (timelineType === 'NOTE') === (target.type === 'NOTE');
    return data.items.filter(isMeant).flatMap((entry) => toArrival(entry) ?? []);
  }
  // The target of a thread has a `chatId` too, so `threadId` has to be checked first.
  const { data } =
    'threadId' in target
      ? await RestApi.teamchat.getThreadTimeline({ id: target.threadId, ...FRESH })
      : await RestApi.teamchat.getChatTimeline({ id: target.chatId, ...FRESH });
  return data.items.flatMap((item) => toChatArrival(item) ?? []);
}
