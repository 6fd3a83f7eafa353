import { type PropsWithChildren, useEffect, useState } from 'react';
import { afterSplash } from '@/platform/afterSplash';
import { onFirstUse } from '../shared/onFirstUse';
import { isDesignPrepared, prepareDesign } from './prepareDesign';

const AlertHost = onFirstUse(async () => (await import('../alerts/AlertHost')).AlertHost);

/** Loads the code for alerts later. Until then they wait in their queue. */
function LateAlertHost() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => afterSplash(() => setIsDue(true)), []);
  return isDue && <AlertHost />;
}

/** Draws nothing until fonts and theme are known, so that neither changes while the user is looking. */
export function DesignProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(isDesignPrepared);

  useEffect(() => {
    void prepareDesign().then(() => setIsReady(true));
  }, []);

  if (!isReady) return null;
  return (
    <>
      {children}
      <LateAlertHost />
    </>
  );
}
