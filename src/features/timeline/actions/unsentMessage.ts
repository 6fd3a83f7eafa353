import { forgetAfter } from '@/core/store/endings';
import { store } from '@/core/store/store';
import { deleteDraft, setDraft } from '@/features/composer/state/composers';
import { unsentFiles } from '@/features/composer/state/unsentFiles';
import type { LocalAttachment } from '@/model/files';
import { selectDraftMessage } from '../state/selectors';
import { useMessageToReplyStore as replyTargets } from '../state/useMessageToReplyStore';

/** All that a composer holds. */
export type UnsentMessage = {
  text: string;
  attachments: LocalAttachment[];
  replyTo: string;
  /** Grows with every message taken. */
  turn: number;
};

let turns = 0;
/** Texts that came back and have not been sent again, by conversation. */
const returnedTexts = new Map<string, Pick<UnsentMessage, 'turn' | 'text'>[]>();
forgetAfter('session', () => returnedTexts.clear());

/** Empties the conversation's composer. */
export function takeUnsentMessage(conversationId: string): UnsentMessage {
  turns += 1;
  const message = {
    text: selectDraftMessage(store.getState(), conversationId),
    attachments: unsentFiles.get(conversationId),
    replyTo: replyTargets.getMessageId(conversationId),
    turn: turns,
  };
  store.dispatch(deleteDraft({ id: conversationId }));
  unsentFiles.clear(conversationId);
  replyTargets.update(conversationId, '');
  returnedTexts.delete(conversationId);
  return message;
}

/** Puts what could not be sent back into the composer, before anything that was typed or picked since. */
export function returnUnsentMessage(conversationId: string, message: UnsentMessage) {
  const { text, attachments, replyTo, turn } = message;
  if (text) store.dispatch(setDraft({ id: conversationId, value: insertText(conversationId, { text, turn }) }));
  if (attachments.length > 0) unsentFiles.set(conversationId, [...attachments, ...unsentFiles.get(conversationId)]);
  if (replyTo && !replyTargets.getMessageId(conversationId)) replyTargets.update(conversationId, replyTo);
}

/** Several messages can come back, and in any order: they stand in the order in which they were written. */
function insertText(conversationId: string, message: Pick<UnsentMessage, 'turn' | 'text'>) {
  const returned = returnedTexts.get(conversationId) ?? [];
  returnedTexts.set(
    conversationId,
    [...returned, message].sort((a, b) => a.turn - b.turn),
  );
  const earlier = returned
    .filter(({ turn }) => turn < message.turn)
    .map(({ text }) => text)
    .join('\n');
  const typed = selectDraftMessage(store.getState(), conversationId);
  const parts = typed.startsWith(earlier)
    ? [earlier, message.text, typed.slice(earlier.length).replace(/^\n/, '')]
    : [message.text, typed];
  return parts.filter(Boolean).join('\n');
}
