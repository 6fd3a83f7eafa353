import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { WorkspaceApiClientContext } from '@/core/api/query/ApiClientContext';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import '@/features/inbox/state/inbox';
import '@/features/timeline/state/chat';
import { featureFlags } from '@/platform/featureFlags';
import { renderRoutes } from '../../../../test/renderRoutes';
import { sendUnsentMessage } from '../actions/sendUnsentMessage';
import { write } from '../state/composers';
import { selectDraftMessage } from '../state/selectors';
import { useDraftSaving } from './useDraftSaving';
import { useServerDrafts } from './useServerDrafts';

beginAnew();

const SAVE = 'PUT /v1/drafts';
let id: string;

/** Saves nothing before the platform's draft has loaded. */
function Composer() {
  const drafts = useServerDrafts(id);
  useDraftSaving({ conversationId: id, canWrite: true, ...drafts });
  return <Text>{drafts.latestMessage === undefined ? 'loading' : 'loaded'}</Text>;
}
function Chat() {
  const [workspaceId] = platform.workspaceIds;
  return (
    <QueryClientProvider>
      <WorkspaceApiClientContext value={getWorkspaceScopedApiClient(createApiClient(platform.origin), workspaceId)}>
        <Composer />
      </WorkspaceApiClientContext>
    </QueryClientProvider>
  );
}

async function begin() {
  jest.spyOn(featureFlags, 'isOn').mockImplementation((flag) => flag === LAUNCH_DARKLY_FLAG_KEYS.DraftController);
  await store.dispatch(getUserProfile());
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const conversations = [...(workspace?.conversations.values() ?? [])];
  const isUsable = ({ type, status, closedForAnswers }: (typeof conversations)[number]) =>
    type === 'MAIL' && status === 'OPEN' && !closedForAnswers;
  id = conversations.find(isUsable)?.id ?? '';
  workspace?.drafts.clear();
  await store.dispatch(getConversationDetails(id)).unwrap();
  const { open } = renderRoutes({ Chat, Template: () => null });
  return {
    visit: async (text?: string) => {
      await open('Chat', { conversationId: id });
      await screen.findByText('loaded');
      if (text) await act(async () => void store.dispatch(write({ id, text })));
    },
    leave: () => act(async () => goBack()),
    openTemplate: () => open('Template'),
    getDrafts: () => [...(workspace?.drafts.values() ?? [])].map(({ body }) => 'payload' in body && body.payload),
  };
}
const countSaves = () => platform.control.received({ request: SAVE }).filter(({ status }) => status).length;
const getText = () => selectDraftMessage(store.getState(), id);

test('a slow save from the last visit does not replace a newer one', async () => {
  const { visit, leave, getDrafts } = await begin();
  await visit('One');
  platform.control.fault({ request: SAVE, delay: 400 });
  await leave();
  await visit('Two');
  await leave();
  await waitFor(() => expect(countSaves()).toBe(2));
  expect(getDrafts()).toEqual(['Two']);
});

test('a text is saved before a template, whose own draft replaces it, can be filled in above the conversation', async () => {
  const { visit, openTemplate, getDrafts } = await begin();
  await visit('One');
  await openTemplate();
  await waitFor(() => expect(getDrafts()).toEqual(['One']), { timeout: 500 });
});

test('what is typed while a message is being sent stays, though the platform deletes its draft with the message', async () => {
  const { visit, leave, getDrafts } = await begin();
  await visit('One');
  platform.control.fault({ request: 'POST /v4/messages', delay: 300 });
  const sending = sendUnsentMessage(id);
  await act(async () => void store.dispatch(write({ id, text: 'Two' })));
  await leave();
  await waitFor(() => expect(getDrafts()).toEqual(['Two']));
  expect(await sending).toBe(true);
  expect(getDrafts()).toEqual([]);
  await visit();
  await waitFor(() => expect(getDrafts()).toEqual(['Two']), { timeout: 3000 });
  expect(getText()).toBe('Two');
});
