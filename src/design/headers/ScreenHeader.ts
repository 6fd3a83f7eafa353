import type { ComponentType } from 'react';
import type { CommonBlurredHeaderProps } from '../chatHeaders/CommonBlurredHeader';
import type { LightboxHeaderProps } from '../chatHeaders/LightboxHeader';
import { CommonHeader, type CommonHeaderProps } from './CommonHeader';
import { onFirstUse } from './onFirstUse';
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
  Drawer: onFirstUse(async () => (await import('../chatHeaders/DrawerHeader')).DrawerHeader),
  Profile: onFirstUse(async () => (await import('../chatHeaders/ProfileHeader')).ProfileHeader),
  Lightbox: onFirstUse(async () => (await import('../chatHeaders/LightboxHeader')).LightboxHeader),
  CommonBlurred: onFirstUse(async () => (await import('../chatHeaders/CommonBlurredHeader')).CommonBlurredHeader),
} as Partial<ScreenHeaders> as ScreenHeaders;
