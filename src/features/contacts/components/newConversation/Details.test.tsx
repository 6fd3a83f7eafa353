/*
 * Runs the last step of a new conversation against the real store and routes, and checks in which
 * mode the chat opens. The draft is written before the screen is opened, so the note is already
 * there when the button is pressed.
 */
import { fireEvent, screen } from '@testing-library/react';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { useNoteMode } from '@/features/composer/hooks/useNoteMode';
import { getNotePlace } from '@/features/composer/state/composer';
import { write } from '@/features/composer/state/composers';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { Details } from './Details';

/**
 * It needs both an existing conversation and a type other than mail, since only then does Details
 * open the chat itself.
 */
const entrypoint = {
  id: 'channel',
  type: 'WHATS_APP',
  name: 'Shop',
  existingConversationId: 'known',
  parent: { id: '1' },
};
const CreateConversation = () => (
  <Details
    handle={{ id: 'handle', type: 'PHONE', contactId: 'ada' }}
    entrypoint={entrypoint}
    onSelectHandlesPress={() => {}}
    onSelectEntrypointsPress={() => {}}
  />
);
/**
 * Turns the mode into a text that the test can look for, read from the conversation id in the
 * route.
 */
function Chat() {
  const { isNote } = useNoteMode(useChatRoute().params.conversationId ?? '');
  return isNote ? 'To colleagues' : 'To the customer';
}

test('a new message opens as one to the customer, though a note was left unfinished in the conversation', async () => {
  // The id must match existingConversationId above, or the note would lie in another conversation
  // and the test would prove nothing.
  store.dispatch(write({ id: getNotePlace('known'), text: 'Call back' }));
  await renderRoutes({ CreateConversation, Chat }).open('CreateConversation');
  fireEvent.click(screen.getByRole('button', { name: 'Start conversation' }));
  await screen.findByText('To the customer');
});
