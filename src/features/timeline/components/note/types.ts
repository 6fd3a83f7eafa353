import type { TimelineNote } from '@/model/timeline';
import type { ShownReaction } from '../../logic/noteReactions';
import type { RowProps } from '../items/types';

export type NoteProps = TimelineNote & RowProps;

export type NoteVariantProps = Omit<NoteProps, 'reactions'> & {
  reactions: ShownReaction[];
  /** Opens the whole text, to select from it. Missing for a note without a text. */
  openText?: () => void;
  /** Opens the note's menu. */
  openActions?: () => void;
};
