/*
 * Gathers the separate token groups into one object, from which their common type is derived.
 */
import { borders } from './borders';
import { colors } from './colors';
import { spacing } from './spacing';
import { typography } from './typography';

export const tokens = { colors, typography, spacing, borders };

export type ThemeTokens = typeof tokens;
