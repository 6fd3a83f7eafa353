/*
 * Draws an already formatted time, small and faint, on one line.
 */
import type { TextStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';

/** The time beside a name. */
export function Timestamp({ date }: { date: string }) {
  const color = useColours().faint;
  return <Text preset="Text xxs" weight="medium" text={date} numberOfLines={1} color={color} style={$time} />;
}

/**
 * The time keeps its full width; a long neighbour has to shrink instead.
 */
const $time: TextStyle = { marginLeft: 6, flexShrink: 0 };
