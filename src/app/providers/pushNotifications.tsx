import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { onFirstUse } from '@/design/shared/onFirstUse';
import type { NotificationHandlersProps } from '@/features/realtime/push/NotificationHandlers';
import { push } from '@/platform/push';
import { useAuthProtectedDeepLinkingContext } from '../links/DeepLinkContext';

const PushRegistration = onFirstUse(
  async () => (await import('@/features/realtime/push/PushRegistration')).PushRegistration,
);
const NotificationHandlers = onFirstUse(
  async () => (await import('@/features/realtime/push/NotificationHandlers')).NotificationHandlers,
);

/**
 * Milliseconds after which the first screen has usually been drawn and has requested its data. Nothing tells that moment:
 * after a sign-in there is no splash screen to wait for, and the app also rests while it waits for that screen's code.
 */
const START_AFTER = 300;

function Later({ children }: { children: ReactNode }) {
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasStarted(true), START_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return hasStarted && children;
}

export const NotificationsSubscriptionProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <Later>
      <PushRegistration />
    </Later>
  </>
);

export function NotificationsProvider({
  children,
  ...props
}: PropsWithChildren<Omit<NotificationHandlersProps, 'onOpen'>>) {
  const { setLink, setCurrentLink } = useAuthProtectedDeepLinkingContext();
  // A link that still waits was pressed earlier. It must not cover what the notification opens.
  const dropLink = () => {
    setLink(null);
    setCurrentLink(null);
  };
  return (
    <>
      {children}
      <Later>
        <NotificationHandlers {...props} onOpen={dropLink} />
      </Later>
    </>
  );
}

const clearBadge = () => void push.setBadgeCount(0);

/** Clears the number on the app's icon, since the user has now opened the app. */
export function PushNotificationsProvider({ children }: PropsWithChildren) {
  useEffect(clearBadge, []);
  useAppState({ onApplicationWillEnterForeground: clearBadge });
  return children;
}
