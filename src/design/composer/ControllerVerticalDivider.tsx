import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';

type Props = { preset?: 'chat' | 'note'; style?: StyleProp<ViewStyle> };

/** A thin vertical line between the buttons of a composer, also used to mark notes. */
export function ControllerVerticalDivider({ preset = 'chat', style }: Props) {
  const { faintest: chat } = useColours();
  return <View style={[$bar, { backgroundColor: preset === 'note' ? colors.note.dark : chat }, style]} />;
}

const $bar: ViewStyle = { pointerEvents: 'none', width: 2, height: 20, borderRadius: 1 };
