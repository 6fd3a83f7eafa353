import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { addNewConversation } from '@/features/inbox/state/inbox';
import type { ReviewConfigEntry } from '@/model/review';
import { pressTwice } from '../../../../test/pressTwice';
import { renderRoutes } from '../../../../test/renderRoutes';
import { setReviewConfigForConversation } from '../actions/setReviewConfigForConversation';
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
  const { id, contactId, channelId } = record;
  const conversation = { id, contact: { id: contactId }, messageChannelConfiguration: { id: channelId } };
  store.dispatch(addNewConversation(conversation as never));

  let writing: Promise<void> | undefined;
  const onSelect = (chosen: ReviewConfigEntry, isOpen: () => boolean) => {
    writing = setReviewConfigForConversation({ ...chosen, requestTemplateId: template.id }, id, isOpen);
    return writing;
  };
  const answer = Promise.withResolvers<void>();
  control.fault({ request: 'POST /v1/template-nodes/*/evaluate', hold: answer.promise });
  await renderRoutes({ SelectReviewConfig: SelectReviewConfigScreen }).open('SelectReviewConfig', {
    variant: 'wait',
    onSelect,
  });
  fireEvent.click(await screen.findByText(config.internalName));
  fireEvent.click(screen.getByRole('button', { name: 'Select' }));
  await act(async () => goBack());
  answer.resolve();
  await act(async () => writing);
  expect(writing).toBeDefined();
  expect(selectDraftMessage(store.getState(), id)).toBe('');
});
