import type { TimelineMessage } from '@/model/timeline';

const TYPES: ReadonlySet<string> = new Set([
  'MESSAGE',
  'MESSAGE_WHATS_APP_QUICK_REPLY',
  'MESSAGE_WHATS_APP_INTERACTIVE',
  'MESSAGE_WHATS_APP_LIST',
  'MESSAGE_WHATS_APP_AD',
  'UNSUPPORTED_MESSAGE',
] satisfies TimelineMessage['timelineType'][]);

/** Whether an entry is a message, but no mail. Its fields do not tell: the platform can leave out empty ones. */
export const isChatMessage = (entry?: { timelineType: string }): entry is TimelineMessage =>
  entry !== undefined && TYPES.has(entry.timelineType);
