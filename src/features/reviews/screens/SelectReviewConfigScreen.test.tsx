import { fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { pressTwice } from '../../../../test/pressTwice';
import { renderRoutes } from '../../../../test/renderRoutes';
import { selectReviewConfig } from '../state/selectors';
import SelectReviewConfigScreen from './SelectReviewConfigScreen';

beginAnew();

test('a double press on the button inserts the link of the chosen review page once', async () => {
  const onSelect = jest.fn(async () => {});
  const { open, routes } = renderRoutes({ SelectReviewConfig: SelectReviewConfigScreen });
  await open('SelectReviewConfig', { variant: 'wait', onSelect });
  await waitFor(() => expect(selectReviewConfig(store.getState()).length).toBeGreaterThan(1));
  const [config] = selectReviewConfig(store.getState());
  fireEvent.click(await screen.findByText(config?.internalName || config?.name || ''));
  const button = screen.getByRole('button', { name: 'Select' });
  await pressTwice(button);
  await waitFor(() => expect(routes()).toEqual(['Main']));
  expect(onSelect).toHaveBeenCalledTimes(1);
});
