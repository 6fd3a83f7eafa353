/*
 * Draws a pressable row with a round picture, a title on one line and an optional checkbox at the
 * end. It keeps no state: the caller decides through `checkbox` whether the row is chosen and
 * reacts in `onPress`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Picture } from '@/design/images/Picture';
import { Checkbox, type CheckboxProps } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

type Props = {
  title: string;
  /** The URL of a picture. */
  logo?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  checkbox?: CheckboxProps;
};

/** The row of a review profile. */
export function ReviewConfiguration({ title, logo, onPress, style, checkbox }: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  return (
    <Press feedback="dim" role="radio" checked={!!checkbox?.checked} onPress={onPress} style={[$row, style]}>
      <Picture
        source={{ uri: logo }}
        style={[$logo, { backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey950) }]}
      />
      <Text preset="Body mb" weight="medium" numberOfLines={1} text={title} color={ink} style={$title} />
      {checkbox && <Checkbox {...checkbox} />}
    </Press>
  );
}

const $row: ViewStyle = {
  height: 44,
  marginTop: 8,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  borderRadius: borders.base,
};
const $logo = { width: 32, height: 32, borderRadius: 16 };
/**
 * Taking up the free width pushes the checkbox to the right edge and cuts a long title short.
 */
const $title: TextStyle = { flex: 1 };
