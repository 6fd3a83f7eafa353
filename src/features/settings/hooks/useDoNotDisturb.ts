import { useCallback, useEffect, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { push } from '@/platform/push';

/** Whether notifications are off on this phone. `undefined` until that is known. */
export function useDoNotDisturb() {
  const [isPushDisabled, setIsDisabled] = useState<boolean>();
  const update = useCallback(() => {
    push.isMuted().then(setIsDisabled, (error) => Logger.warn('Settings', 'The push service does not answer', error));
  }, []);
  useEffect(() => {
    update();
    return push.onMutedChange(update);
  }, [update]);
  const setIsPushDisabled = (isDisabled: boolean) => {
    push.setMuted(isDisabled);
    // Do not show the choice itself: notifications stay off if the system does not permit them.
    update();
  };
  return { isPushDisabled, setIsPushDisabled };
}
