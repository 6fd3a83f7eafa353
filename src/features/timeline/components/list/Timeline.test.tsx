/*
 * Opens the `Timeline` screen on the simulated platform and checks that the details of an unknown
 * conversation arrive while the request for its entries is held back.
 */
import '@/app/slices';
import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { Timeline } from './Timeline';

beginWithPlatform();

test('a conversation opened from a link loads its details without waiting for its entries', async () => {
  const [id = ''] = platform.workspace.conversations.keys();
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, hold: true });
  await renderRoutes({ Chat: Timeline }).open('Chat', { conversationId: id });
  // `Timeline` treats a conversation without a `type` as unknown, so a filled `type` shows that
  // the details have arrived.
  await waitFor(() => expect(getInboxConversationById(store.getState(), id)?.type).toBeTruthy());
});
