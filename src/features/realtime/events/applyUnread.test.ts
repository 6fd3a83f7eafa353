import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { getUnreadConversations } from '@/core/unread/selectors';
import { countAssignees } from './applyUnread';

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
