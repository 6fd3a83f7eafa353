import { Email } from '../mail/Email';
import { ActivityLog } from './ActivityLog';
import { Note } from './Note';
import { NotSupported } from './NotSupported';
import { UsualMessage } from './UsualMessage';

/** The components that draw a conversation's entries. Ads and replies are usual messages until they get their own. */
export const MessageItems = {
  Note,
  Email,
  Usual: UsualMessage,
  NotSupported,
  ActivityLog,
  Click2Chat: UsualMessage,
  Reply: UsualMessage,
};
