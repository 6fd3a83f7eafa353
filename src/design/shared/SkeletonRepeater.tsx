/*
 * Renders the same children `amount` times inside one view, once by default. With an amount of 0
 * only the empty view remains.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { amount?: number; style?: StyleProp<ViewStyle>; children?: ReactNode };

export function SkeletonRepeater({ amount = 1, style, children }: Props) {
  return (
    <View style={style}>
      {Array.from({ length: amount }, (_, index) => `${index}`).map((place) => (
        <Fragment key={place}>{children}</Fragment>
      ))}
    </View>
  );
}
