import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { getSignedInUser, getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { toOldReactions } from '../logic/toOldReactions';
import { addReaction, removeReaction } from '../state/messageActions';
import { getChatMessage } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';

/** `threadId` is the id of the chat or, for a reply, that of the thread's first message. */
export type ReactedMessage = { threadId: string; messageId: string };

const findMessage = ({ threadId, messageId }: ReactedMessage) =>
  getChatMessage(store.getState(), threadId, messageId) ?? getThreadMessage(store.getState(), threadId, messageId);

/**
 * Sends a change, which the user can repeat after a failure. It stays the same change: the platform may have made it
 * without an answer, and the opposite one would then undo it.
 */
async function send(
  change: typeof addReaction | typeof removeReaction,
  reacted: ReactedMessage,
  emojiUnicode: string,
): Promise<void> {
  haptic.medium();
  const member = getSignedInUser(store.getState());
  if (!member || !findMessage(reacted)) return;
  const { threadId: id, messageId } = reacted;
  const outcome = await store.dispatch(change({ id, messageId, emojiUnicode, member }));
  if (!change.rejected.match(outcome)) return;
  ErrorMsg.showWithRetry(getTranslator(), outcome.payload, () => void send(change, reacted, emojiUnicode));
}

const findReaction = (reacted: ReactedMessage, emoji: string) =>
  toOldReactions(findMessage(reacted)?.reactions).find(({ reaction }) => reaction === emoji);

/** Adds a new emoji to a message. For one that is there already the user has to press it below the message. */
export function addTeamchatReaction(reacted: ReactedMessage, emoji: string) {
  if (!findReaction(reacted, emoji)) void send(addReaction, reacted, emoji);
}

/** Adds or removes the user's reaction. */
export function toggleTeamchatReaction(reacted: ReactedMessage, emoji: string) {
  const ownId = getSignedInUserIds(store.getState()).id ?? '';
  const isOwn = findReaction(reacted, emoji)?.memberIds.includes(ownId);
  void send(isOwn ? removeReaction : addReaction, reacted, emoji);
}
