/*
 * Draws a square tile that works as a checkbox, with a photo, an edge and a counter. It keeps no
 * state of its own: a press goes to the parent, and the result comes back as a new `count`, which
 * decides the edge, the shade and what screen readers hear.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { ATTACHMENTS_SELECTOR_GRADIENT } from '@/design/theme/gradients';
import { useTheme } from '@/design/theme/useTheme';
import { SIZE } from './Camera';
import { Counter } from './Counter';
import { SELECTION_SLOPE } from './selectionSlope';

type Props = {
  uri: string;
  /** The label for screen readers. */
  name: string;
  /** The number of the photo in the selection; 0 if it is not selected. */
  count: number;
  onPress: () => void;
};

/** A photo in `PhotoStrip`. */
export const Photo = deepMemo(function Photo({ uri, name, count, onPress }: Props) {
  const { key } = useTheme();
  const isSelected = count > 0;
  // The plain edge is a gradient too, with this colour at both ends, so one view serves both
  // states.
  const grey = adaptable(key, colors.lunar.dark420, colors.greyscale.grey910);
  // This is both the margin around the photo and what is taken off its corner radius. A selected
  // photo gets an edge of 2.5 and a radius of `borders.md - 2.5`, so the inner curve runs parallel
  // to the outer one.
  const width = isSelected ? 2.5 : 1;
  return (
    <Press
      feedback="shrink"
      activeScale={0.99}
      role="checkbox"
      checked={isSelected}
      label={name}
      onPress={onPress}
      style={$tile}
    >
      {/* The border: the photo covers all but the edge of the gradient. */}
      <LinearGradient
        colors={isSelected ? ATTACHMENTS_SELECTOR_GRADIENT : [grey, grey]}
        {...SELECTION_SLOPE}
        style={StyleSheet.absoluteFill}
      />
      <View style={[$photo, { margin: width, borderRadius: borders.md - width }]}>
        <Image source={{ uri }} recyclingKey={uri} contentFit="cover" style={StyleSheet.absoluteFill} />
        {isSelected && <View style={$shade} />}
      </View>
      <Counter count={count} />
    </Press>
  );
});

/**
 * The gradient is a plain rectangle, and gets its round corners from the clipping here.
 */
const $tile: ViewStyle = { width: SIZE, height: SIZE, borderRadius: borders.md, overflow: 'hidden' };
const $photo: ViewStyle = { flex: 1, overflow: 'hidden' };
/**
 * Lies inside the photo's frame, so it darkens the photo but not the coloured edge.
 */
const $shade: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(13,14,17,0.25)' };
