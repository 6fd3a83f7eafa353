import type { TimelineMessage } from '@/model/timeline';
import type { GroupPosition } from '../../logic/getGroupPosition';

/** What the list adds to the fields of an entry. */
export type RowProps = {
  conversationId?: string;
  /** In the part of the list that shows now. */
  isVisible?: boolean;
  /** "single" unless given. */
  position?: GroupPosition;
};

export type MessageProps = TimelineMessage & RowProps;
