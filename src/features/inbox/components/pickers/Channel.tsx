/*
 * Shows one channel as a pressable row with an icon, a name and, in the select variant, a
 * checkbox. The row holds no state: the caller passes the tick in `checkbox` and changes it in
 * `onPress`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { type ListMenuVariant, ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { getRowRole } from '@/design/quickActions/Menu';
import { Channel as ChannelIcon } from '@/design/shared/Channel';
import { Checkbox, type CheckboxProps } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { getChannelTranslatedName } from '@/model/channelNames';
import type { ConversationTypeValue } from '@/model/conversation';

type Props = {
  channel: ConversationTypeValue;
  /** Can be empty, because some channels have no short name. Then the translated name is shown. */
  title: string;
  /**
   * Decides whether the checkbox is drawn. With the default variant, `checkbox` still goes to
   * `getRowRole` but does not appear.
   */
  variant?: ListMenuVariant;
  checkbox?: CheckboxProps;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The name is chosen with `||`, not `??`, because `??` would let an empty title through. The icon
 * is hidden from screen readers, since the text already names the channel.
 */
export function Channel({ channel, title, variant = ListMenuVariants.DEFAULT, checkbox, onPress, style }: Props) {
  const { t } = useLocalization();
  const { ink } = useColours();
  return (
    <Press onPress={onPress} {...getRowRole({ variant, checkbox })} style={[$row, style]}>
      <View aria-hidden style={$icon}>
        <ChannelIcon type={channel} size={26.5} />
      </View>
      <Text
        preset="Body mb"
        weight="medium"
        numberOfLines={1}
        text={title || getChannelTranslatedName(t, channel)}
        color={ink}
        style={$title}
      />
      {variant === ListMenuVariants.SELECT && <Checkbox {...checkbox} />}
    </Press>
  );
}

const $row: ViewStyle = { height: 48, flexDirection: 'row', alignItems: 'center' };
const $icon: ViewStyle = { marginRight: 14.5 };
/**
 * Takes the free width, which pushes the checkbox to the end of the row.
 */
const $title = { flex: 1 };
