import { current, isDraft } from '@reduxjs/toolkit';
import type { TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import type { GetTimelineArgument, TimelineAnswer } from './actions';
import { type ConversationTimeline, chatAdapter, clearTimeline, isNotLoaded, sortTimeline } from './timelines';

export function beginLoad(timeline: ConversationTimeline, id: string, { page = 0, keepPage }: GetTimelineArgument) {
  // A reload begins where the timeline begins. Elsewhere it is a jump, or the way back from one: between the entries
  // that are held and the new ones there would be a gap that no later page fills.
  if (keepPage && page !== timeline.startPage) {
    clearTimeline(timeline);
    timeline.startPage = page;
  }
  timeline.ownChanges = timeline.ownChanges.filter(({ loads }) => !loads || loads.some((one) => timeline.loads[one]));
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

export function beginChange(timeline: ConversationTimeline, key: string) {
  timeline.ownChanges.push({ key });
}

export function endChange(timeline: ConversationTimeline, key: string) {
  const change = timeline.ownChanges.find((one) => one.key === key && !one.loads);
  if (change) change.loads = Object.keys(timeline.loads);
}

/** An answer from before a change would show as failed what is on its way again: it would be sent twice. */
function dropOutdated({ ownChanges }: ConversationTimeline, id: string, entries: TimelineObject[]) {
  const outdated = ownChanges.flatMap(({ key, loads }) => (!loads || loads.includes(id) ? key : []));
  return outdated.length > 0 ? entries.filter((entry) => !outdated.includes(getIdFromTimelineObject(entry))) : entries;
}

/** Reading thousands of entries through a draft would be felt. */
const read = ({ chat }: ConversationTimeline) => (isDraft(chat) ? current(chat) : chat);

const markAsListed = (timeline: ConversationTimeline, answered: ReadonlyMap<string, TimelineObject>) => {
  timeline.unlisted = timeline.unlisted.filter((key) => !answered.has(key));
};

/** What stands among the newest entries but not in their reload was deleted; older ones stay if they still join it. */
function removeMissing(
  timeline: ConversationTimeline,
  answered: ReadonlyMap<string, TimelineObject>,
  { messages, page }: TimelineAnswer,
) {
  const { ids, entities } = read(timeline);
  const unlisted = new Set(timeline.unlisted);
  const listed = ids.filter((key) => !unlisted.has(key));
  const isWhole = page.next === null;
  const joins = isWhole || listed.length === 0 || listed.some((key) => answered.has(key));
  const oldest = messages?.at(-1);
  const isCovered = (key: string) => {
    const entry = entities[key];
    return isWhole || !joins || (entry && oldest && sortTimeline(entry, oldest) < 0);
  };

  if (!joins) timeline.page = page;
  timeline.chat = chatAdapter.removeMany(
    timeline.chat,
    listed.filter((key) => !answered.has(key) && isCovered(key)),
  );
}

export function applyAnswer(
  timeline: ConversationTimeline,
  id: string,
  answer: TimelineAnswer,
  { keepPage }: GetTimelineArgument,
) {
  const { messages = [], page } = answer;
  const answered = new Map(messages.map((entry) => [getIdFromTimelineObject(entry), entry]));
  if (!keepPage || isNotLoaded(timeline.page)) timeline.page = page;
  if (keepPage) {
    if (timeline.startPage === 0) removeMissing(timeline, answered, answer);
    const { entities } = read(timeline);
    // An entry that has not changed keeps its record, so that its row is not drawn anew.
    const isChanged = (entry: TimelineObject) =>
      JSON.stringify(entities[getIdFromTimelineObject(entry)]) !== JSON.stringify(entry);
    timeline.chat = chatAdapter.setMany(timeline.chat, dropOutdated(timeline, id, messages).filter(isChanged));
  } else {
    timeline.chat = chatAdapter.upsertMany(timeline.chat, dropOutdated(timeline, id, messages));
  }
  markAsListed(timeline, answered);
}
