import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Picture } from '@/design/images/Picture';
import { Checkbox } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

type Props = {
  title: string;
  isChosen: boolean;
  onPress: () => void;
  picture?: number;
  style?: StyleProp<ViewStyle>;
};

/** A row with a radio button. */
export function ChoiceRow({ title, isChosen, onPress, picture, style }: Props) {
  const { key } = useTheme();
  const { ink, line: borderColor } = useColours();
  return (
    <Press role="radio" checked={isChosen} feedback="dim" onPress={onPress} style={[$row, style]}>
      {picture !== undefined && <Picture source={picture} cachePolicy="none" style={[$picture, { borderColor }]} />}
      <Text text={title} preset="Body mb" numberOfLines={1} color={ink} style={$title} />
      <Checkbox variant="circle" size={16} checked={isChosen} style={[$round, !isChosen && getIdleMark(key)]} />
    </Press>
  );
}

/** The pale border of a radio button that is not chosen. */
export const getIdleMark = (key: ThemeKey): ViewStyle => ({
  borderColor: adaptable(key, colors.lunar.dark420, colors.greyscale.grey780),
});

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 48, gap: 12 };
const $title: TextStyle = { flex: 1 };
const $round: ViewStyle = { borderRadius: 8 };
/** The border shows the edge of a white picture on a white screen, and of a black one on a dark screen. */
const $picture: ImageStyle = { width: 40, height: 40, borderWidth: 1, borderRadius: borders.md };
