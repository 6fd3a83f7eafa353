import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * For `onLayout`. In the browser a screen below another one has no size. If that were taken over, its lines and fields
 * would grow from nothing each time the user comes back.
 */
export const onShownLayout =
  (take: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) take(layout);
  };
