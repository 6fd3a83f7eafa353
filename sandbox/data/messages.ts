import type { TimelineMail, TimelineMessage, TimelineObject } from '../../src/model/timeline';
import type { WorkspaceData } from './world';

export const getEntries = ({ timelines }: WorkspaceData, conversationId: string): TimelineObject[] =>
  timelines.get(conversationId) ?? [];

/** What the company and the customer write to each other, in contrast to notes and changes of the conversation. */
export type AnyMessage = TimelineMessage | TimelineMail;

export const isMessage = (entry: TimelineObject): entry is AnyMessage => 'readStatus' in entry;

/** The messages that the customer has written. */
export const getReceived = (timeline: readonly TimelineObject[]): AnyMessage[] =>
  timeline.filter(isMessage).filter((message) => !message.sentBySource);

/** The part of a message that lists show. Empty if it only contains files. */
export const getExcerpt = (message: AnyMessage): string =>
  message.timelineType === 'MAIL' ? message.excerpt : message.payload;
