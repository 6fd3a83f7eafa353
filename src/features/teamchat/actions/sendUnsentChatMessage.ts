import { randomUUID } from 'expo-crypto';
import { haptic } from '@/core/helpers/haptic';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getMemberById } from '@/core/store/team/selectors';
import { showSendFailure } from '@/features/composer/actions/showSendFailure';
import { unsentFiles } from '@/features/composer/state/unsentFiles';
import { keepWhileSending } from '@/features/timeline/actions/interruptedSends';
import { returnUnsentMessage, takeUnsentMessage } from '@/features/timeline/actions/unsentMessage';
import { trackSend } from '@/features/timeline/state/ownSends';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { sendTeamchatMessage, sendThreadMessage } from '../state/messageActions';

/** Where somebody writes: a chat, or the thread on one of its messages. */
export type Place = { chatId: string; threadId?: string };

/** Under which a composer keeps what is not sent yet. */
export const getComposerId = ({ chatId, threadId }: Place) => threadId ?? chatId;

/**
 * Sends what the composer of this place holds, and empties it at once. True when the platform has the message; otherwise
 * the user is told and the composer holds everything again.
 */
export async function sendUnsentChatMessage({ chatId, threadId }: Place): Promise<boolean> {
  const composerId = getComposerId({ chatId, threadId });
  const hasText = selectDraftMessage(store.getState(), composerId).trim() !== '';
  if (!chatId || (!hasText && unsentFiles.get(composerId).length === 0)) return false;

  const unsent = takeUnsentMessage(composerId);
  const forget = keepWhileSending(composerId, unsent.text);
  const message = {
    message: { id: randomUUID(), text: unsent.text },
    attachments: unsent.attachments,
    chatId,
    sender: getMemberById(store.getState(), getSignedInUserIds(store.getState()).id),
  };
  const request = threadId
    ? store.dispatch(sendThreadMessage({ ...message, threadId }))
    : store.dispatch(sendTeamchatMessage(message));
  const outcome = await trackSend<Awaited<typeof request>>(composerId, request);
  forget();
  if (outcome.meta.requestStatus === 'fulfilled') return true;
  returnUnsentMessage(composerId, unsent);
  haptic.error();
  showSendFailure(outcome.payload);
  return false;
}
