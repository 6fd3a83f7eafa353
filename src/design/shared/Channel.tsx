import { View, type ViewStyle } from 'react-native';
import { ConversationType, ConversationTypesMap } from '@/model/conversation';
import { firstIcons } from '../icons/firstIcons';
import { getMessageTypeIcon } from '../images/getMessageTypeIcon';
import { Picture } from '../images/Picture';
import { ZoomEntrance } from '../motion/ZoomEntrance';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useTheme } from '../theme/useTheme';

type Props = { type?: string; size?: number; isSelected?: boolean };

/** The round icon of a conversation's channel, or a check mark if the conversation is selected. */
export const Channel = deepMemo(function Channel({ type, size = 35, isSelected = false }: Props) {
  const { key, isDarkMode } = useTheme();
  const $size = { width: size, height: size, borderRadius: size / 2 };
  if (isSelected) {
    const backgroundColor = adaptable(key, colors.lunar.dark230, colors.primary.primary560);
    return (
      <View style={[$circle, $size, { backgroundColor }]}>
        <ZoomEntrance duration={150}>
          <firstIcons.check size={size * 0.55} color={colors.text.primary} strokeWidth={2.5} />
        </ZoomEntrance>
      </View>
    );
  }
  const hasBorder = type === ConversationType.FacebookMessenger && !isDarkMode;
  // The table has no entry for the type of live chats, only for their names.
  const name = ConversationTypesMap[type === ConversationType.LiveChat ? 'LiveChat' : (type ?? '')];
  return (
    <View
      testID="CHANNEL_ICON"
      style={[$circle, $size, hasBorder && $border]}
      // Some kinds of chats have no name. Screen readers would read an image without one as just "image".
      role={name ? 'img' : undefined}
      aria-label={name}
    >
      <Picture source={getMessageTypeIcon(type)} contentFit="contain" cachePolicy="none" style={$size} />
    </View>
  );
});

const $circle: ViewStyle = { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' };
const $border: ViewStyle = { borderWidth: 0.5, borderColor: '#E2E5EE' };
