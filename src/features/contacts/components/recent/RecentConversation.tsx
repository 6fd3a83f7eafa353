import { useNavigation } from '@react-navigation/native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { sleep } from '@/core/helpers/sleep';
import { pop, push } from '@/core/navigation/navigationService';
import { getLastActivityMessage, getLastActivityTimestamp } from '@/features/timeline/logic/lastActivity';
import { useLocale } from '@/i18n/useLocale';
import { useLocalization } from '@/i18n/useLocalization';
import { getNewChannelTranslatedName } from '@/model/channelNames';
import type { RecentConversation as Conversation } from '@/model/contact';
import { ConversationRow } from './ConversationRow';

/** Where the row stands. "same": it is the conversation that lies beneath. */
export type RecentConversationVariant =
  'default' | 'contact-profile' | 'contact-profile-same' | 'recent-conversations' | 'recent-conversations-same';

/** The screens that lie over the conversation: the profile, and the full list above it. */
const screensAbove: Record<RecentConversationVariant, number> = {
  default: 0,
  'contact-profile': 1,
  'contact-profile-same': 1,
  'recent-conversations': 2,
  'recent-conversations-same': 2,
};

/** The next screen comes after those have begun to leave. */
const LEAVING = 30;

type Props = { conversation: Conversation; variant: RecentConversationVariant };

function RecentConversation({ conversation, variant }: Props) {
  const { id, type, inbox, lastActivity, lastMessagePayload, lastMessageActivity } = conversation;
  const { t } = useLocalization();
  const locale = useLocale();
  const navigation = useNavigation();
  const time = lastMessageActivity || getLastActivityTimestamp(lastActivity);

  const open = async () => {
    const count = screensAbove[variant];
    // A second press would take the conversation away, too.
    if (count === 0 || !navigation.isFocused()) return;
    pop(count);
    if (variant.endsWith('-same')) return;
    await sleep(LEAVING);
    push('Chat', { conversationId: id });
  };
  return (
    <ConversationRow
      type={type}
      name={inbox?.name || getNewChannelTranslatedName(type)}
      message={lastMessagePayload || getLastActivityMessage(lastActivity) || t.conversation.attachment()}
      time={time ? new CorvalineDate(time, locale).formatForSearch() : undefined}
      onPress={open}
    />
  );
}

export const renderRecentConversation = (
  conversation: Conversation,
  index: number,
  variant: RecentConversationVariant = 'default',
) => <RecentConversation key={index} conversation={conversation} variant={variant} />;
