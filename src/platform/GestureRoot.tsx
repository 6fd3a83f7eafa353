import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** What every touch passes through. */
export const GestureRoot: ComponentType<ViewProps> = GestureHandlerRootView;
