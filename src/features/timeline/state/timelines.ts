import { createTimelines, type Timeline } from '@/core/store/timelines';
import type { TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import { toNewerEntry } from '../logic/toNewerEntry';

/** The loaded entries of a conversation. */
export type ConversationTimeline = Timeline<TimelineObject> & {
  /** Whether the latest load was for older entries. */
  isPaging?: boolean;
  /** How often it was emptied, to be loaded again. */
  clears?: number;
};
export type ChatState = Record<string, ConversationTimeline | undefined>;

export const timelines = createTimelines<TimelineObject>({
  selectId: getIdFromTimelineObject,
  getTime: ({ timestamp }) => Date.parse(timestamp),
  merge: toNewerEntry,
});
