import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * In the browser, gestures need no view around the app. A plain view also
 * keeps the gesture library out of the first download.
 */
export const GestureRoot: ComponentType<ViewProps> = View;
