import type { TimelineNote } from '@/model/timeline';
import type { ShownReaction } from '../../logic/noteReactions';
import type { RowProps } from '../items/types';

export type NoteProps = TimelineNote & RowProps;

export type NoteFormProps = Omit<NoteProps, 'reactions'> & {
  reactions: ShownReaction[];
  openText?: () => void;
  openActions?: () => void;
};
