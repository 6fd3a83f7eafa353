import { dismissAllNotificationsAsync, setBadgeCountAsync, setNotificationHandler } from 'expo-notifications';
import { type NotificationClickEvent, type NotificationWillDisplayEvent, OneSignal } from 'react-native-onesignal';

export interface PushNotification {
  additionalData?: Record<string, string | undefined>;
}

/** Returns whether to show the notification while the app is open. */
export type ForegroundHandler = (notification: PushNotification) => boolean;
export type OpenedHandler = (notification: PushNotification) => void;

// This package only sets the badge and removes notifications. Without this line it would also show every notification,
// whatever `foregroundHandler` returns.
setNotificationHandler(null);

let hasAppId = false;
/** By default nothing is shown, since nobody is signed in. */
let foregroundHandler: ForegroundHandler = () => false;
let openedHandler: OpenedHandler | undefined;
/** A pressed notification that started the app. It arrives before `setOpenedHandler` is called. */
let openedEarly: PushNotification | undefined;

const toNotification = (notification: { additionalData?: object }): PushNotification => ({
  additionalData: notification.additionalData as PushNotification['additionalData'],
});

function onForeground(event: NotificationWillDisplayEvent): void {
  if (!foregroundHandler(toNotification(event.getNotification()))) event.preventDefault();
}

function onOpened(event: NotificationClickEvent): void {
  const notification = toNotification(event.notification);
  if (openedHandler) openedHandler(notification);
  else openedEarly = notification;
}

/** The push service. Does nothing until it has an app id. */
export const push = {
  setAppId(appId: string): void {
    if (!appId || hasAppId) return;
    hasAppId = true;
    OneSignal.initialize(appId);
    OneSignal.Notifications.addEventListener('foregroundWillDisplay', onForeground);
    OneSignal.Notifications.addEventListener('click', onOpened);
  },

  async getDeviceState(): Promise<{ hasNotificationPermission: boolean }> {
    return { hasNotificationPermission: hasAppId && (await OneSignal.Notifications.getPermissionAsync()) };
  },

  /** Asks for permission. Does not open the system's settings if the user refused before. */
  async promptForPushNotificationsWithUserResponse(): Promise<boolean> {
    return hasAppId && (await OneSignal.Notifications.requestPermission(false));
  },

  /**
   * Connects this phone with the user. Resolves to true if the push service's package has taken the id, which it sends to
   * the service by itself. This version of the package takes no token.
   */
  async setExternalUserId(id: string, _token?: string): Promise<boolean> {
    if (!hasAppId || !id) return false;
    OneSignal.login(id);
    return (await OneSignal.User.getExternalId()) === id;
  },

  removeExternalUserId(): void {
    if (hasAppId) OneSignal.logout();
  },

  setLanguage(language: string): void {
    if (hasAppId) OneSignal.User.setLanguage(language);
  },

  /** Whether this phone gets no notifications: switched off here, or not permitted. Undefined without an app id. */
  async isMuted(): Promise<boolean | undefined> {
    return hasAppId ? !(await OneSignal.User.pushSubscription.getOptedInAsync()) : undefined;
  },

  setMuted(isMuted: boolean): void {
    if (!hasAppId) return;
    if (isMuted) OneSignal.User.pushSubscription.optOut();
    else OneSignal.User.pushSubscription.optIn();
  },

  /** Calls the listener when `isMuted` may have changed, for any reason. Returns a function that removes it. */
  onMutedChange(listener: () => void): () => void {
    if (!hasAppId) return () => {};
    OneSignal.User.pushSubscription.addEventListener('change', listener);
    return () => OneSignal.User.pushSubscription.removeEventListener('change', listener);
  },

  /** Replaces the previous handler. */
  setForegroundHandler(handler: ForegroundHandler): void {
    foregroundHandler = handler;
  },

  /** Replaces the previous handler. */
  setOpenedHandler(handler: OpenedHandler): void {
    openedHandler = handler;
    const early = openedEarly;
    openedEarly = undefined;
    if (early) handler(early);
  },

  async setBadgeCount(count: number): Promise<void> {
    await setBadgeCountAsync(count);
  },

  /** Removes this app's notifications from the phone's notification list. */
  async removeShownNotifications(): Promise<void> {
    // On Android the push service's package brings back, at the next start, notifications that it has not removed itself.
    if (hasAppId) OneSignal.Notifications.clearAll();
    await dismissAllNotificationsAsync();
  },
};
