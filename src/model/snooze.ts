/** An option for snoozing: for a certain duration, or until a time on a weekday. */
export type SnoozePreset =
  | {
      id: string;
      type: 'TIME_DURATION';
      value: number;
      unit: 'MINUTES' | 'HOURS' | 'DAYS' | 'WEEKS' | 'MONTHS' | 'YEARS';
    }
  | {
      id: string;
      type: 'DAY_OF_WEEK';
      weekday: 'MONDAY' | 'TUESDAY' | 'WEDNESDAY' | 'THURSDAY' | 'FRIDAY' | 'SATURDAY' | 'SUNDAY';
      /** "HH:mm" */
      time: string;
    };
