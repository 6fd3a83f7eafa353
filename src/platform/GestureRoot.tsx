import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** The view around the whole app that React Native Gesture Handler needs. */
export const GestureRoot: ComponentType<ViewProps> = GestureHandlerRootView;
