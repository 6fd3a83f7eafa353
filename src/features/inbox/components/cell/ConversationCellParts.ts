import { Badge } from './Badge';
import { ChannelIcon } from './ChannelIcon';
import { Inbox } from './Inbox';
import { Labels } from './Labels';
import { Message } from './Message';
import { Name } from './Name';
import { Note } from './Note';
import { Swipeable } from './Swipeable';
import { Timestamp } from './Timestamp';
import { Users } from './Users';

/** The parts of a conversation's row. */
export const ConversationCellParts = {
  Name,
  Timestamp,
  Message,
  Labels,
  Inbox,
  Users,
  Badge,
  Icon: ChannelIcon,
  Swipeable,
  Note,
};
