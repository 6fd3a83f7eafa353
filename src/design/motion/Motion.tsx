import Animated from 'react-native-reanimated';

/**
 * An animated view, with the props `entering` and `exiting` or with the animation and transition properties of its
 * style. The first screen uses only this component, so that the browser can start without the animation library. In
 * keyframes, write `transform` as text.
 */
export const Motion = Animated.View;
