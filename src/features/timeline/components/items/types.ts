import type { TimelineMessage } from '@/model/timeline';
import type { GroupPosition } from '../../logic/getGroupPosition';

/** Props that the list adds to the fields of an entry. */
export type RowProps = {
  conversationId?: string;
  /** True while the row is visible. */
  isVisible?: boolean;
  /** The default is "single". */
  position?: GroupPosition;
};

/** The platform can leave an empty text out. */
export type MessageProps = Omit<TimelineMessage, 'payload'> & { payload?: string | null } & RowProps;
