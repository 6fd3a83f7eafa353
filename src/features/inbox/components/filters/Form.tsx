import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Divider } from '@/design/stackSheet/Divider';
import { useColours } from '@/design/theme/useColours';
import { Category } from './Category';

/** One group of filters. */
export function Form({ title, children }: { title?: string; children?: ReactNode }) {
  const backgroundColor = useColours().surface;
  return (
    <View role="group" aria-label={title}>
      <Category title={title} />
      {children}
      <Divider style={[$line, { backgroundColor }]} />
    </View>
  );
}

const $line: ViewStyle = { height: 1, marginVertical: 12 };
