import { haptic } from '@/core/helpers/haptic';
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { sleep } from '@/core/helpers/sleep';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { icons } from '@/design/icons/icons';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getTranslator } from '@/i18n/getTranslator';
import { copyText } from '@/platform/clipboard';

export function getVerticalQuickActionsForLink(url: string): QuickActionItem[] {
  if (!url) return [];
  const t = getTranslator().conversation.timeline.messageQuickActions;
  return [
    {
      title: t.openLink(),
      Icon: icons.link,
      onPress: async (close) => {
        haptic.medium();
        close();
        await sleep(50);
        await openInAppBrowser(url);
      },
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

/** What a long press on a link offers. */
export function openLinkActions(url: string) {
  if (!url) return;
  haptic.medium();
  openBottomSheet('QuickActions', { vertical: getVerticalQuickActionsForLink(url), horizontal: [] });
}
