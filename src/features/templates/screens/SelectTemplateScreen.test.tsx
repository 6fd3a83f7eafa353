/*
 * Renders the selection screen against a simulated platform and checks what the list shows for
 * each variant, while the channel is unknown, after a return from another screen and after a
 * refresh. The first test puts the conversation with its channel into the store beforehand; the
 * others open the screen with an id only, so it has to load the channel before templates appear.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { renderRoutes } from '../../../../test/renderRoutes';
import type { SelectTemplateVariant } from '../logic/templateTree';
import { getTemplates } from '../state/actions';
import SelectTemplate from './SelectTemplateScreen';

beginWithPlatform();

test.each<[SelectTemplateVariant, boolean]>([
  ['default', false],
  ['whats_app', true],
  ['whats_app_closed', false],
])('the list "%s" has a folder with all WhatsApp templates: %s', async (variant, hasFolder) => {
  const { workspace } = platform;
  const [conversation] = workspace.conversations.values();
  const { id = '', channelId = '' } = conversation ?? {};
  // With the channel in the store, the screen need not load the conversation's details. The cast
  // allows an object with just the fields used here.
  store.dispatch(addNewConversation({ id, messageChannelConfiguration: { id: channelId } } as never));
  await renderRoutes({ SelectTemplate }).open('SelectTemplate', { conversationId: id, variant });
  // "Begrüßung" is a folder, and folders stay in every variant, so it shows that the list has
  // loaded before the check below looks for something absent.
  await screen.findByRole('button', { name: 'Begrüßung' });
  expect(screen.queryByRole('button', { name: 'WhatsApp templates' }) !== null).toBe(hasFolder);
});

test('until the channel is known no other templates show, and its failed load can be repeated', async () => {
  const { workspace } = platform;
  const [, id = ''] = workspace.conversations.keys();
  // The request for the conversation's details fails, so the error shown and its button concern
  // the channel and not the templates.
  platform.control.fault({ request: 'GET /v2/conversations/*', status: 500 });
  await renderRoutes({ SelectTemplate }).open('SelectTemplate', { conversationId: id });
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByRole('button', { name: 'Begrüßung' });
});

test('back from another screen the list stays as it was, unless that screen loaded the templates of another channel', async () => {
  const { workspace } = platform;
  const [, , , id = ''] = workspace.conversations.keys();
  const { open } = renderRoutes({ SelectTemplate, Above: () => null });
  await open('SelectTemplate', { conversationId: id });
  const row = await screen.findByRole('button', { name: 'Begrüßung' });
  await open('Above');
  await act(async () => goBack());
  // toBe compares the element itself: the row must be the same one as before, not an equal one
  // rendered again after a reload.
  expect(screen.getByRole('button', { name: 'Begrüßung' })).toBe(row);

  await open('Above');
  // Stands in for a screen that loads another channel's templates: both actions carry the same
  // request id and argument, as a real load would, and the result replaces the list in the store.
  const other = { channelId: 'other' };
  const templates = [{ id: 'other', title: 'Other', type: 'TEXT' }] as never;
  act(() => {
    store.dispatch(getTemplates.pending('1', other));
    store.dispatch(getTemplates.fulfilled(templates, '1', other));
  });
  // On return the screen has to notice that the stored templates belong to another channel and
  // load its own again.
  await act(async () => goBack());
  await screen.findByRole('button', { name: 'Begrüßung' });
  expect(screen.queryByRole('button', { name: 'Other' })).toBe(null);
});

test('a refresh shows that a folder was renamed meanwhile', async () => {
  const { workspace } = platform;
  const [, , id = ''] = workspace.conversations.keys();
  await renderRoutes({ SelectTemplate }).open('SelectTemplate', { conversationId: id });
  await screen.findByRole('button', { name: 'Begrüßung' });
  // The change is made on the platform's own node, so the app still has the old title until it
  // requests the templates again.
  for (const node of workspace.templates.values()) if (node.title === 'Begrüßung') node.title = 'Willkommen';
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  await screen.findByRole('button', { name: 'Willkommen' });
});
