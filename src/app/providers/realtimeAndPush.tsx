import type { PropsWithChildren } from 'react';

/** These hold the places of notifications in the chain until `features/realtime` fills them. */
const PassThrough = ({ children }: PropsWithChildren) => children;

export const NotificationsSubscriptionProvider = PassThrough;
export const NotificationsProvider = PassThrough;
export const PushNotificationsProvider = PassThrough;
