/*
 * Renders two pickers without a connection and expects each to offer a retry.
 */
import { onlineManager } from '@tanstack/react-query';
import { screen } from '@testing-library/react';
import '@/app/slices';
import SelectCorvalineAttachmentsScreen from '@/features/media/screens/SelectCorvalineAttachmentsScreen';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { LabelPicker } from './LabelPicker';

// Sets both the browser's flag and the query library's own online state to offline before each
// case, so neither source reports a connection.
beforeEach(() => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onlineManager.setOnline(false);
});

const Labels = () => <LabelPicker selectedIds={[]} onToggle={() => undefined} />;

test.each([
  ['labels', Labels],
  ['files', SelectCorvalineAttachmentsScreen],
])('without a connection the picker of %s says so instead of loading forever', async (_, Picker) => {
  const { open } = renderRoutes({ Picker });
  await open('Picker', {});
  await screen.findByText('Try again');
});
