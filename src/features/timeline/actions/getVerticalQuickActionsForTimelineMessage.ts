import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { openUrl } from '@/core/helpers/openUrl';
import { withHaptic } from '@/core/helpers/withHaptic';
import { replaceToStackSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeForWindow, closeThen, toCopyAction } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { colors } from '@/design/theme/colors';
import { showFailure } from '@/design/toasts/showFailure';
import { answerMessage } from '@/features/composer/actions/answerMessage';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { isExpired } from '@/model/isExpired';
import { findLinks } from '../logic/findLinks';
import { deleteMessage } from '../state/actions';
import { getChatMessage } from '../state/selectors';
import { resendFailedMessage } from './resendFailedMessage';

const action = (item: QuickActionItem, run: () => unknown): QuickActionItem => ({ ...item, onPress: closeThen(run) });

/** Whether a message can be answered with a quote. Only this type of channel has that, and only in the reply window. */
function canReply(conversationId: string) {
  const conversation = getInboxConversationById(store.getState(), conversationId);
  const { messageChannelConfiguration: channel, openUntil, type, temporary } = conversation ?? {};
  if (channel?.channelConfigurationType !== 'WHATS_APP_CLOUD_DIRECT') return false;
  return openUntil ? !isExpired(openUntil) : type !== 'WHATS_APP' && !temporary;
}

/** The menu of a message or a mail. */
export function getVerticalQuickActionsForTimelineMessage(conversationId: string, messageId: string) {
  const entry = getChatMessage(store.getState(), conversationId, messageId);
  if (!entry || !('deliveryStatus' in entry)) return [];
  const t = getTranslator().conversation.timeline.messageQuickActions;
  const isMail = entry.timelineType === 'MAIL';
  const payload = isMail ? '' : entry.payload;
  const copied = isMail ? entry.excerpt : payload;
  const page = isMail ? entry.htmlUrl : '';
  // `findLinks` also returns e-mail addresses, for which this menu has no actions.
  const link = findLinks(payload).find(({ url }) => !url.startsWith('mailto:'))?.url;
  const red = { color: colors.lunar.alert };

  const rows: (QuickActionItem | false)[] = [
    canReply(conversationId) &&
      action({ title: t.reply(), Icon: icons.reply }, () => answerMessage(conversationId, entry.id)),
    {
      title: t.shareInTeamchat(),
      Icon: icons.messagesSquare,
      onPress: withHaptic(() =>
        replaceToStackSheet('ShareToTeamchat', {
          message: isMail ? { ...entry, timelineType: 'MESSAGE', payload: entry.excerpt } : entry,
          conversation: getInboxConversationById(store.getState(), conversationId),
          isForwardConversation: false,
        }),
      ),
    },
    !!link && { title: t.openLink(), Icon: icons.link, onPress: closeForWindow(() => openUrl(link)) },
    !!copied && toCopyAction(t.copy(), copied),
    !!page && { title: t.openLink(), Icon: icons.link, onPress: closeForWindow(() => openInAppBrowser(page)) },
    entry.deliveryStatus === 'FAILED' &&
      action({ title: t.resend(), Icon: icons.rotateCw }, () => resendFailedMessage(conversationId, entry.id)),
    entry.deliveryStatus === 'FAILED' &&
      action({ title: t.delete(), Icon: icons.trash2, titleStyle: red, iconProps: red }, async () => {
        const outcome = await store.dispatch(deleteMessage({ id: entry.id, conversationId }));
        // The store shows the message again. Tell the user why.
        if (deleteMessage.rejected.match(outcome)) showFailure(t.delete(), outcome.payload);
      }),
  ];
  return rows.filter((row) => row !== false);
}
