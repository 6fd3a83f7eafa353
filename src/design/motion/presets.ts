import * as presets from 'react-native-reanimated';

/** Not in `Motion.tsx`, because the first import loads all presets of the library, and most starts need none. */
export const { FadeIn, FadeOut, SlideInUp, SlideOutUp, ZoomIn, ZoomOut, ReduceMotion } = presets;
