import { useEffect, useState } from 'react';
import { useLocalization } from '@/i18n/useLocalization';

const MINUTE = 60_000;

const getMinutesLeft = (expirationTime: number) => Math.floor((expirationTime - Date.now()) / MINUTE);

type Options = {
  /** The end of the reply window, in milliseconds. */
  expirationTime?: number;
  isClosed?: boolean;
};

/** The time left to answer the customer, as text. After the end it stays at 0 minutes. */
export function useExpirationTimeUpdater({ expirationTime, isClosed = false }: Options) {
  const { t } = useLocalization();
  const [minutesLeft, setMinutesLeft] = useState(() =>
    expirationTime && expirationTime > Date.now() ? getMinutesLeft(expirationTime) : undefined,
  );

  useEffect(() => {
    if (!expirationTime || expirationTime < Date.now()) return;
    const update = () => {
      // The phone may have slept until after the end.
      setMinutesLeft(Math.max(getMinutesLeft(expirationTime), 0));
      if (expirationTime < Date.now()) clearInterval(timer);
    };
    const timer = setInterval(update, 1000);
    update();
    return () => clearInterval(timer);
  }, [expirationTime]);

  function getCountdownText() {
    if (isClosed) return t.conversation.closedConversation();
    if (!expirationTime || minutesLeft === undefined) return '';
    const days = Math.floor(minutesLeft / 60 / 24);
    if (days > 0) return t.conversation.daysLeft(days);
    return minutesLeft > 59
      ? t.conversation.hoursLeft(Math.floor(minutesLeft / 60))
      : t.conversation.minutesLeft(minutesLeft);
  }
  return { countdownText: getCountdownText() };
}
