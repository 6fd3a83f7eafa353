import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { icons } from '@/design/icons/icons';
import { closeForWindow, toCopyAction } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getTranslator } from '@/i18n/getTranslator';

/** The menu of a link in a text. */
export function getVerticalQuickActionsForLink(url: string): QuickActionItem[] {
  const t = getTranslator().conversation.timeline.messageQuickActions;
  return [
    {
      title: t.openLink(),
      Icon: icons.link,
      onPress: closeForWindow(() => openInAppBrowser(url)),
    },
    // An e-mail address is copied as it was written.
    toCopyAction(t.copyLink(), url.replace(/^mailto:/, '')),
  ];
}
