import type { ViewStyle } from 'react-native';
import { borders } from '@/design/theme/borders';

/** The shape of the small chips in a row. */
export const $chip: ViewStyle = {
  height: 20,
  maxWidth: '100%',
  justifyContent: 'center',
  paddingHorizontal: 6,
  borderRadius: borders.sm,
};
