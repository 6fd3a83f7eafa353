/*
 * Chooses between three one-line views: a typing user, a note or a message. Typing wins, and the
 * last activity is evaluated only when nobody types. The unread style reaches the typing line and
 * the message, but not the note.
 */
import { useTypingUsers } from '@/core/store/typing/typing';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import { getPreview } from '../../logic/getPreview';
import type { InboxConversation } from '../../state/types';
import { Message } from './Message';
import { Note } from './Note';
import { TypingUser } from './TypingUser';
import { useLook } from './useLook';

type Props = Pick<InboxConversation, 'id' | 'lastActivity'> & { isUnread: boolean };

/** Shows who is typing; while nobody is, the last message or note. */
export function Preview({ id, lastActivity, isUnread }: Props) {
  const { t } = useLocalization();
  const look = useLook();
  // Only the first typing user is shown; an empty list gives undefined and falls through to the
  // last activity.
  const [typing] = useTypingUsers(id);
  const $unread = isUnread && look.unread;
  if (typing) {
    const name = getNameString(t, typing.firstName, typing.lastName);
    return <TypingUser name={name} type={typing.type === 'NOTE' ? 'note' : 'message'} style={$unread} />;
  }
  const { kind, text, author } = getPreview(t, lastActivity);
  return kind === 'note' ? <Note title={text} author={author} /> : <Message title={text} style={[$fill, $unread]} />;
}

/**
 * Lets a message fill the line; Note brings its own flex.
 */
const $fill = { flex: 1 };
