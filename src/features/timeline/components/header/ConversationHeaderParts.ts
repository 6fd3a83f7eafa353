import { ActionButton } from './ActionButton';
import { BackButton } from './BackButton';
import { ChannelIcon } from './ChannelIcon';
import { Info } from './Info';
import { Name } from './Name';

export const ConversationHeaderParts = { Name, ActionButton, Icon: ChannelIcon, BackButton, Info };
