import type { ComponentType, ReactElement } from 'react';
import { InterceptorsGuard } from '@/core/api/InterceptorsGuard';
import { ApiClientProvider } from '@/core/api/query/ApiClientProvider';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { WorkspaceApiClientProvider } from '@/core/api/query/WorkspaceApiClientProvider';
import { AuthProvider } from '@/core/session/AuthProvider';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import { GlobalLoadingOverlay, GlobalLoadingOverlayProvider } from '@/design/loading/GlobalLoadingOverlay';
import { DesignProvider } from '@/design/theme/DesignProvider';
import { PusherProvider } from '@/features/realtime/PusherProvider';
import { LocalizationProvider } from '@/i18n/LocalizationProvider';
import { KeyboardProvider } from '@/platform/KeyboardAvoidance';
import { missingSettings, settings } from '@/platform/settings';
import { ThemeFade } from '@/platform/themeSwitch';
import { AppInner } from './AppInner';
import { AppUpdateGuard } from './guards/AppUpdateGuard';
import { AuthGuard } from './guards/AuthGuard';
import { ShareExtensionSharedGroupPreferencesGuard } from './guards/ShareExtensionSharedGroupPreferencesGuard';
import { UserLoginGuard } from './guards/UserLoginGuard';
import { WorkspaceUserGuard } from './guards/WorkspaceUserGuard';
import { handleUserLogin } from './handleUserLogin';
import { AuthProtectedDeepLinkingGuard } from './links/AuthProtectedDeepLinkingGuard';
import { AuthProtectedDeepLinkingProvider } from './links/DeepLinkContext';
import { NavigationProvider } from './links/NavigationProvider';
import { MissingSettings } from './MissingSettings';
import { GlobalVariablesProvider, type LaunchProperties } from './providers/GlobalVariablesProvider';
import { LanguageSynchronizationProvider } from './providers/LanguageSynchronizationProvider';
import {
  AmpliProvider,
  DataDogProvider,
  LaunchDarklyProvider,
  OneSignalProvider,
  SentryProvider,
  UXCamProvider,
} from './providers/observability';
import { NotificationsSubscriptionProvider, PushNotificationsProvider } from './providers/pushNotifications';
import { SafeAreaRootProvider } from './providers/SafeAreaRootProvider';
import { StoreProvider } from './providers/StoreProvider';
import { SystemAppearanceProvider } from './providers/SystemAppearanceProvider';
import { GiphyProvider, ScreensConfigProvider } from './providers/services';
import { UnreadLoads } from './providers/UnreadLoads';

/** Prepares one provider or guard of the list below. Its children are added when the list is combined. */
const link =
  <Props extends object>(Provider: ComponentType<Props & { children: ReactElement }>, props = {} as Props) =>
  (inside: ReactElement) => <Provider {...props}>{inside}</Provider>;

/**
 * All providers and guards around the app, outermost first. The order matters: each of them may only use those above
 * it, and some draw nothing below them until they are ready or their condition is met.
 */
export function App(launch: LaunchProperties) {
  const missing = missingSettings();
  if (missing.length) return link(DesignProvider)(<MissingSettings names={missing} />);

  return [
    link(SentryProvider),
    link(SafeAreaRootProvider),
    link(GlobalVariablesProvider, launch),
    link(DataDogProvider),
    link(OneSignalProvider),
    link(LaunchDarklyProvider),
    link(UXCamProvider),
    link(DesignProvider),
    link(LocalizationProvider),
    link(QueryClientProvider),
    link(ScreensConfigProvider),
    link(StoreProvider),
    link(AmpliProvider),
    link(GiphyProvider),
    link(SystemAppearanceProvider),
    link(ThemeFade),
    link(KeyboardProvider),
    link(AuthProtectedDeepLinkingProvider),
    link(AuthProvider),
    link(ApiClientProvider, { baseUrl: settings.RAW_API_URL }),
    link(AppUpdateGuard),
    link(NavigationProvider),
    link(GlobalLoadingOverlayProvider),
    link(ShareExtensionSharedGroupPreferencesGuard),
    link(AuthGuard),
    link(NotificationsSubscriptionProvider),
    link(UnreadLoads),
    link(UserLoginGuard),
    link(WorkspaceApiClientProvider),
    link(InterceptorsGuard, { fallback: <GlobalLoadingOverlay /> }),
    link(WorkspaceUserGuard, { onUserChange: handleUserLogin }),
    link(GlobalAppContextProvider),
    link(PusherProvider),
    link(AuthProtectedDeepLinkingGuard),
    link(LanguageSynchronizationProvider),
    link(PushNotificationsProvider),
  ].reduceRight((inside, wrap) => wrap(inside), <AppInner />);
}
