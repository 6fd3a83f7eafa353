import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import type { RouteParams } from '@/core/navigation/types';
import { getActivityMoment } from '@/features/inbox/logic/getActivityTime';
import type { Translator } from '@/i18n/Translator';
import { getNameString } from '@/model/names';
import type { SharedProps } from '../components/sharedCard/Shared';

type Shared = RouteParams['ShareToTeamchat'];

const getShareTimestamp = (t: Translator, time?: string | null) =>
  time ? new CorvalineDate(time).getThreadTime(t) : '';

/** The author of the message. It has no sender if it is from the customer; automatic messages show no name. */
function getSharedMessageTitle(t: Translator, { message, conversation }: Shared) {
  const sender = message?.sentBySource;
  if (!sender) return conversation?.contact?.displayName ?? '';
  return sender.messageSource === 'USER' ? getNameString(t, sender.firstName, sender.lastName) : '';
}

/** The data for the preview card of a conversation or message that is about to be shared. */
export function toSharedMessagePayload(t: Translator, shared: Shared): SharedProps {
  const { message, conversation, isForwardConversation = false } = shared;
  const activity = conversation?.lastActivity;
  const time = isForwardConversation ? activity && getActivityMoment(activity) : message?.timestamp;
  return {
    title: getSharedMessageTitle(t, shared),
    content: isForwardConversation ? t.reviews.toConversation() : message?.payload,
    attachment: message?.attachments?.[0],
    type: conversation?.type,
    timestamp: getShareTimestamp(t, time),
  };
}
