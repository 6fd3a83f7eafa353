import { useEffect, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { withHaptic } from '@/core/helpers/withHaptic';
import { PreferenceToggle } from '@/design/shared/PreferenceToggle';
import { useLocalization } from '@/i18n/useLocalization';
import { push } from '@/platform/push';

/** Silences this phone. Not there until it is known whether it is silent. */
export function ToggleDoNotDisturb() {
  const { t } = useLocalization();
  const [isMuted, setIsMuted] = useState<boolean>();
  useEffect(() => {
    push.isMuted().then(setIsMuted, (error) => Logger.warn('Settings', 'The push service does not answer', error));
  }, []);
  if (isMuted === undefined) return null;
  const texts = t.notifications.doNotDisturbMode;
  return (
    <PreferenceToggle
      title={texts.title()}
      description={texts.description()}
      value={isMuted}
      onChange={withHaptic(() => {
        setIsMuted(!isMuted);
        push.setMuted(!isMuted);
      })}
    />
  );
}
