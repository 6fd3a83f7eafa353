import type { TimelineNote } from '@/model/timeline';
import type { RowProps } from '../items/types';

export type NoteProps = TimelineNote & RowProps;

/** `reactions` has no emoji that nobody has chosen. */
export type NoteFormProps = NoteProps & { openText?: () => void; openActions?: () => void };
