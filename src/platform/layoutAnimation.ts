import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';

/** Animates only the next layout change. */
export function prepareLayoutAnimation(config: LayoutAnimationConfig = LayoutAnimation.Presets.easeInEaseOut): void {
  LayoutAnimation.configureNext(config);
}
