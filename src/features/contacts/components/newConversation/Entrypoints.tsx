/*
 * Shows the name of an inbox with its channels below it as a group of radio rows. It holds no
 * selection: getCheckbox tells for each channel whether it is checked, and a press hands the
 * channel back to the caller. Access is decided for the inbox as a whole, so one flag changes its
 * icon and locks all its channels.
 */
import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import type { CheckboxProps } from '@/design/shared/Checkbox';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import type { EntrypointChannel } from '../../logic/newConversation';
import { Entrypoint } from './Entrypoint';

type Props = {
  title?: string;
  channels?: EntrypointChannel[];
  /**
   * The list asks for the divider from the second inbox on, so none stands above the first.
   */
  variant?: 'default' | 'with-divider';
  /**
   * Counts as true when left out. If false, a lock replaces the inbox icon, and the channels stay
   * visible but can't be pressed.
   */
  hasAccess?: boolean;
  /**
   * Gets the channel without its inbox, which the caller has to add if it needs it.
   */
  onPress: (channel: EntrypointChannel) => void;
  /**
   * Returning undefined leaves the channel without checkbox props, which is how unchecked rows are
   * shown.
   */
  getCheckbox: (channel: EntrypointChannel) => CheckboxProps | undefined;
};

/** An inbox and its channels that can reach the contact. */
export const Entrypoints = deepMemo(function Entrypoints({
  title = '',
  channels = [],
  variant,
  hasAccess = true,
  onPress,
  getCheckbox,
}: Props) {
  const { ink } = useColours();
  return (
    <View role="radiogroup" aria-label={title}>
      {variant === 'with-divider' && <Divider style={$divider} />}
      <View style={$inbox}>
        <Icon name={hasAccess ? 'inbox' : 'lock'} size={22} color={colors.darkmode.dark660} />
        <Text preset="Body" weight="semiBold" numberOfLines={1} text={title} color={ink} style={$name} />
      </View>
      {channels.map((channel) => (
        <Entrypoint
          key={channel.id}
          title={channel.name}
          type={channel.type}
          hasAccess={hasAccess}
          variant={channel.existingConversationId ? 'existing' : 'default'}
          checkbox={getCheckbox(channel)}
          onPress={() => onPress(channel)}
        />
      ))}
    </View>
  );
});

const $divider: ViewStyle = { height: 1, marginVertical: 12, marginHorizontal: 16 };
const $inbox: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 9, height: 31, paddingHorizontal: 16 };
/**
 * Lets a long name be cut to one line instead of pushing past the edge of the row.
 */
const $name = { flexShrink: 1 };
