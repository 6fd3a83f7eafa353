/*
 * Builds the menu entries for one file: sharing it with the team, opening it in the browser and
 * copying its link. The browser and copy entries work on the file's URL alone, while sharing also
 * needs its message and conversation. Without a file the menu is empty.
 */
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { withHaptic } from '@/core/helpers/withHaptic';
import { replaceToStackSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeForWindow, toCopyAction } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import type { MessageAttachment } from '@/model/timeline';

export type LightboxVariant = 'default' | 'teamchat';

/** The menu for the file shown in the lightbox. */
export function getVerticalQuickActionsForLightbox(
  conversationId = '',
  attachment?: MessageAttachment,
  variant: LightboxVariant = 'default',
): QuickActionItem[] {
  if (!attachment) return [];
  const t = getTranslator().lightbox.actions;
  const { absoluteFileUrl, messageId } = attachment;

  // The conversation is read from the store on the press, not when the menu is built, so the sheet
  // gets the state of that moment.
  const shareWithTeam: QuickActionItem = {
    title: t.shareToTeamchat(),
    Icon: icons.share,
    onPress: withHaptic(() =>
      replaceToStackSheet('ShareToTeamchat', {
        conversation: getInboxConversationById(store.getState(), conversationId),
        message: { id: messageId, attachments: [attachment] },
        isForwardConversation: false,
      }),
    ),
  };
  const openInBrowser: QuickActionItem = {
    title: t.openInBrowser(),
    Icon: icons.link,
    onPress: closeForWindow(() => openInAppBrowser(absoluteFileUrl)),
  };
  // With a `messageId` the default variant gives three entries in this order. In `teamchat`, or
  // without a `messageId`, two remain.
  return [
    // The file of a template has no message until the template is sent.
    ...(variant === 'teamchat' || !messageId ? [] : [shareWithTeam]),
    openInBrowser,
    toCopyAction(t.copyLink(), absoluteFileUrl),
  ];
}
