import { Email } from '../mail/Email';
import { ActivityLog } from './ActivityLog';
import { Click2Chat } from './Click2Chat';
import { Note } from './Note';
import { NotSupported } from './NotSupported';
import { Reply } from './Reply';
import { UsualMessage } from './UsualMessage';

/** The components for the entries of a conversation. */
export const MessageItems = {
  Note,
  Email,
  Usual: UsualMessage,
  NotSupported,
  ActivityLog,
  Click2Chat,
  Reply,
};
