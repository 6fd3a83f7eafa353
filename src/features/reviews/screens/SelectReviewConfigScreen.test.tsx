import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import { goBack } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getVerticalQuickActionsForController } from '@/features/composer/actions/getVerticalQuickActionsForController';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { addNewConversation } from '@/features/inbox/state/inbox';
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

test('whoever closes the list while the request for a review is being written gets no such text', async () => {
  const { workspace, control } = platform;
  const [record] = workspace.conversations.values();
  const [config] = workspace.reviewConfigs.values();
  const template = [...workspace.templates.values()].find(({ type }) => type !== 'GROUP');
  if (!record || !config || !template) throw new Error('The demo data lacks a record');
  workspace.reviewConfigs.set(config.id, { ...config, requestTemplateId: template.id });
  const { id, contactId, channelId } = record;
  const conversation = { id, contact: { id: contactId }, messageChannelConfiguration: { id: channelId } };
  store.dispatch(addNewConversation(conversation as never));

  const { open } = renderRoutes({ Menu: () => null, SelectReviewConfig: SelectReviewConfigScreen });
  await open('Menu');
  const rows = getVerticalQuickActionsForController(
    id,
    () => {},
    () => {},
  );
  await act(async () => rows.find(({ title }) => title === 'Reviews')?.onPress?.(async () => {}));
  fireEvent.click(await screen.findByText(config.internalName));
  const request = 'POST /v1/template-nodes/*/evaluate';
  control.fault({ request, delay: 300 });
  fireEvent.click(screen.getByRole('button', { name: 'Select' }));
  await act(async () => goBack());
  await waitFor(() => expect(control.received(request)).toMatchObject([{ status: 200 }]));
  await sleep(50);
  expect(selectDraftMessage(store.getState(), id)).toBe('');
});
