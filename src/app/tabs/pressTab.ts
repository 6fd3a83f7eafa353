/*
 * Tidies up what the last screen left behind, such as the keyboard, search data and selected
 * conversations.
 */
import { haptic } from '@/core/helpers/haptic';
import { Routes } from '@/core/navigation/tabs';
import type { TabRoute } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { MainTabListRefs } from '@/design/tabs/MainTabListRefs';
import { clearSelection } from '@/features/inbox/state/selection';
import { dropV2SearchData, setIsSearchActive } from '@/features/search/state/search';
import { dismissKeyboard } from '@/platform/keyboard';

/** Called when a tab is pressed, before it is shown. */
export function pressTab(route: TabRoute) {
  MainTabListRefs.scrollToTop(route);
  haptic.light();
  dismissKeyboard();
  store.dispatch(dropV2SearchData());
  // A press on one of the other tabs leaves this flag as it is.
  if (route === Routes.Inbox || route === Routes.Teamchat) store.dispatch(setIsSearchActive(false));
  // Cleared for every tab, so the inbox gets its tab bar back.
  store.dispatch(clearSelection());
}
