import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { sleep } from '@/core/helpers/sleep';
import { i18n } from './i18n';
import { LocalizationProvider } from './LocalizationProvider';
import { useLocalization } from './useLocalization';

jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['nl-NL', 'en-GB']);

const Trash = () => <Text>{useLocalization().t.inbox.drawer.trash()}</Text>;

test('starts in the best language of the device, renders all texts again after a change, and keeps that language', async () => {
  const { unmount } = render(
    <LocalizationProvider>
      <Trash />
    </LocalizationProvider>,
  );
  // No German texts appear before the English ones have loaded.
  expect(screen.queryByText(/./)).toBeNull();
  await screen.findByText('Trash');

  await act(() => i18n.changeLocale('de'));
  screen.getByText('Papierkorb');

  unmount();
  render(
    <LocalizationProvider>
      <Trash />
    </LocalizationProvider>,
  );
  // A switch back to the device's language would take a moment.
  await act(() => sleep(50));
  screen.getByText('Papierkorb');
});
