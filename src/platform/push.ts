import { dismissAllNotificationsAsync, setBadgeCountAsync, setNotificationHandler } from 'expo-notifications';
import { type NotificationClickEvent, type NotificationWillDisplayEvent, OneSignal } from 'react-native-onesignal';

export interface PushNotification {
  additionalData?: Record<string, string | undefined>;
}

/** Answers whether the notification is shown while the app is in front. */
export type ForegroundHandler = (notification: PushNotification) => boolean;
export type OpenedHandler = (notification: PushNotification) => void;

// This package only counts and clears. Left to itself it would show each notification, whatever the handler below says.
setNotificationHandler(null);

let hasAppId = false;
/** Nothing is shown while nobody is signed in. */
let foregroundHandler: ForegroundHandler = () => false;
let openedHandler: OpenedHandler | undefined;
/** A tap that started the app comes before anybody listens. */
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

/** The push service. Silent until it has an app id. */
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

  /** Does not send the user to the system settings after an earlier refusal. */
  async promptForPushNotificationsWithUserResponse(): Promise<boolean> {
    return hasAppId && (await OneSignal.Notifications.requestPermission(false));
  },

  /** Binds this phone to the user. Answers whether the push service now knows the id. */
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

  /** Whether this phone gets no notifications though it may. Nothing while the service is silent. */
  async isMuted(): Promise<boolean | undefined> {
    return hasAppId ? !(await OneSignal.User.pushSubscription.getOptedInAsync()) : undefined;
  },

  setMuted(isMuted: boolean): void {
    if (!hasAppId) return;
    if (isMuted) OneSignal.User.pushSubscription.optOut();
    else OneSignal.User.pushSubscription.optIn();
  },

  /** Replaces the handler before it. */
  setForegroundHandler(handler: ForegroundHandler): void {
    foregroundHandler = handler;
  },

  /** Replaces the handler before it. */
  setOpenedHandler(handler: OpenedHandler): void {
    openedHandler = handler;
    const early = openedEarly;
    openedEarly = undefined;
    if (early) handler(early);
  },

  async setBadgeCount(count: number): Promise<void> {
    await setBadgeCountAsync(count);
  },

  /** Takes this app's notifications off the phone's list. */
  async removeShownNotifications(): Promise<void> {
    await dismissAllNotificationsAsync();
  },
};
