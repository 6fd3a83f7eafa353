/*
 * Shows a modal dialog with the browser's own input for a date, a time or both. The input's text
 * is the only state: each render parses it into a date, which enables the confirm button and goes
 * through `clampDate` to `onConfirm` on submit. The dialog opens in an effect after mounting and
 * stays until the parent unmounts it, since cancelling only calls `onCancel`.
 */
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { clampDate } from './clampDate';
import type { DateTimePickerProps } from './dateTimePicker.types';
import { returnFocus } from './returnFocus';

/**
 * Each format must be the one that its input type accepts as a value, or the browser shows the
 * input empty.
 */
const INPUTS = {
  date: { type: 'date', format: 'YYYY-MM-DD' },
  time: { type: 'time', format: 'HH:mm' },
  datetime: { type: 'datetime-local', format: 'YYYY-MM-DDTHH:mm' },
} as const;

const STYLE = `
.date-time-picker { border: 0; border-radius: 16px; padding: 20px; width: 300px; box-sizing: border-box;
  background: #fff; color: #12141a; font: 16px Figtree, system-ui, sans-serif; box-shadow: 0 16px 48px #0005 }
.date-time-picker[data-theme=dark] { background: #1c1f26; color: #fff; color-scheme: dark }
.date-time-picker::backdrop { background: #0006 }
.date-time-picker input { width: 100%; box-sizing: border-box; min-height: 44px; padding: 8px 12px; font: inherit;
  color: inherit; background: transparent; border: 1px solid #8886; border-radius: 8px }
.date-time-picker footer { display: flex; justify-content: flex-end; gap: 8px; margin-top: 16px }
.date-time-picker button { font: inherit; padding: 10px 14px; border: 0; border-radius: 8px; background: none;
  color: inherit; cursor: pointer }
.date-time-picker button[type=submit] { background: #00a2ef; color: #fff; font-weight: 600 }
.date-time-picker button:disabled { opacity: 0.5; cursor: default }
`;

/** Reads the input's text. If it holds only a date or only a time, the other half is taken from `value`. */
function readInput(text: string, mode: DateTimePickerProps['mode'], value: Date): Date | undefined {
  // With the value 5 May 2024 14:30, the text "2024-05-08" becomes "2024-05-08T14:30" in the mode
  // "date", and "09:15" becomes "2024-05-05T09:15" in the mode "time".
  const whole = {
    date: `${text}T${dayjs(value).format('HH:mm')}`,
    time: `${dayjs(value).format('YYYY-MM-DD')}T${text}`,
  };
  const date = dayjs(mode === 'datetime' ? text : whole[mode]);
  // Check the text too: in the mode "time" an empty one leaves "2024-05-05T", which can still
  // parse as a valid date.
  return text && date.isValid() ? date.toDate() : undefined;
}

export function DateTimePicker(props: DateTimePickerProps) {
  const { mode, value, minimumDate, maximumDate, theme, label, confirmText, cancelText, onConfirm, onCancel } = props;
  const dialog = useRef<HTMLDialogElement>(null);
  const { type, format } = INPUTS[mode];
  const [text, setText] = useState(dayjs(value).format(format));
  // The limits are full dates. Cut down to "HH:mm" they would lose their day and could forbid
  // times that are allowed on other days.
  const toBound = (date?: Date) => (date && mode !== 'time' ? dayjs(date).format(format) : undefined);

  useEffect(() => {
    // A modal dialog covers everything else and keeps the focus inside.
    dialog.current?.showModal();
    return returnFocus;
  }, []);

  /** Missing while the input is empty or incomplete. */
  const date = readInput(text, mode, value);

  return (
    <dialog
      ref={dialog}
      className="date-time-picker"
      aria-label={label}
      data-theme={theme}
      // Escape closes only this dialog, not also the sheet below it.
      onKeyDown={(event) => event.key === 'Escape' && event.stopPropagation()}
      onCancel={(event) => {
        // Otherwise the browser closes the dialog by itself, even if the parent keeps it mounted.
        event.preventDefault();
        onCancel();
      }}
    >
      <style>{STYLE}</style>
      <form
        noValidate
        onSubmit={(event) => {
          // A real submit would load the page anew.
          event.preventDefault();
          if (date) onConfirm(clampDate(date, props));
        }}
      >
        <input
          type={type}
          aria-label={label}
          value={text}
          min={toBound(minimumDate)}
          max={toBound(maximumDate)}
          onChange={(event) => setText(event.target.value)}
        />
        <footer>
          <button type="button" onClick={onCancel}>
            {cancelText}
          </button>
          <button type="submit" disabled={!date}>
            {confirmText}
          </button>
        </footer>
      </form>
    </dialog>
  );
}
