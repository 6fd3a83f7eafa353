import { useEffect, useState } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import { useLocale } from '@/i18n/useLocale';
import { getDefaultSnoozeOptions } from '../logic/snoozeOptions';

const TICK = 500;

/** The app's own options. Their times are updated as time passes. */
export function useSnoozeOptions() {
  const locale = useLocale();
  const [options, setOptions] = useState(getDefaultSnoozeOptions);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the texts change with the language
  useEffect(() => {
    const update = () =>
      setOptions((current) => {
        const next = getDefaultSnoozeOptions();
        return isEqual(current, next) ? current : next;
      });
    update();
    const timer = setInterval(update, TICK);
    return () => clearInterval(timer);
  }, [locale]);
  return options;
}
