/*
 * Frames the rows passed as children with a heading above and a thin line below. The title is used
 * twice: as the visible heading and as the accessible name of the group.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';

/** One titled group of filters. The state of all groups together is in `useFiltersForm`. */
export function Form({ title, children }: { title: string; children: ReactNode }) {
  const { hint, surface } = useColours();
  return (
    <View role="group" aria-label={title}>
      <View style={$title}>
        <Text role="heading" preset="Text sm" weight="semiBold" numberOfLines={1} text={title} color={hint} />
      </View>
      {children}
      <Divider style={[$line, { backgroundColor: surface }]} />
    </View>
  );
}

const $title: ViewStyle = { height: 32, justifyContent: 'center' };
/**
 * With its margins the line takes 25 in height: 12 + 1 + 12.
 */
const $line: ViewStyle = { height: 1, marginVertical: 12 };
