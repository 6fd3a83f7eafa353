import { View } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { withAlpha } from '@/design/theme/withAlpha';
import { $frame, $row } from './CreateConversationRow';

/** An inbox to write from. */
export function CreateInboxConversationRow({ name, onPress }: { name?: string; onPress?: () => void }) {
  const { key } = useTheme();
  const accent = adaptable(key, colors.primary.blue480, colors.primary.primary560);
  return (
    <Press onPress={onPress}>
      <View style={$row}>
        <View style={[$frame, { backgroundColor: withAlpha(accent, 0.18) }]}>
          <Icon name="inbox" size={18} color={accent} />
        </View>
        <Text
          numberOfLines={1}
          text={name}
          color={adaptable(key, colors.text.primary, colors.lightmode.text.black)}
          style={$name}
        />
      </View>
      <Divider />
    </Press>
  );
}

const $name = { flex: 1 };
