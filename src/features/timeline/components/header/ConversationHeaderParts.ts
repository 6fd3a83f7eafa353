/*
 * Gathers the header's parts under short names; `Icon` is the plain `Channel`, without a spinner.
 */
import { Channel } from '@/design/shared/Channel';
import { ActionButton } from './ActionButton';
import { BackButton } from './BackButton';
import { Info } from './Info';
import { Name } from './Name';

export const ConversationHeaderParts = { Name, ActionButton, Icon: Channel, BackButton, Info };
