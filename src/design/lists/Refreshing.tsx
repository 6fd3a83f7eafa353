import { View, type ViewStyle } from 'react-native';
import { Spinner } from '../loading/Spinner';
import { Motion } from '../motion/Motion';
import { FadeOut } from '../motion/presets';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { $refreshMark } from './refreshMark';

/** The loading indicator at the top of a list after pull to refresh. */
export function Refreshing({ isVisible, top }: { isVisible: boolean; top: number }) {
  const { key } = useTheme();
  const { ink } = useColours();
  if (!isVisible) return null;
  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.greyscale.white);
  return (
    <Motion exiting={FadeOut.duration(200)} pointerEvents="none" style={[$place, { top: top + 8 }]}>
      <View style={[$refreshMark, { backgroundColor }]}>
        <Spinner size={20} color={ink} />
      </View>
    </Motion>
  );
}

const $place: ViewStyle = { position: 'absolute', alignSelf: 'center' };
