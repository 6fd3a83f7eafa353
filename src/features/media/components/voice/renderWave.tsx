import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Extrapolation, interpolate } from 'react-native-reanimated';
import { useThemeStore } from '@/design/theme/themeStore';

/** The width of a bar, including its margins. */
export const WAVE_WIDTH = 6;
export const WAVE_HEIGHT = 20;

/** One bar. `value` is its height from 0 to 1. */
export const renderWave = (value: number, index: number, style?: StyleProp<ViewStyle>) => (
  <View
    key={index}
    style={[
      $bar,
      {
        height: interpolate(value, [0, 0.3, 0.6, 0.8], [5, 10, 15, WAVE_HEIGHT], Extrapolation.CLAMP),
        backgroundColor: useThemeStore.getState().theme.colors.darkmode.dark660,
      },
      style,
    ]}
  />
);

const $bar: ViewStyle = { width: 3, marginHorizontal: 1.5, borderRadius: 12 };
