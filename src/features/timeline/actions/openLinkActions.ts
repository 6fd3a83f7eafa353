import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { getVerticalQuickActionsForLink } from './getVerticalQuickActionsForLink';

/** Opens the menu of a link, after a long press. */
export function openLinkActions(url: string) {
  haptic.medium();
  openBottomSheet('QuickActions', { vertical: getVerticalQuickActionsForLink(url) });
}
