import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { getUnreadConversations, getUnreadIn } from '@/core/unread/selectors';
import type { TimelineEvent } from '@/model/teamChat';
import { countAssignees, countItem } from './applyUnread';

beginWithPlatform();

test('a conversation counts only while it is assigned to the user, if they see only their own', async () => {
  const [workspaceId] = platform.workspaceIds;
  const { workspace } = platform;
  // The demo user who sees only her own conversations.
  const lena = [...workspace.members.values()].find(({ firstName }) => firstName === 'Lena');
  await platform.signIn(lena?.email);
  await refreshUnread(workspaceId);
  const getIds = () => getUnreadConversations(store.getState()).map(({ id }) => id);
  const [id = '', ...others] = getIds();
  const record = workspace.conversations.get(id);
  if (!record || !lena) throw new Error('The demo data has changed');

  record.assignedUserIds = [];
  countAssignees({ conversationId: id, users: [] }, { workspaceId, userId: lena.globalId });
  await waitFor(() => expect(getIds()).toEqual(others));

  record.assignedUserIds = [lena.id];
  // The event need not contain the global id.
  countAssignees({ conversationId: id, users: [{ id: lena.id }] }, { workspaceId, userId: lena.globalId });
  await waitFor(() => expect(getIds()).toContain(id));
});

test('a chat that the user has read and answered on another device no longer counts', async () => {
  const [workspaceId] = platform.workspaceIds;
  await refreshUnread(workspaceId);
  const getIds = () => getUnreadIn(store.getState(), workspaceId).chats.ids;
  const [id = '', ...others] = getIds();
  for (const item of platform.workspace.chatItems.get(id) ?? []) item.unreadBy.clear();

  const item = { id: 'answer', type: 'MESSAGE', createdByUser: { id: 'me', globalId: 'me everywhere' } };
  countItem({ item, chat: { id, type: 'DIRECT' } } as TimelineEvent, { workspaceId, userId: 'me everywhere' });
  await waitFor(() => expect(getIds()).toEqual(others));
});
