import { startPlatform } from '@/core/api/testing/startPlatform';
import { navigate, navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { setDraft } from '@/features/composer/state/composers';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getChatMessages, selectDraftMessage } from '@/features/timeline/state/selectors';
import { renderScreens } from '@/features/timeline/testing/renderScreens';
import type { SendMessageRequest } from '@/model/message';
import { alertQueue } from '@/platform/alert';
import { toTemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';
import { sendTemplate } from './sendTemplate';

let platform: Awaited<ReturnType<typeof startPlatform>>;
beforeAll(async () => {
  platform = await startPlatform();
  await store.dispatch(reset());
  await store.dispatch(getUserProfile());
  renderScreens();
});
afterAll(() => platform.stop());

test('a new conversation begins with a template: refused, nothing is lost; sent, its screen goes on', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const channel = [...(workspace?.channels.values() ?? [])].find(({ type }) => type === 'WHATS_APP');
  const contact = [...(workspace?.contacts.values() ?? [])].find(({ handles }) =>
    handles.some((h) => h.type === 'PHONE'),
  );
  const template = [...(workspace?.templates.values() ?? [])].find(({ header }) => header?.type === 'IMAGE');
  if (!channel || !contact || !template) throw new Error('The demo data lack what this test needs');
  const phone = contact.handles.find(({ type }) => type === 'PHONE');
  store.dispatch(
    addNewConversation({
      id: 'new',
      temporary: true,
      type: 'WHATS_APP',
      contact: { id: contact.id },
      messageChannelConfiguration: { id: channel.id },
    }),
  );
  navigate('Chat', { conversationId: 'new', isFromCreateConversation: true });
  const known = toTemplateForm(template);
  const media = { id: 'own', name: 'own.png', type: 'image/png', uri: 'data:image/png;base64,AAAA' };
  const form = {
    ...known,
    media,
    variables: Object.fromEntries(Object.keys(known.variables).map((key) => [key, 'x'])),
  };

  platform.control.fault({ request: 'POST /v1/files', status: 503 });
  const refused = sendTemplate('new', template, form);
  expect(getChatMessages(store.getState(), 'new')).toHaveLength(1);
  expect(await refused).toBe(false);
  expect(getChatMessages(store.getState(), 'new')).toHaveLength(0);
  expect(unsentTemplates.get(getUnsentKey('new', template.id))).toEqual(form);
  expect(alertQueue.getCurrent()).toBeTruthy();

  const sending = sendTemplate('new', template, form);
  store.dispatch(setDraft({ id: 'new', value: 'Typed meanwhile' }));
  expect(await sending).toBe(true);
  const { conversationId } = (navigationRef.getCurrentRoute()?.params ?? {}) as ChatRouteParams;
  expect(conversationId).not.toBe('new');
  expect(selectDraftMessage(store.getState(), conversationId)).toBe('Typed meanwhile');
  expect(getChatMessages(store.getState(), conversationId)).toHaveLength(1);
  expect(unsentTemplates.get(getUnsentKey('new', template.id))).toBeUndefined();
  const posted = platform.control
    .received({ request: 'POST /v4/messages' })
    .map(({ body }) => body as SendMessageRequest);
  expect(posted).toMatchObject([
    {
      receiver: { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId: channel.id, contactHandleId: phone?.id },
      payload: { templateId: template.id, headerFileId: expect.any(String) },
    },
  ]);
});
