import type { ComponentType } from 'react';
import { pieceOfScreen } from '../shared/onFirstUse';
import { CommonHeader, type CommonHeaderProps } from './CommonHeader';
import { TabHeader, type TabHeaderProps } from './TabHeader';

/**
 * Features add their headers where they define them: `declare module
 * '@/design/headers/ScreenHeader' { interface ScreenHeaders { … } }`.
 */
export interface ScreenHeaders {
  Common: ComponentType<CommonHeaderProps>;
  Tab: ComponentType<TabHeaderProps>;
  Drawer: ComponentType;
  Profile: ComponentType;
}

/**
 * The headers of screens. `app/` adds those of features at the start with
 * `Object.assign(ScreenHeader, …)`, wrapped in `pieceOfScreen`.
 */
export const ScreenHeader = {
  Common: CommonHeader,
  Tab: TabHeader,
  Drawer: pieceOfScreen(async () => (await import('./DrawerHeader')).DrawerHeader),
  Profile: pieceOfScreen(async () => (await import('./ProfileHeader')).ProfileHeader),
} as Partial<ScreenHeaders> as ScreenHeaders;
