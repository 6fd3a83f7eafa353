import type { ComponentType } from 'react';
import { onFirstUse } from '../shared/onFirstUse';
import type { CommonBlurredHeaderProps } from './CommonBlurredHeader';
import { CommonHeader, type CommonHeaderProps } from './CommonHeader';
import type { LightboxHeaderProps } from './LightboxHeader';
import { TabHeader, type TabHeaderProps } from './TabHeader';

/** Grows where a header is written: `declare module '@/design/headers/ScreenHeader' { interface ScreenHeaders { … } }`. */
export interface ScreenHeaders {
  Common: ComponentType<CommonHeaderProps>;
  Tab: ComponentType<TabHeaderProps>;
  Drawer: ComponentType;
  Profile: ComponentType;
  Lightbox: ComponentType<LightboxHeaderProps>;
  CommonBlurred: ComponentType<CommonBlurredHeaderProps>;
}

/**
 * The headers by kind of screen. Those of features come from above: `app/` adds them at start with
 * `Object.assign(ScreenHeader, …)`, best wrapped in `onFirstUse`.
 */
export const ScreenHeader = {
  Common: CommonHeader,
  Tab: TabHeader,
  Drawer: onFirstUse(async () => (await import('./DrawerHeader')).DrawerHeader),
  Profile: onFirstUse(async () => (await import('./ProfileHeader')).ProfileHeader),
  Lightbox: onFirstUse(async () => (await import('./LightboxHeader')).LightboxHeader),
  CommonBlurred: onFirstUse(async () => (await import('./CommonBlurredHeader')).CommonBlurredHeader),
} as Partial<ScreenHeaders> as ScreenHeaders;
