import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';

/** Animates the next layout change, once. */
export function prepareLayoutAnimation(config: LayoutAnimationConfig = LayoutAnimation.Presets.easeInEaseOut): void {
  LayoutAnimation.configureNext(config);
}
