/*
 * Opens the note composer twice in the same conversation, first without and then with a saved
 * draft, and compares which field has the focus. The draft is saved between the two visits, while
 * the composer is closed, so the second visit has to load it.
 */
import { act, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getDocumentFromString } from '@/model/richText';
import { featureFlags } from '@/platform/featureFlags';
import { renderRoutes } from '../../../../test/renderRoutes';
import { saveDraft } from '../queries/drafts';
import { Controller } from './Controller';

beginWithPlatform();

/**
 * An empty focused field gives '', while the page body, which has the focus when no field does,
 * gives undefined. The two expectations depend on this difference.
 */
const getFocusedValue = () => (document.activeElement as HTMLTextAreaElement | null)?.value;

test('an empty note can be typed at once, but a draft can be read without the keyboard', async () => {
  jest.spyOn(featureFlags, 'isOn').mockReturnValue(true);
  const conversations = platform.workspace.conversations.values();
  const conversationId = [...conversations].find(({ type }) => type === 'SMS')?.id ?? '';
  await store.dispatch(getConversationDetails(conversationId));
  const { open } = renderRoutes({ Chat: Controller });

  await open('Chat', { conversationId, initialInputType: 'NOTE' });
  await waitFor(() => expect(getFocusedValue()).toBe(''));
  await act(async () => goBack());

  const client = getWorkspaceScopedApiClient(createApiClient(platform.origin), platform.workspaceIds[0]);
  await saveDraft(client, { conversationId }, { type: 'NOTE', content: getDocumentFromString('Call on Monday') });
  await open('Chat', { conversationId, initialInputType: 'NOTE' });
  await screen.findByDisplayValue('Call on Monday');
  // Checked only once the text is visible: before that, a missing focus would prove nothing.
  expect(getFocusedValue()).toBeUndefined();
});
