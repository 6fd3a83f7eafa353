import type { ComponentType } from 'react';
import { pieceOfScreen } from '../shared/onFirstUse';
import { CommonHeader, type CommonHeaderProps } from './CommonHeader';
import { TabHeader, type TabHeaderProps } from './TabHeader';

/** `app/screenHeaders.ts` declares those of features. */
export interface ScreenHeaders {
  Common: ComponentType<CommonHeaderProps>;
  Tab: ComponentType<TabHeaderProps>;
  Drawer: ComponentType;
  Profile: ComponentType;
}

/** The headers of screens. `app/` adds those of features at the start. */
export const ScreenHeader = {
  Common: CommonHeader,
  Tab: TabHeader,
  Drawer: pieceOfScreen(async () => (await import('./DrawerHeader')).DrawerHeader),
  Profile: pieceOfScreen(async () => (await import('./ProfileHeader')).ProfileHeader),
} as Partial<ScreenHeaders> as ScreenHeaders;
