import { View, type ViewStyle } from 'react-native';
import { useColours } from '@/design/theme/useColours';

/** The vertical line beside the cards, with a dot for each. "half" is for the last card: the line ends at its dot. */
export function VLine({ variant = 'default' }: { variant?: 'default' | 'half' }) {
  const { ground, line: color } = useColours();
  return (
    <View style={$box}>
      <View style={[$line, { backgroundColor: color }, variant === 'half' && $half]} />
      <View style={[$patch, { backgroundColor: ground }]}>
        <View style={[$ring, { borderColor: color }]} />
      </View>
    </View>
  );
}

const PATCH = 20;
const $box: ViewStyle = { width: PATCH, marginRight: 14, alignItems: 'center', justifyContent: 'center' };
const $line: ViewStyle = { position: 'absolute', top: 0, bottom: 0, width: 1 };
const $half: ViewStyle = { bottom: '45%' };
const $patch: ViewStyle = { width: PATCH, height: PATCH, alignItems: 'center', justifyContent: 'center' };
const $ring: ViewStyle = { width: 10, height: 10, borderRadius: 5, borderWidth: 2 };
