import { withHaptic } from '@/core/helpers/withHaptic';
import { PreferenceToggle } from '@/design/shared/PreferenceToggle';
import { useLocalization } from '@/i18n/useLocalization';
import type { useDoNotDisturb } from '../hooks/useDoNotDisturb';

/** The switch that turns off notifications on this phone. Hidden until the present state is known. */
export function ToggleDoNotDisturb({ isPushDisabled, setIsPushDisabled }: ReturnType<typeof useDoNotDisturb>) {
  const { t } = useLocalization();
  if (isPushDisabled === undefined) return null;
  const texts = t.notifications.doNotDisturbMode;
  return (
    <PreferenceToggle
      title={texts.title()}
      description={texts.description()}
      value={isPushDisabled}
      onChange={withHaptic(() => setIsPushDisabled(!isPushDisabled))}
    />
  );
}
