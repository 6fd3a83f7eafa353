/*
 * Lays out one choice as a pressable line: channel icon, content, an optional chip for an existing
 * conversation and an optional checkbox. The whole row is the radio control for assistive
 * technology, and its checked state is read from the checkbox props. The row never changes that
 * state itself; it calls onPress and waits for new props.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Channel } from '@/design/shared/Channel';
import { Checkbox, type CheckboxProps } from '@/design/shared/Checkbox';
import { Chip } from '@/design/shared/Chip';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

type Props = {
  type?: string;
  /** A line of text. */
  children: ReactNode;
  /** "existing" for an address or channel that already has a conversation. */
  variant?: 'default' | 'existing';
  /** Without it the row has no checkbox. */
  checkbox?: CheckboxProps;
  /**
   * Called for a press on the row, whether or not a checkbox is shown.
   */
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The row of an address or a channel in a list of options. */
export function OptionRow({ type, children, variant, checkbox, onPress, disabled, style }: Props) {
  const { key } = useTheme();
  const { softInk } = useColours();
  const { t } = useLocalization();
  const chip = { backgroundColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey950) };
  const chipText = { color: softInk };
  return (
    <Press
      feedback="dim"
      role="radio"
      checked={!!checkbox?.checked}
      onPress={onPress}
      disabled={disabled}
      style={[$row, style]}
    >
      <Channel type={type} size={23} />
      <View style={$text}>{children}</View>
      {variant === 'existing' && (
        <Chip title={t.startConversation.createConversation.exists()} style={chip} textStyle={chipText} />
      )}
      {checkbox && (
        <View style={$box}>
          <Checkbox size={19} {...checkbox} style={$round} />
        </View>
      )}
    </Press>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, height: 40 };
/**
 * Lets long content give way, so that the chip and the checkbox keep their place in the row.
 */
const $text: ViewStyle = { flexShrink: 1 };
/**
 * The automatic margin takes up the free width and pushes the checkbox to the right end, however
 * short the text is.
 */
const $box: ViewStyle = { marginLeft: 'auto' };
/**
 * Set after the checkbox's own props, so it replaces a style given there. A radius of 20 is more
 * than half of the size 19, which gives a full circle unless those props set a larger size.
 */
const $round: ViewStyle = { borderRadius: 20 };
