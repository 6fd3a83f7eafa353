import { act, screen } from '@testing-library/react';
import '@/app/slices';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { ConversationHeader } from './ConversationHeader';

test('the profile can be opened as soon as the customer is known, and not before', async () => {
  await renderRoutes({ Chat: ConversationHeader }).open('Chat', { conversationId: 'c' });
  const isContactDisabled = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Kontakt' }).disabled;
  expect(isContactDisabled()).toBe(true);
  act(
    () => void store.dispatch(addNewConversation({ id: 'c', type: 'SMS', contact: { id: 'k', displayName: 'Ada' } })),
  );
  expect(isContactDisabled()).toBe(false);
  expect(screen.getByRole<HTMLButtonElement>('button', { name: /Ada/ }).disabled).toBe(false);
});
