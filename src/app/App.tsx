import type { ComponentType, ReactElement } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { InterceptorsGuard } from '@/core/api/InterceptorsGuard';
import { ApiClientProvider } from '@/core/api/query/ApiClientProvider';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { WorkspaceApiClientProvider } from '@/core/api/query/WorkspaceApiClientProvider';
import { AuthProvider } from '@/core/session/AuthProvider';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import { GlobalLoadingOverlay, GlobalLoadingOverlayProvider } from '@/design/loading/GlobalLoadingOverlay';
import { LocalizationProvider } from '@/i18n/LocalizationProvider';
import { settings } from '@/platform/settings';
import { ThemeFade } from '@/platform/themeSwitch';
import { AppInner } from './AppInner';
import { AuthGuard } from './guards/AuthGuard';
import { UserLoginGuard } from './guards/UserLoginGuard';
import { WorkspaceUserGuard } from './guards/WorkspaceUserGuard';
import { handleUserLogin } from './handleUserLogin';
import { AuthProtectedDeepLinkingGuard } from './links/AuthProtectedDeepLinkingGuard';
import { AuthProtectedDeepLinkingProvider } from './links/DeepLinkContext';
import { NavigationProvider } from './links/NavigationProvider';
import { GlobalVariablesProvider, type LaunchProperties } from './providers/GlobalVariablesProvider';
import {
  AmpliProvider,
  DataDogProvider,
  LaunchDarklyProvider,
  OneSignalProvider,
  SentryProvider,
  UXCamProvider,
} from './providers/observability';
import { SafeAreaRootProvider } from './providers/SafeAreaRootProvider';
import { StoreProvider } from './providers/StoreProvider';
import { SystemAppearanceProvider } from './providers/SystemAppearanceProvider';

/** One link of the chain: a provider or guard with what it needs besides its content. */
const link =
  <Props extends object>(Provider: ComponentType<Props & { children: ReactElement }>, props = {} as Props) =>
  (inside: ReactElement) => <Provider {...props}>{inside}</Provider>;

/**
 * The provider chain, outermost first. Its order is behaviour: each link may use only what stands above it, and a
 * guard holds back everything below until its condition holds.
 */
export function App(launch: LaunchProperties) {
  return [
    link(SentryProvider),
    link(SafeAreaRootProvider),
    link(GlobalVariablesProvider, launch),
    link(DataDogProvider),
    link(OneSignalProvider),
    link(LaunchDarklyProvider),
    link(UXCamProvider),
    link(LocalizationProvider),
    link(QueryClientProvider),
    link(StoreProvider),
    link(AmpliProvider),
    link(SystemAppearanceProvider),
    link(ThemeFade),
    link(KeyboardProvider),
    link(AuthProtectedDeepLinkingProvider),
    link(AuthProvider),
    link(ApiClientProvider, { baseUrl: settings.RAW_API_URL }),
    link(NavigationProvider),
    link(GlobalLoadingOverlayProvider),
    link(AuthGuard),
    link(UserLoginGuard),
    link(WorkspaceApiClientProvider),
    link(InterceptorsGuard, { fallback: <GlobalLoadingOverlay /> }),
    link(WorkspaceUserGuard, { onUserChange: handleUserLogin }),
    link(GlobalAppContextProvider),
    link(AuthProtectedDeepLinkingGuard),
  ].reduceRight((inside, wrap) => wrap(inside), <AppInner />);
}
