import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Divider } from '@/design/stackSheet/Divider';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { Category } from './Category';

/** One group of filters. */
export function Form({ title, children }: { title?: string; children?: ReactNode }) {
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark150, colors.greyscale.grey930);
  return (
    <View role="group" aria-label={title}>
      <Category title={title} />
      {children}
      <Divider style={[$line, { backgroundColor }]} />
    </View>
  );
}

const $line: ViewStyle = { height: 1, marginVertical: 12 };
