/*
 * Lays out the inbox: tabs with their lists, the search over them, a button for a new conversation
 * and the bar for a selection. The tab position is local state, while the status to list is
 * dispatched to the filters in the store. Whether a search or a selection is active also comes
 * from the store and decides which pieces are shown. The list stays mounted throughout, and is
 * made inert while the search covers it.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { store, useAppSelector } from '@/core/store/store';
import { FAB } from '@/design/buttons/FAB';
import { pieceOfScreen } from '@/design/shared/onFirstUse';
import { useColours } from '@/design/theme/useColours';
import { withConnectionToast } from '@/design/toasts/withConnectionToast';
import { getIsSearchActive } from '@/features/search/state/search';
import { useLocalization } from '@/i18n/useLocalization';
import { setInert } from '@/platform/inert';
import { TabBar } from '../components/header/TabBar';
import { TabScenes } from '../components/list/TabScenes';
import { useDrawerSwipeBlock } from '../hooks/useDrawerSwipeBlock';
import { useSelectionBackKey } from '../hooks/useSelectionBackKey';
import { getInboxRoutes } from '../logic/getInboxRoutes';
import { applyFilters } from '../state/filters';
import { isMultiSelection } from '../state/selection';

/**
 * The import sits inside the function, so the search code is requested only when that function is
 * called.
 */
const InboxSearch = pieceOfScreen(async () => (await import('@/features/search/components/InboxSearch')).InboxSearch);

const BottomTabBar = pieceOfScreen(async () => (await import('../components/selection/BottomTabBar')).BottomTabBar);

const startConversation = withHaptic(() => openBottomSheet('CreateConversation'));

function InboxScreen() {
  const { t } = useLocalization();
  const { ground: backgroundColor } = useColours();
  const [index, setIndex] = useState(0);
  const isSearchActive = useAppSelector(getIsSearchActive);
  const isSelecting = useAppSelector(isMultiSelection);
  // The bar's code loads with the first selection. Then the bar stays mounted, so that it can animate itself.
  const [hasSelected, setHasSelected] = useState(false);
  // Sets state during render, which React allows if it comes to an end. The check for hasSelected
  // ensures that: the next render finds it true and does not set it again.
  if (isSelecting && !hasSelected) setHasSelected(true);
  const list = useRef<HostInstance>(null);
  // A layout effect runs before the screen is painted, so the list does not appear beneath the
  // search while it can still be operated.
  useLayoutEffect(() => setInert(list.current, isSearchActive), [isSearchActive]);
  useSelectionBackKey();
  useDrawerSwipeBlock();

  const routes = getInboxRoutes(t);
  // Changes the filter and the tab position together, so that the listed status matches the marked
  // tab. A position without a route falls back to the open conversations.
  const open = (position: number) => {
    store.dispatch(applyFilters({ status: routes[position]?.key ?? 'OPEN' }));
    setIndex(position);
  };
  // Later siblings are drawn over earlier ones, so the search must come after the list. The round
  // button gives way both to the search and to a selection.
  return (
    <View style={[$screen, { backgroundColor }]}>
      <View ref={list} testID="CONVERSATIONS_TAB_VIEW" aria-hidden={isSearchActive} style={$screen}>
        <TabBar routes={routes} index={index} onIndexChange={open} />
        <TabScenes routes={routes} index={index} />
      </View>
      {/* Drawn over the list: unmounting the list would lose its scroll offset. */}
      {isSearchActive && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor }]}>
          <InboxSearch />
        </View>
      )}
      {!isSearchActive && !isSelecting && (
        <FAB testID="INBOX_FAB" label={t.startConversation.addContact.title()} onPress={startConversation} />
      )}
      {hasSelected && <BottomTabBar />}
    </View>
  );
}

/**
 * Wrapped once at module level, so the navigator gets the same component at every render and does
 * not mount the inbox anew.
 */
export const Inbox = withConnectionToast(InboxScreen, 'bottom');

/**
 * Used for the root and for the view around the list, as the list can fill the screen only if both
 * stretch.
 */
const $screen: ViewStyle = { flex: 1 };
