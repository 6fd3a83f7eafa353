/*
 * Answers a long press on a link with haptic feedback and the quick actions sheet, filled with the
 * vertical actions for that address.
 */
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { getVerticalQuickActionsForLink } from '../../actions/getVerticalQuickActionsForLink';

/** What a long press on a link offers. */
export function openLinkActions(url: string) {
  // An empty address ends here, before the haptic feedback, so nothing announces a sheet that does
  // not open.
  if (!url) return;
  haptic.medium();
  openBottomSheet('QuickActions', { vertical: getVerticalQuickActionsForLink(url), horizontal: [] });
}
