/*
 * Keeps the default snooze options in state and computes them again on each signal of
 * `onTimePassing`.
 */
import { useEffect, useState } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import { onTimePassing } from '@/core/helpers/onTimePassing';
import { getDefaultSnoozeOptions } from '../logic/snoozeOptions';

/** The app's own options. Their times are updated as time passes. */
export function useSnoozeOptions() {
  const [options, setOptions] = useState(getDefaultSnoozeOptions);
  useEffect(() => {
    const update = () => {
      const next = getDefaultSnoozeOptions();
      // Returning the same object makes React keep the state, so signals that change no option
      // cause no update.
      setOptions((current) => (isEqual(current, next) ? current : next));
    };
    return onTimePassing(update);
  }, []);
  return options;
}
