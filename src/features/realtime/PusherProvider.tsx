import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { type Trigger, TriggerContext } from '@/core/helpers/useTrigger';
import { isShare } from '@/core/session/shareMode';
import { onFirstUse } from '@/design/shared/onFirstUse';

const Connection = onFirstUse(async () => (await import('./connection/Connection')).Connection);

/** In ms. Lets the first screen draw and send its requests before the live connection starts. */
const START_AFTER = 300;

/**
 * Opens the connection for live events of the active workspace. Its code loads later and renders beside the children,
 * so that the inbox need not wait for it.
 */
export function PusherProvider({ children }: PropsWithChildren) {
  const [isDue, setIsDue] = useState(false);
  const trigger = useRef<Trigger>(undefined);
  // These always stay the same, so that the screens do not render when the connection changes.
  const [sender] = useState(() => ({
    trigger: (eventName: string, payload: object) => trigger.current?.(eventName, payload),
  }));
  const [setTrigger] = useState(() => (next?: Trigger) => {
    trigger.current = next;
  });

  useEffect(() => {
    // The share extension is open only for a moment and shows no conversation.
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
