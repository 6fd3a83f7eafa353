import { View, type ViewStyle } from 'react-native';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { Spinner } from '@/design/loading/Spinner';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import type { V2Chat } from '@/model/teamChat';
import { isGroupChat } from '../../logic/chatTypes';
import { EmptyDirect } from './EmptyDirect';
import { GroupInformation } from './GroupInformation';

type Props = { chat: V2Chat | null; isLoaded: boolean; isError: boolean; onRetry: () => void };

/** Shown instead of the timeline while a chat loads, after a failure, or if it has no messages. */
export function EmptyChat({ chat, isLoaded, isError, onRetry }: Props) {
  const { key } = useTheme();
  if (isError) return <LoadFailed onRetry={onRetry} style={$fill} />;
  if (!isLoaded || !chat)
    return (
      <View style={$loading}>
        <Spinner size="large" color={adaptable(key, colors.lunar.dark740, colors.greyscale.grey490)} />
      </View>
    );
  if (isGroupChat(chat)) return <GroupInformation group={chat} containerStyle={$group} />;
  // Empty: `DeletedMember`, in place of the composer, explains that nobody can write here.
  if (chat.participant?.isDeleted) return <View style={$fill} />;
  return <EmptyDirect firstName={chat.participant?.firstName} lastName={chat.participant?.lastName} />;
}

const $fill: ViewStyle = { flex: 1 };
const $loading: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 100 };
const $group: ViewStyle = { flex: 1, justifyContent: 'flex-end', paddingBottom: 24 };
