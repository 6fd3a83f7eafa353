/** The picker is open as long as the component is mounted. */
export interface DateTimePickerProps {
  mode: 'date' | 'time' | 'datetime';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  theme: 'dark' | 'light';
  /** For screen readers in the browser. Phones' own pickers name themselves. */
  label?: string;
  confirmText: string;
  cancelText: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
