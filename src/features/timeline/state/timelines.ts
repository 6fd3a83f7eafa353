import { createEntityAdapter, type EntityState } from '@reduxjs/toolkit';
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
  chat: EntityState<TimelineObject, string>;
  /** Keys that no load has brought yet: entries being sent, and those told live. */
  unlisted: string[];
  /** By request id, in the order in which they began. The answer of an outdated one changes nothing. */
  loads: Record<string, 'reload' | 'page' | 'outdated'>;
  /** Entries that the user has sent again or deleted, each with the loads that were under way when that was done. */
  ownChanges: { key: string; loads?: string[] }[];
};

export type ChatState = Record<string, ConversationTimeline | undefined>;

/** Newest first. */
export const sortTimeline = (a: { timestamp: string }, b: { timestamp: string }) =>
  Date.parse(b.timestamp) - Date.parse(a.timestamp);

export const chatAdapter = createEntityAdapter<TimelineObject, string>({
  selectId: getIdFromTimelineObject,
  sortComparer: sortTimeline,
});

export const isNotLoaded = ({ current, next }: Page) => current === 0 && next === 0;

const createTimeline = (): ConversationTimeline => ({
  isLoading: false,
  isError: false,
  page: EMPTY_PAGE,
  startPage: 0,
  chat: chatAdapter.getInitialState(),
  unlisted: [],
  loads: {},
  ownChanges: [],
});

export function provideTimeline(state: ChatState, conversationId: string): ConversationTimeline {
  state[conversationId] ??= createTimeline();
  return state[conversationId];
}

// The adapter changes drafts in place but answers a new table for one that was only just made: always assign.

/** Merges entries into stored ones. Parts of an entry that is not stored are dropped: nothing could draw them. */
export function addEntries(timeline: ConversationTimeline, entries: readonly TimelineObject[]) {
  const { entities } = timeline.chat;
  const usable = entries.filter((entry) => entry.timestamp || entities[getIdFromTimelineObject(entry)]);
  const added = usable.map(getIdFromTimelineObject).filter((key) => !entities[key]);
  timeline.unlisted = [...timeline.unlisted, ...added];
  timeline.chat = chatAdapter.upsertMany(timeline.chat, usable);
}

/** An entry whose changes bring another key is kept under that one. */
export function updateEntry(timeline: ConversationTimeline, key: string, changes: Partial<TimelineObject>) {
  const stored = timeline.chat.entities[key];
  if (!stored) return;
  const next = { ...stored, ...changes } as TimelineObject;
  const nextKey = getIdFromTimelineObject(next);
  if (nextKey !== key) {
    timeline.unlisted = timeline.unlisted.map((one) => (one === key ? nextKey : one));
    timeline.chat = chatAdapter.removeOne(timeline.chat, key);
  }
  timeline.chat = chatAdapter.setOne(timeline.chat, next);
}

export function removeEntries(timeline: ConversationTimeline, keys: readonly string[]) {
  timeline.unlisted = timeline.unlisted.filter((key) => !keys.includes(key));
  timeline.chat = chatAdapter.removeMany(timeline.chat, keys);
}

/** What is loaded next begins a new timeline: its cursor goes with the entries, and answers still under way too. */
export function clearTimeline(timeline: ConversationTimeline) {
  timeline.chat = chatAdapter.getInitialState();
  timeline.unlisted = [];
  timeline.page = EMPTY_PAGE;
  timeline.startPage = 0;
  for (const id of Object.keys(timeline.loads)) timeline.loads[id] = 'outdated';
}
