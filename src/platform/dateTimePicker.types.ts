/** The picker is on screen as long as it is drawn. */
export interface DateTimePickerProps {
  mode: 'date' | 'time' | 'datetime';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  theme: 'dark' | 'light';
  /** What is picked, for screen readers. */
  label?: string;
  confirmText: string;
  cancelText: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
