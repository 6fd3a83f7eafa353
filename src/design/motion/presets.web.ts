/*
 * Defines the browser's presets as keyframes. An empty keyframe stands for the element's own
 * style, where entering ends and exiting starts.
 */
import { Preset } from './Preset';

export const FadeIn = new Preset([{ opacity: 0 }, {}]);
export const FadeOut = new Preset([{}, { opacity: 0 }]);
export const SlideInUp = new Preset([{ transform: 'translateY(-100%)' }, {}]);
export const SlideOutUp = new Preset([{}, { transform: 'translateY(-100%)' }]);
export const ZoomIn = new Preset([{ transform: 'scale(0)' }, {}]);
export const ZoomOut = new Preset([{}, { transform: 'scale(0)' }]);
export const ReduceMotion = { Never: 'never' };
