/*
 * Puts a small faint title above whatever it is given, with a gap below, so that the sections of
 * the gallery share one layout.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { useColours } from '../theme/useColours';

/**
 * The style applies to the box around the children and leaves the title alone.
 */
type Props = { title: string; children: ReactNode; style?: StyleProp<ViewStyle>; row?: boolean };

/** One component in one state, with a title. */
export function Sample({ title, children, style, row = false }: Props) {
  const color = useColours().faint;
  return (
    <View style={$sample}>
      <Text preset="Text xxs" weight="medium" text={title} color={color} style={$title} />
      <View style={[row && $row, style]}>{children}</View>
    </View>
  );
}

const $sample: ViewStyle = { marginBottom: 24 };
const $title = { marginBottom: 8 };
/**
 * Comes before the caller's style in the array, so a sample can override the gap or the alignment.
 */
const $row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 };
