import { createTimelines, type Timeline, type Timelines } from '@/core/store/timelines';
import type { TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import { toNewerEntry } from '../logic/toNewerEntry';

/** The loaded entries of a conversation. */
export type ConversationTimeline = Timeline<TimelineObject>;
export type ChatState = Timelines<TimelineObject>;

export const timelines = createTimelines<TimelineObject>({
  selectId: getIdFromTimelineObject,
  getTime: ({ timestamp }) => Date.parse(timestamp),
  merge: toNewerEntry,
});
