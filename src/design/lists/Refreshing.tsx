import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Motion } from '../motion/Motion';
import { FadeOut } from '../motion/presets';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { $refreshMark } from './refreshMark';

/** The loading indicator at the top of a list after pull to refresh. */
export function Refreshing({ isVisible }: { isVisible: boolean }) {
  const { key } = useTheme();
  const { ink } = useColours();
  const labels = useControlLabels();
  if (!isVisible) return null;
  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.greyscale.white);
  return (
    <Motion exiting={FadeOut.duration(200)} pointerEvents="none" style={$place}>
      <View style={[$refreshMark, { backgroundColor }]}>
        <ActivityIndicator size={20} aria-label={labels.loading} color={ink} />
      </View>
    </Motion>
  );
}

const $place: ViewStyle = { position: 'absolute', top: 8, alignSelf: 'center' };
