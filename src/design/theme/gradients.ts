/**
 * The colours of gradients, from first to last. Those with LIGHT in their name are for the light theme, the others for
 * the dark one. `ATTACHMENTS_SELECTOR_GRADIENT` is for both, and over photos so is `PDF_PREVIEW_GRADIENT`.
 */
type Stops = readonly [string, string, ...string[]];

export const STACK_SHEET_FLOATING_BUTTON_GRADIENT: Stops = ['rgba(13,14,17,0.02)', '#0D0E11CC'];
export const STACK_SHEET_FLOATING_BUTTON_GRADIENT_LIGHT: Stops = ['#FFFFFF26', '#FFFFFFCC'];

export const GIPHY_BOTTOM_GRADIENT: Stops = ['transparent', 'rgba(13,14,17,0)', '#0D0E11CC', '#0d0e11'];
export const GIPHY_BOTTOM_GRADIENT_LIGHT: Stops = ['transparent', 'rgba(255,255,255,0)', '#FFFFFFCC', '#FFFFFF'];

export const ATTACHMENTS_SELECTOR_GRADIENT: Stops = ['#79D3FF', '#1FB6FF'];

/** Where the seven colours of `PDF_PREVIEW_GRADIENT`, its light form and `UNREAD_BADGE_GRADIENT` are. */
export const PREVIEW_GRADIENT_LOCATIONS = [0, 0.3, 0.4, 0.45, 0.5, 0.55, 1] as const;
export const PDF_PREVIEW_GRADIENT: Stops = [
  'rgba(13,14,17,0.01)',
  'rgba(13,14,17,0.04)',
  'rgba(13,14,17,0.1)',
  'rgba(13,14,17,0.15)',
  'rgba(13,14,17,0.2)',
  'rgba(13,14,17,0.25)',
  '#0D0E11CC',
];
export const PDF_PREVIEW_GRADIENT_LIGHT: Stops = [
  'rgba(255,255,255,0.01)',
  'rgba(255,255,255,0.04)',
  'rgba(255,255,255,0.1)',
  'rgba(255,255,255,0.15)',
  'rgba(255,255,255,0.2)',
  'rgba(255,255,255,0.25)',
  '#FFFFFFCC',
];

export const DRAFTS_OVERVIEW_DARK_GRADIENT: Stops = [
  'rgba(13,14,17,0.01)',
  'rgba(13,14,17,0.04)',
  'rgba(13,14,17,0.1)',
  'rgba(13,14,17,0.15)',
  'rgba(13,14,17,0.2)',
  '#0D0E11CC',
];
export const DRAFTS_OVERVIEW_LIGHT_GRADIENT: Stops = [
  'rgba(255,255,255,0.01)',
  'rgba(255,255,255,0.04)',
  'rgba(255,255,255,0.1)',
  'rgba(255,255,255,0.15)',
  'rgba(255,255,255,0.2)',
  '#FFFFFF',
];

export const UNREAD_BADGE_GRADIENT: Stops = [
  'rgba(13,14,17,0.01)',
  'rgba(13,14,17,0.03)',
  'rgba(13,14,17,0.1)',
  'rgba(13,14,17,0.15)',
  'rgba(13,14,17,0.2)',
  'rgba(13,14,17,0.25)',
  'rgba(13,14,17,0.85)',
];
