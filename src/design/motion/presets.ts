import * as presets from 'react-native-reanimated';

/** Apart from `Motion`: phones load all ways to come and to go with the first of them, and a calm start shows none. */
export const { FadeIn, FadeOut, SlideInUp, SlideOutUp, ZoomIn, ZoomOut, ReduceMotion } = presets;
