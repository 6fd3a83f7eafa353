import type { TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { useTypingUsers } from '@/features/realtime/state/typing';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import { getPreview } from '../../logic/getPreview';
import type { InboxConversation } from '../../state/types';
import { Badge } from './Badge';
import { Message } from './Message';
import { Note } from './Note';
import { TypingUser } from './TypingUser';

type Props = Pick<InboxConversation, 'id' | 'lastActivity' | 'unreadCount'>;

/** What was written last, or who is writing, and how much of it is unread. */
export function Preview({ id, lastActivity, unreadCount = 0 }: Props) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const [typing] = useTypingUsers(id);
  const $unread: TextStyle | undefined =
    unreadCount > 0
      ? {
          color: adaptable(key, colors.greyscale.white, colors.lightmode.text.black),
          fontWeight: weights.semiBold,
        }
      : undefined;

  const draw = () => {
    if (typing) {
      const name = getNameString(t, typing.firstName, typing.lastName);
      return <TypingUser name={name} type={typing.type === 'NOTE' ? 'note' : 'message'} style={$unread} />;
    }
    const { kind, text, author } = getPreview(t, lastActivity);
    return kind === 'note' ? <Note title={text} author={author} /> : <Message title={text} style={$unread} />;
  };
  return (
    <View style={$row}>
      <View style={$text}>{draw()}</View>
      <Badge count={unreadCount} />
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 20 };
const $text: ViewStyle = { flex: 1 };
