import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import type { Translator } from '@/i18n/Translator';
import { getNameString } from '@/model/names';
import type { TeamchatSharedConversation, TeamchatSharedMessage } from '@/model/teamChat';

type Shared = {
  /** The time at which it was shared. */
  createdAt: string;
  sharedMessage?: TeamchatSharedMessage | null;
  sharedConversation?: TeamchatSharedConversation | null;
};

/** The data for the card of a shared message or conversation. `undefined` if the item has neither. */
export function toSharedCard(t: Translator, { createdAt, sharedMessage: message, sharedConversation }: Shared) {
  const conversation = message?.conversation ?? sharedConversation;
  if (!message && !conversation) return undefined;
  const { displayName, firstName, lastName } = conversation?.contact ?? {};
  return {
    conversationId: conversation?.id,
    messageId: message?.id,
    type: conversation?.type,
    title: displayName || getNameString(t, firstName, lastName),
    content: message?.payload || t.reviews.toConversation(),
    timestamp: new CorvalineDate(message ? message.sentAt : createdAt).getFormattedTime(true),
    attachment: message?.attachments?.[0],
  };
}
