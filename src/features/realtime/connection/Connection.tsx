import type Pusher from 'pusher-js';
import { useEffect, useState } from 'react';
import type { Trigger } from '@/core/helpers/useTrigger';
import { LiveClient } from '@/platform/LiveClient';
import { settings } from '@/platform/settings';
import { PusherContext } from './usePusher';
import { usePusherConfig } from './usePusherConfig';
import { useRealTime } from './useRealTime';

type Props = { onTriggerChange: (trigger?: Trigger) => void };

/** Creates the only client for live events. After `dropClient` it creates a new one. */
export function Connection({ onTriggerChange }: Props) {
  const { config } = usePusherConfig();
  const [client, setClient] = useState<Pusher>();
  const [drops, setDrops] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: creates a new client when the last one was dropped
  useEffect(() => {
    if (!config) return;
    const next = new LiveClient(settings.PUSHER_APP_KEY, config);
    setClient(next);
    return () => {
      // The client sends each message with a timer of its own. Those of the channels that are left now have to go first:
      // on a closed connection they would fail.
      setTimeout(() => next.disconnect(), 50);
    };
  }, [config, drops]);

  const dropClient = () => {
    setClient(undefined);
    setDrops((count) => count + 1);
  };
  return (
    <PusherContext value={{ client, dropClient }}>
      <Host onTriggerChange={onTriggerChange} />
    </PusherContext>
  );
}

function Host({ onTriggerChange }: Props) {
  const trigger = useRealTime();
  useEffect(() => {
    onTriggerChange(trigger);
    return () => onTriggerChange(undefined);
  }, [onTriggerChange, trigger]);
  return null;
}
