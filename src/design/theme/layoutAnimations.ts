/*
 * Defines the timing of layout changes, mostly with one step shared by appearing, moving and
 * disappearing views.
 */
import type { LayoutAnimationConfig } from 'react-native';

type Step = NonNullable<LayoutAnimationConfig['create']>;

/**
 * `total` is the duration of the whole configuration; a step can bring its own.
 */
const everywhere = (total: number, step: Step): LayoutAnimationConfig => ({
  duration: total,
  create: step,
  update: step,
  delete: step,
});

/**
 * Here the two differ: each step takes 100 ms within a total of 200.
 */
export const MultipleSelectionConfig = everywhere(200, { type: 'linear', duration: 100, property: 'opacity' });
export const EMAIL_LAYOUT_ANIMATION_CONFIG = everywhere(150, { type: 'easeOut', duration: 150, property: 'opacity' });
/**
 * Written out because moving views use a spring while the others fade. These steps have no
 * duration of their own, so the 250 applies.
 */
export const MESSAGES_LAYOUT_ANIMATION_CONFIG: LayoutAnimationConfig = {
  duration: 250,
  create: { type: 'linear', property: 'opacity' },
  update: { type: 'spring', springDamping: 0.8 },
  delete: { type: 'linear', property: 'opacity' },
};
export const ASSIGN_LAYOUT_ANIMATION_CONFIG = everywhere(100, { type: 'linear', duration: 100, property: 'scaleXY' });
export const FOLDER_TOGGLE_LAYOUT_ANIMATION = everywhere(150, { type: 'easeOut', duration: 150, property: 'opacity' });
export const OVERVIEW_LAYOUT_ANIMATION_CONFIG = everywhere(150, {
  type: 'linear',
  duration: 150,
  property: 'opacity',
});
export const SEARCH_LAYOUT_ANIMATION_CONFIG = everywhere(250, {
  type: 'easeInEaseOut',
  duration: 250,
  property: 'opacity',
});
export const GLOBAL_LOADING_OVERLAY_LAYOUT_ANIMATION_CONFIG = everywhere(150, {
  type: 'linear',
  duration: 150,
  property: 'opacity',
});
