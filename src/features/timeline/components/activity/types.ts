import type { ActivityLogEntry } from '@/model/timeline';

/** The fields of one kind of entry. Old entries lack some of them. */
export type LogProps<Type extends ActivityLogEntry['timelineType']> = Partial<
  Omit<Extract<ActivityLogEntry, { timelineType: Type }>, 'timelineType'>
>;
