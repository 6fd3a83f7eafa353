import { haptic } from '@/core/helpers/haptic';
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { icons } from '@/design/icons/icons';
import { closeThen } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getTranslator } from '@/i18n/getTranslator';
import { copyText } from '@/platform/clipboard';

/** The menu of a link in a text. */
export function getVerticalQuickActionsForLink(url: string): QuickActionItem[] {
  const t = getTranslator().conversation.timeline.messageQuickActions;
  return [
    {
      title: t.openLink(),
      Icon: icons.link,
      onPress: closeThen(() => openInAppBrowser(url)),
    },
    {
      title: t.copyLink(),
      Icon: icons.copy,
      onPress: async (close) => {
        haptic.medium();
        close();
        await copyText(url);
      },
    },
  ];
}
