import { type ComponentType, type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { type Trigger, TriggerContext } from '@/core/helpers/useTrigger';
import { isShare } from '@/core/session/shareMode';

type ConnectionProps = { onTriggerChange: (trigger?: Trigger) => void };

/** The first screen is drawn and has asked for its data by then. */
const START_AFTER = 300;

/**
 * Keeps the active workspace live. The connection and all that listens to it stand beside the content, in code that is
 * fetched later: nobody waits for them to see the inbox.
 */
export function PusherProvider({ children }: PropsWithChildren) {
  const [Connection, setConnection] = useState<ComponentType<ConnectionProps>>();
  const current = useRef<Trigger>(undefined);
  const [sender] = useState(() => ({
    trigger: (eventName: string, payload: object) => current.current?.(eventName, payload),
  }));
  const [setTrigger] = useState(() => (trigger?: Trigger) => {
    current.current = trigger;
  });

  useEffect(() => {
    // The share target is open for a moment and shows no conversation.
    if (isShare) return;
    let isMounted = true;
    const timer = setTimeout(async () => {
      const loaded = await loadPatiently(() => import('./connection/Connection'));
      if (isMounted) setConnection(() => loaded.Connection);
    }, START_AFTER);
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, []);

  return (
    <TriggerContext value={sender}>
      {children}
      {Connection && <Connection onTriggerChange={setTrigger} />}
    </TriggerContext>
  );
}
