import { render, waitFor } from '@testing-library/react-native';
import { DateTimePicker } from '@/platform/dateTimePicker';
import { onAndroid } from './systemTests';
import { getEnforcing } from './turboModules';

type Dialog = Record<'open' | 'dismiss', jest.Mock>;

onAndroid('the dialog for the time closes with its screen, also after one for the date', async () => {
  const [date, time] = ['RNCDatePicker', 'RNCTimePicker'].map((name) => getEnforcing(name) as Dialog);
  date?.open.mockResolvedValue({ action: 'dateSetAction', timestamp: Date.now(), utcOffset: 0 });
  time?.open.mockReturnValue(new Promise(() => {}));
  const texts = { confirmText: 'Save', cancelText: 'Cancel' };
  const screen = render(
    <DateTimePicker
      {...texts}
      mode="datetime"
      theme="light"
      value={new Date()}
      onConfirm={jest.fn()}
      onCancel={jest.fn()}
    />,
  );
  await waitFor(() => expect(time?.open).toHaveBeenCalledTimes(1));
  screen.unmount();
  expect(time?.dismiss).toHaveBeenCalledTimes(1);
});
