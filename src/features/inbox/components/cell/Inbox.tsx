import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { $chip } from './chip';

/** The chip with the inbox that a conversation lies in. */
export function Inbox({ title = '' }: { title?: string }) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey950);
  return (
    <View style={[$chip, $inbox, { backgroundColor }]}>
      <Icon name="inbox" size={16} color={adaptable(key, colors.text.secondary, colors.greyscale.grey570)} />
      <Text
        preset="Text xxs"
        weight="medium"
        numberOfLines={1}
        text={title}
        color={adaptable(key, colors.text.primary, colors.lightmode.text.grey)}
        style={$title}
      />
    </View>
  );
}

const $inbox: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4, alignSelf: 'flex-start' };
const $title: TextStyle = { flexShrink: 1 };
