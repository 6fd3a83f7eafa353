import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { type Trigger, TriggerContext } from '@/core/helpers/useTrigger';
import { isShare } from '@/core/session/shareMode';
import { onFirstUse } from '@/design/shared/onFirstUse';

const Connection = onFirstUse(async () => (await import('./connection/Connection')).Connection);

/** The first screen is drawn and has asked for its data by then. */
const START_AFTER = 300;

/**
 * Keeps the active workspace live. The connection and all that listens to it stand beside the content, in code that is
 * fetched later: nobody waits for them to see the inbox.
 */
export function PusherProvider({ children }: PropsWithChildren) {
  const [isDue, setIsDue] = useState(false);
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
    const timer = setTimeout(() => setIsDue(true), START_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return (
    <TriggerContext value={sender}>
      {children}
      {isDue && <Connection onTriggerChange={setTrigger} />}
    </TriggerContext>
  );
}
