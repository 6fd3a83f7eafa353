import type { ForegroundHandler, OpenedHandler, push as onPhones, PushNotification } from './push';
import { record } from './recordedCalls';

let foregroundHandler: ForegroundHandler = () => false;
let openedHandler: OpenedHandler = () => {};
let hasNotificationPermission = false;
let isMuted = false;

/** Lets tests deliver a notification to the page: `arrive` while the app is open, `open` as if it was pressed. */
(globalThis as { corvalinePush?: object }).corvalinePush = {
  arrive: (notification: PushNotification) => foregroundHandler(notification),
  open: (notification: PushNotification) => openedHandler(notification),
};

export const push: typeof onPhones = {
  setAppId: (appId) => record('push', 'setAppId', appId),
  getDeviceState: async () => ({ hasNotificationPermission }),
  async promptForPushNotificationsWithUserResponse() {
    record('push', 'promptForPushNotificationsWithUserResponse');
    hasNotificationPermission = true;
    return true;
  },
  async setExternalUserId(id) {
    record('push', 'setExternalUserId', id);
    return true;
  },
  removeExternalUserId: () => record('push', 'removeExternalUserId'),
  setLanguage: (language) => record('push', 'setLanguage', language),
  isMuted: async () => isMuted,
  setMuted(next) {
    record('push', 'setMuted', next);
    isMuted = next;
  },
  // Here only `setMuted` changes it.
  onMutedChange: () => () => {},
  setForegroundHandler(handler) {
    foregroundHandler = handler;
  },
  setOpenedHandler(handler) {
    openedHandler = handler;
  },
  setBadgeCount: async (count) => record('push', 'setBadgeCount', count),
  removeShownNotifications: async () => record('push', 'removeShownNotifications'),
};
