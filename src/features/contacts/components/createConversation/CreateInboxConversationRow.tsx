/*
 * Draws a pressable line with an inbox icon on a tinted circle and the name of the inbox. It
 * borrows the row and frame styles of CreateConversationRow, so that both kinds of row keep the
 * same height and alignment.
 */
import { View } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { withAlpha } from '@/design/theme/withAlpha';
import { $frame, $row } from './CreateConversationRow';

/** The row of an inbox from which a new conversation can be started. */
export function CreateInboxConversationRow({ name, onPress }: { name?: string; onPress: () => void }) {
  const { accent, ink } = useColours();
  return (
    <Press onPress={onPress}>
      <View style={$row}>
        <View style={[$frame, { backgroundColor: withAlpha(accent, 0.18) }]}>
          <Icon name="inbox" size={18} color={accent} />
        </View>
        <Text numberOfLines={1} text={name} color={ink} style={$name} />
      </View>
      <Divider />
    </Press>
  );
}

/**
 * The name can take all the remaining width, since no hint follows it as in CreateConversationRow.
 */
const $name = { flex: 1 };
