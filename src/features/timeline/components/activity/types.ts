import type { ActivityLogEntry } from '@/model/timeline';

/** The fields of one type of entry. Some can be missing in old entries. */
export type LogProps<Type extends ActivityLogEntry['timelineType']> = Partial<
  Omit<Extract<ActivityLogEntry, { timelineType: Type }>, 'timelineType'>
>;
