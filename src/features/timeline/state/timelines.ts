import { createRecords, type Records } from '@/core/store/records';
import { EMPTY_PAGE, type Page } from '@/model/page';
import type { TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';

/** The loaded part of a conversation's timeline. */
export type ConversationTimeline = {
  isLoading: boolean;
  isError: boolean;
  /** All zero: not loaded yet. */
  page: Page;
  /** The newest page that is held: 0, unless the timeline was opened at an older entry. */
  startPage: number;
  chat: Records<TimelineObject>;
  /** Keys that no load has brought yet: entries that were sent from here, and those told live. */
  unlisted: string[];
  /** By request id, in the order in which they began. The answer of an outdated one changes nothing. */
  loads: Record<string, 'reload' | 'page' | 'outdated'>;
};

export type ChatState = Record<string, ConversationTimeline | undefined>;

/** Newest first. */
export const sortTimeline = (a: { timestamp: string }, b: { timestamp: string }) =>
  Date.parse(b.timestamp) - Date.parse(a.timestamp);

export const entries = createRecords<TimelineObject>({
  selectId: getIdFromTimelineObject,
  sortComparer: sortTimeline,
});

export const isNotLoaded = ({ current, next }: Page) => current === 0 && next === 0;

const createTimeline = (): ConversationTimeline => ({
  isLoading: false,
  isError: false,
  page: EMPTY_PAGE,
  startPage: 0,
  chat: entries.getInitialState(),
  unlisted: [],
  loads: {},
});

export function provideTimeline(state: ChatState, conversationId: string): ConversationTimeline {
  state[conversationId] ??= createTimeline();
  return state[conversationId];
}

/** Merges entries into stored ones. Parts of an entry that is not stored are dropped: nothing could draw them. */
export function addEntries(timeline: ConversationTimeline, news: readonly TimelineObject[]) {
  for (const entry of news) {
    const key = getIdFromTimelineObject(entry);
    if (!timeline.chat.entities[key] && entry.timestamp) timeline.unlisted.push(key);
    if (entry.timestamp) entries.add(timeline.chat, entry);
    else entries.tell(timeline.chat, key, entry);
  }
}

export function removeEntries(timeline: ConversationTimeline, keys: readonly string[]) {
  timeline.unlisted = timeline.unlisted.filter((key) => !keys.includes(key));
  for (const key of keys) entries.remove(timeline.chat, key);
}

/** What is loaded next begins a new timeline: its cursor goes with the entries, and answers still under way too. */
export function clearTimeline(timeline: ConversationTimeline) {
  entries.forget(timeline.chat, timeline.chat.ids);
  timeline.unlisted = [];
  timeline.page = EMPTY_PAGE;
  timeline.startPage = 0;
  for (const id of Object.keys(timeline.loads)) timeline.loads[id] = 'outdated';
}
