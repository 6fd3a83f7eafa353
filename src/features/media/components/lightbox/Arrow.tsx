/*
 * Draws a white chevron in a dark circle, and defines the two directions that `ArrowButton` uses
 * as well.
 */
import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { colors } from '@/design/theme/colors';

/**
 * `as const` keeps the literal values, from which `ArrowType` becomes 'NEXT' | 'PREVIOUS'.
 */
export const ArrowTypes = { next: 'NEXT', previous: 'PREVIOUS' } as const;
export type ArrowType = (typeof ArrowTypes)[keyof typeof ArrowTypes];

/** The icon of `ArrowButton`, at the edge to which it points. */
export function Arrow({ type }: { type: ArrowType }) {
  const isNext = type === ArrowTypes.next;
  return (
    <View style={[$face, isNext ? { marginRight: 15 } : { marginLeft: 15 }]}>
      <Icon name={isNext ? 'chevronRight' : 'chevronLeft'} size={24} color={colors.greyscale.white} />
    </View>
  );
}

/**
 * A radius of half the width gives a circle. The opacity applies to the chevron too, not only to
 * the background.
 */
const $face: ViewStyle = {
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
  opacity: 0.65,
  backgroundColor: colors.lunar.dark230,
};
