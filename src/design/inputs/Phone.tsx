/*
 * Draws a pressable chip with a flag emoji and a calling code side by side. Everything except
 * `cca2` and `code` goes to the surrounding `Press`, while the background and text colours follow
 * the current theme.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { getFlagEmoji } from '@/model/getFlagEmoji';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { SEMI_BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { DE_COUNTRY_CODE } from './countries';

/**
 * The two fall back independently: with only `code` set to "+44", the flag is still the German
 * one. `code` is shown as given, so it must include the "+".
 */
export type PhoneProps = Omit<PressProps, 'children'> & { cca2?: string; code?: string };

/** A flag and the calling code, shown before a phone number. */
export const Phone = deepMemo(function Phone({ cca2, code = `+${DE_COUNTRY_CODE}`, ...rest }: PhoneProps) {
  const { key } = useTheme();
  const { softLine: backgroundColor } = useColours();
  // `rest` comes last, so a caller can override the feedback and the hit slop.
  return (
    <Press feedback="shrink" hitSlop={SEMI_BIG_HIT_SLOP} {...rest}>
      <View style={[$chip, { backgroundColor }]}>
        <Text text={getFlagEmoji(cca2 || 'de')} style={[text.phoneLabel, $flag]} />
        <Text
          text={code}
          style={[text.phoneLabel, { color: adaptable(key, colors.text.primary, colors.lightmode.text.darkGrey) }]}
        />
      </View>
    </Press>
  );
});

const $chip: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 4,
  paddingVertical: 2,
  borderRadius: borders.base,
};
const $flag: TextStyle = { marginRight: 4 };
