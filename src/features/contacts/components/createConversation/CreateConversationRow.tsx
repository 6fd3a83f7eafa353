/*
 * Draws one pressable line with a channel icon, a name and, when there is something to add, a
 * muted hint beside the name. The props go through getHint first, whose result may be a text, an
 * empty string, null or undefined, and the last three leave the hint out altogether. The layout
 * styles are exported because the row of an inbox is built on the same ones.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Channel } from '@/design/shared/Channel';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import type { ConversationTypeValue } from '@/model/conversation';

type Props = {
  rowType: 'existing' | 'new';
  name?: string;
  conversationType?: ConversationTypeValue;
  inboxName?: string;
  showInbox?: boolean;
  phone?: string | null;
  email?: string | null;
  onPress: () => void;
};

/** The inbox or the address, to tell several channels of the same type apart. "via" is not translated. */
function getHint({ rowType, conversationType, inboxName, showInbox, phone, email }: Props) {
  // The inbox is named only if the caller asks for it and it has a name: with showInbox and "Shop"
  // the hint is "via Shop", otherwise it is empty.
  if (rowType === 'existing') return showInbox && inboxName ? `via ${inboxName}` : '';
  if (conversationType === 'MAIL') return email;
  return conversationType === 'SMS' || conversationType === 'WHATS_APP' ? phone : '';
}

/** The row of an existing conversation, or of a channel for a new one. */
export function CreateConversationRow(props: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  const hint = getHint(props);
  return (
    <Press onPress={props.onPress}>
      <View style={$row}>
        <View style={$frame}>
          <Channel type={props.conversationType} size={28} />
        </View>
        <Text numberOfLines={1} text={props.name} color={ink} style={$name} />
        {!!hint && (
          <Text
            preset="Text sm"
            weight="regular"
            numberOfLines={1}
            text={hint}
            color={adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey)}
            style={$hint}
          />
        )}
      </View>
      <Divider />
    </Press>
  );
}

/**
 * CreateInboxConversationRow uses this style and the next one too, so a change here moves both
 * kinds of row.
 */
export const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56 };
export const $frame: ViewStyle = {
  width: 32,
  height: 32,
  borderRadius: 16,
  alignItems: 'center',
  justifyContent: 'center',
};
/**
 * Takes the free width, which pushes the hint to the far edge. Both texts may shrink, so a long
 * name and a long hint share the line.
 */
const $name = { flexShrink: 1, flexGrow: 1 };
const $hint = { flexShrink: 1 };
