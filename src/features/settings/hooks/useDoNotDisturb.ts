import { useEffect, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { push } from '@/platform/push';

/** Whether notifications are off on this phone. `undefined` until that is known. */
export function useDoNotDisturb() {
  const [isPushDisabled, setIsDisabled] = useState<boolean>();
  useEffect(() => {
    push.isMuted().then(setIsDisabled, (error) => Logger.warn('Settings', 'The push service does not answer', error));
  }, []);
  const setIsPushDisabled = (isDisabled: boolean) => {
    setIsDisabled(isDisabled);
    push.setMuted(isDisabled);
  };
  return { isPushDisabled, setIsPushDisabled };
}
