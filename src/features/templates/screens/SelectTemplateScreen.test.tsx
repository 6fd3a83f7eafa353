import { fireEvent, screen } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getTranslator } from '@/i18n/getTranslator';
import { renderRoutes } from '../../../../test/renderRoutes';
import type { SelectTemplateVariant } from '../logic/templateTree';
import SelectTemplate from './SelectTemplateScreen';

beginWithPlatform();

test.each<[SelectTemplateVariant, boolean]>([
  ['default', false],
  ['whats_app', true],
  ['whats_app_closed', false],
])('the list "%s" has a folder with all WhatsApp templates: %s', async (variant, hasFolder) => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const [conversation] = workspace?.conversations.values() ?? [];
  const { id = '', channelId = '' } = conversation ?? {};
  store.dispatch(addNewConversation({ id, messageChannelConfiguration: { id: channelId } } as never));
  await renderRoutes({ SelectTemplate }).open('SelectTemplate', { conversationId: id, variant });
  await screen.findByRole('button', { name: 'Begrüßung' });
  const name = getTranslator().conversation.selectTemplate.whatsApp();
  expect(screen.queryByRole('button', { name }) !== null).toBe(hasFolder);
});

test('until the channel is known no other templates show, and its failed load can be repeated', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const [, id = ''] = workspace?.conversations.keys() ?? [];
  platform.control.fault({ request: 'GET /v2/conversations/*', status: 500 });
  await renderRoutes({ SelectTemplate }).open('SelectTemplate', { conversationId: id });
  fireEvent.click(await screen.findByRole('button', { name: getTranslator().common.retry() }));
  await screen.findByRole('button', { name: 'Begrüßung' });
});
