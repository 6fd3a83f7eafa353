import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/** Gestures of the browser need no root. Without one their library loads with the first screen that uses it. */
export const GestureRoot: ComponentType<ViewProps> = View;
