import Animated from 'react-native-reanimated';

/**
 * A view that comes, goes and moves: by the presets, or by the animation and transition properties of its style. What the
 * first screen shows moves through it, because the browser then needs no animation library to start. Keyframes write
 * their transform as text.
 */
export const Motion = Animated.View;
