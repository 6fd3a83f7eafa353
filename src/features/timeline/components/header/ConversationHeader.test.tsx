/*
 * Renders the header on a real route and fills the store to see which buttons work and which line
 * stands below the name. The slices are imported for their effect of registering the state that
 * the header reads.
 */
import { act, screen } from '@testing-library/react';
import '@/app/slices';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { ConversationHeader } from './ConversationHeader';

test('the profile and the menu can be opened as soon as the conversation has loaded, and not before', async () => {
  await renderRoutes({ Chat: ConversationHeader }).open('Chat', { conversationId: 'c' });
  // The name is the accessible one: a label such as "Contact", or else the text inside the button.
  const isDisabled = (name: string | RegExp) => screen.getByRole<HTMLButtonElement>('button', { name }).disabled;
  expect([isDisabled('Contact'), isDisabled('Open menu')]).toEqual([true, true]);
  const contact = { id: 'k', displayName: 'Ada' };
  act(() => void store.dispatch(addNewConversation({ id: 'c', type: 'SMS', status: 'OPEN', contact })));
  // The middle of the header has no label of its own, so it is found by the customer's name.
  expect([isDisabled('Contact'), isDisabled('Open menu'), isDisabled(/Ada/)]).toEqual([false, false, false]);
});

test('below the name stands the address of a mail, or else the time left for an answer', async () => {
  const ada = { id: 'k', displayName: 'Ada', email: 'ada@example.com' };
  // 90 minutes are shown as one hour, since only full hours count.
  const openUntil = new Date(Date.now() + 90 * 60_000).toISOString();
  // Both conversations have the same contact with an address, so only the type can make the
  // difference.
  store.dispatch(addNewConversation({ id: 'mail', type: 'MAIL', contact: ada }));
  store.dispatch(addNewConversation({ id: 'chat', type: 'WHATS_APP', contact: ada, openUntil }));
  const { open } = renderRoutes({ Chat: ConversationHeader });
  await open('Chat', { conversationId: 'mail' });
  screen.getByText('ada@example.com');
  await open('Chat', { conversationId: 'chat' });
  screen.getByText('1 hour left to reply');
});
