import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { selectMemberById } from '@/core/store/team/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { toOldReactions } from '../logic/toOldReactions';
import { addReaction, removeReaction } from '../state/messageActions';
import { getChatMessage } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';

/** `threadId` is the id of the chat or, for a reply, that of the thread's first message. */
export type ReactedMessage = { threadId: string; messageId: string };

/**
 * Adds or removes the user's reaction. With `isOnlyNew` nothing happens if anybody has chosen the same emoji already.
 */
async function changeReaction({ threadId, messageId }: ReactedMessage, emojiUnicode: string, isOnlyNew: boolean) {
  haptic.medium();
  const state = store.getState();
  const message = getChatMessage(state, threadId, messageId) ?? getThreadMessage(state, threadId, messageId);
  const ownId = getSignedInUserIds(state).id ?? '';
  const member = selectMemberById(state, ownId);
  const group = toOldReactions(message?.reactions).find(({ reaction }) => reaction === emojiUnicode);
  if (!message || !member || (isOnlyNew && group)) return;

  const change = group?.memberIds.includes(ownId) ? removeReaction : addReaction;
  const outcome = await store.dispatch(change({ id: threadId, messageId, emojiUnicode, member }));
  if (!change.rejected.match(outcome)) return;
  ErrorMsg.showWithRetry(
    getTranslator(),
    outcome.payload,
    () => void changeReaction({ threadId, messageId }, emojiUnicode, isOnlyNew),
  );
}

/** Adds a new emoji to a message. For one that is there already the user has to press it below the message. */
export const addTeamchatReaction = (message: ReactedMessage, emoji: string) =>
  void changeReaction(message, emoji, true);

export const toggleTeamchatReaction = (message: ReactedMessage, emoji: string) =>
  void changeReaction(message, emoji, false);
