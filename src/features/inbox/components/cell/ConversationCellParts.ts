import { Badge } from './Badge';
import { ChannelIcon } from './ChannelIcon';
import { Inbox } from './Inbox';
import { Labels } from './Labels';
import { Name } from './Name';
import { Swipeable } from './Swipeable';
import { Timestamp } from './Timestamp';
import { Users } from './Users';

/** The parts of a conversation's row. */
export const ConversationCellParts = {
  Name,
  Timestamp,
  Labels,
  Inbox,
  Users,
  Badge,
  Icon: ChannelIcon,
  Swipeable,
};
