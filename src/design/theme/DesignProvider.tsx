import { type ComponentType, type PropsWithChildren, useEffect, useState } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { afterSplash } from '@/platform/afterSplash';
import { isDesignPrepared, prepareDesign } from './prepareDesign';

/** Alerts wait in their queue until somebody can draw them. */
function LateAlertHost() {
  const [Host, setHost] = useState<ComponentType>();
  useEffect(
    () =>
      afterSplash(async () => {
        const { AlertHost } = await loadPatiently(() => import('../alerts/AlertHost'));
        setHost(() => AlertHost);
      }),
    [],
  );
  return Host && <Host />;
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
