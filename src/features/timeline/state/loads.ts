import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import type { GetTimelineArgument, TimelineAnswer } from './actions';
import { type ConversationTimeline, clearTimeline, entries, isNotLoaded, sortTimeline } from './timelines';

export function beginLoad(timeline: ConversationTimeline, id: string, { page = 0, keepPage }: GetTimelineArgument) {
  // A reload begins where the timeline begins. Elsewhere it is a jump, or the way back from one: between the entries
  // that are held and the new ones there would be a gap that no later page fills.
  if (keepPage && page !== timeline.startPage) {
    clearTimeline(timeline);
    timeline.startPage = page;
  }
  timeline.loads[id] = keepPage ? 'reload' : 'page';
  timeline.isLoading = true;
  timeline.isError = false;
}

/** Tells whether the answer is still wanted. */
export function endLoad(timeline: ConversationTimeline, id: string): boolean {
  const isWanted = timeline.loads[id] !== 'outdated';
  delete timeline.loads[id];
  timeline.isLoading = Object.keys(timeline.loads).length > 0;
  return isWanted;
}

/** Reloads that began earlier and are answered later would bring back what has been deleted in between. */
export function outdateReloadsBefore(timeline: ConversationTimeline, id: string) {
  const ids = Object.keys(timeline.loads);
  for (const earlier of ids.slice(0, Math.max(0, ids.indexOf(id))))
    if (timeline.loads[earlier] === 'reload') timeline.loads[earlier] = 'outdated';
}

/**
 * A timeline is one unbroken part. What stands among the newest entries but not in their reload was deleted; older ones
 * stay if they still join it.
 */
function removeMissing(timeline: ConversationTimeline, requestId: string, { messages = [], page }: TimelineAnswer) {
  const { ids, entities } = entries.read(timeline.chat);
  const answered = new Set(messages.map(getIdFromTimelineObject));
  const unlisted = new Set(timeline.unlisted);
  const listed = ids.filter((key) => !unlisted.has(key) && !entries.isNews(timeline.chat, requestId, key));
  const isWhole = page.next === null;
  const joins = isWhole || listed.length === 0 || listed.some((key) => answered.has(key));
  const oldest = messages.at(-1);
  const isCovered = (key: string) => {
    const entry = entities[key];
    return isWhole || !joins || (entry && oldest && sortTimeline(entry, oldest) < 0);
  };
  if (!joins) timeline.page = page;
  entries.forget(
    timeline.chat,
    listed.filter((key) => !answered.has(key) && isCovered(key)),
  );
}

export function applyAnswer(
  timeline: ConversationTimeline,
  requestId: string,
  answer: TimelineAnswer,
  { keepPage }: GetTimelineArgument,
) {
  const { messages = [], page } = answer;
  if (!keepPage || isNotLoaded(timeline.page)) timeline.page = page;
  if (keepPage && timeline.startPage === 0) removeMissing(timeline, requestId, answer);
  entries.answer(timeline.chat, requestId, messages);
  const answered = new Set(messages.map(getIdFromTimelineObject));
  timeline.unlisted = timeline.unlisted.filter((key) => !answered.has(key));
}
