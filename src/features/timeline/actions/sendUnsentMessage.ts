import { haptic } from '@/core/helpers/haptic';
import type { ChatRouteParams } from '@/core/navigation/types';
import { getWorkspaceGlobalId } from '@/core/store/account/selectors';
import { forgetAfter } from '@/core/store/endings';
import { store } from '@/core/store/store';
import { unsentFiles } from '@/features/composer/state/unsentFiles';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { selectDraftMessage } from '../state/selectors';
import { getChatParams } from './chatRoute';
import { exitSearch } from './exitSearch';
import { keepWhileSending } from './interruptedSends';
import { replaceTemporaryParams } from './replaceTemporaryParams';
import { sendToCustomer } from './sendToCustomer';
import { showSendFailure } from './showSendFailure';
import { returnUnsentMessage, takeUnsentMessage, type UnsentMessage } from './unsentMessage';

type Handle = ChatRouteParams['handle'];

/** By the id that a conversation has on this phone: the one that the platform gives it with its first message. */
const beginnings = new Map<string, Promise<string | undefined>>();
forgetAfter('session', () => beginnings.clear());

async function sendFirstMessage(temporary: InboxConversation, message: UnsentMessage, handle: Handle) {
  const { conversation } = await sendToCustomer(temporary, message, handle);
  // What was typed while the answer was on its way moves along with the screen.
  const typed = takeUnsentMessage(temporary.id);
  replaceTemporaryParams(temporary.id, conversation.id);
  returnUnsentMessage(conversation.id, typed);
  return conversation.id;
}

/** Two messages sent at once into a new conversation would begin two: the second waits for the first. */
function sendToNewConversation(temporary: InboxConversation, message: UnsentMessage, handle: Handle) {
  const earlier = beginnings.get(temporary.id) ?? Promise.resolve(undefined);
  const sending = earlier.then(async (id) => {
    if (!id) return sendFirstMessage(temporary, message, handle);
    await sendToCustomer({ id, type: temporary.type }, message);
    return id;
  });
  beginnings.set(
    temporary.id,
    sending.catch(() => earlier),
  );
  return sending;
}

/**
 * Sends what the composer of the conversation holds, and empties it at once. Only the conversation's id decides whom the
 * message reaches. True when the platform has it; otherwise the user is told and the composer holds everything again.
 *
 * Not a thunk: what those dispatch after a change of the workspace is dropped, and the text would be lost.
 */
export async function sendUnsentMessage(conversationId: string): Promise<boolean> {
  const hasText = selectDraftMessage(store.getState(), conversationId).trim() !== '';
  if (!hasText && unsentFiles.get(conversationId).length === 0) return false;

  const conversation = getInboxConversationById(store.getState(), conversationId);
  const workspaceId = getWorkspaceGlobalId(store.getState());
  const route = getChatParams(conversationId);
  const message = takeUnsentMessage(conversationId);
  // A conversation that begins with the message does not outlive the app either.
  const forget = keepWhileSending(conversationId, conversation?.temporary ? '' : message.text);
  exitSearch(conversationId);
  try {
    if (conversation?.temporary) await sendToNewConversation(conversation, message, route?.handle);
    else await sendToCustomer(conversation ?? { id: conversationId }, message);
    return true;
  } catch (failure) {
    const begunId = await beginnings.get(conversationId);
    returnUnsentMessage(begunId ?? conversationId, message);
    haptic.error();
    const isLeft = getWorkspaceGlobalId(store.getState()) !== workspaceId;
    showSendFailure(failure, begunId || isLeft ? undefined : conversation, route);
    return false;
  } finally {
    forget();
  }
}
