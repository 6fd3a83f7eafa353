import { type PropsWithChildren, useEffect, useState } from 'react';
import { afterSplash } from '@/platform/afterSplash';
import { onFirstUse } from '../shared/onFirstUse';
import { isDesignPrepared, prepareDesign } from './prepareDesign';

const AlertHost = onFirstUse(async () => (await import('../alerts/AlertHost')).AlertHost);

/** Alerts wait in their queue until somebody can draw them. */
function LateAlertHost() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => afterSplash(() => setIsDue(true)), []);
  return isDue && <AlertHost />;
}

/** Holds the first draw back until its letters and its look are known: neither changes before the user's eyes. */
export function DesignProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(isDesignPrepared);

  useEffect(() => {
    prepareDesign().then(() => setIsReady(true));
  }, []);

  if (!isReady) return null;
  return (
    <>
      {children}
      <LateAlertHost />
    </>
  );
}
