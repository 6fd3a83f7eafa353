import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import type { RouteParams } from '@/core/navigation/types';
import type { Translator } from '@/i18n/Translator';
import { getNameString } from '@/model/names';
import type { SharedProps } from '../components/sharedCard/Shared';

type Shared = RouteParams['ShareToTeamchat'];

const getShareTimestamp = (t: Translator, time?: string | null) =>
  time ? new CorvalineDate(time).getThreadTime(t) : '';

/** Who wrote it. What the customer wrote names no sender; campaigns and other automatic ones stay unnamed. */
function getSharedMessageTitle(t: Translator, { message, conversation }: Shared) {
  const sender = message?.sentBySource;
  if (!sender) return conversation?.contact?.displayName ?? '';
  return sender.messageSource === 'USER' ? getNameString(t, sender.firstName, sender.lastName) : '';
}

/** What the card shows while somebody is about to share a customer's conversation or one message of it. */
export function toSharedMessagePayload(t: Translator, shared: Shared): SharedProps {
  const { message, conversation, isForwardConversation = false } = shared;
  const time = isForwardConversation ? conversation?.lastActivity?.sentAt : message?.timestamp;
  return {
    title: getSharedMessageTitle(t, shared),
    content: isForwardConversation ? t.reviews.toConversation() : message?.payload,
    attachment: message?.attachments?.[0],
    type: conversation?.type,
    timestamp: getShareTimestamp(t, time),
  };
}
