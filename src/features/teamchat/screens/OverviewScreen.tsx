/*
 * Lays the search over the list of chats instead of switching between two screens. One flag in the
 * store decides whether the search or the button for a new message is drawn on top. While the
 * search is active, the list beneath it stays mounted but is made inert and hidden from screen
 * readers. `useChats` supplies the list's data, and its failure swaps the list for a notice with a
 * retry.
 */
import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { FAB } from '@/design/buttons/FAB';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { useColours } from '@/design/theme/useColours';
import { withConnectionToast } from '@/design/toasts/withConnectionToast';
import { TeamchatSearch } from '@/features/search/components/TeamchatSearch';
import { getIsTeamchatSearchActive } from '@/features/search/state/search';
import { useLocalization } from '@/i18n/useLocalization';
import { setInert } from '@/platform/inert';
import { OverviewList } from '../components/overview/OverviewList';
import { useChats } from '../hooks/useChats';

/**
 * Needs nothing from the component, so it is created once.
 */
const writeMessage = withHaptic(() => openBottomSheet('NewMessage'));

/** The first screen of the team chat: all chats and the search. */
function Overview() {
  const { t } = useLocalization();
  const { ground: backgroundColor, surface: borderColor } = useColours();
  // An inset of 0 is replaced by 20. The header's top padding is thus 47 + 20 = 67 with an inset
  // of 47, and 40 without one.
  const { top } = useSafeAreaInsets();
  const isSearchActive = useAppSelector(getIsTeamchatSearchActive);
  // The whole result is spread into `OverviewList`, so its fields must match the props of that
  // list.
  const chats = useChats();
  const content = useRef<HostInstance>(null);
  // A layout effect runs after the ref is set and before the screen is painted, so the list cannot
  // be used for a moment below the search that has just appeared.
  useLayoutEffect(() => setInert(content.current, isSearchActive), [isSearchActive]);

  return (
    <View testID="TEAMCHAT_SCREEN" style={[$screen, { backgroundColor }]}>
      <View ref={content} aria-hidden={isSearchActive} style={$screen}>
        <View style={[$header, { paddingTop: (top || 20) + 20, borderColor }]}>
          <ScreenHeader.Tab title={t.teamChat.title()} />
        </View>
        <View style={$screen}>
          {chats.hasFailed ? <LoadFailed onRetry={chats.refresh} style={$failed} /> : <OverviewList {...chats} />}
        </View>
      </View>
      {/* Drawn over the list: unmounting the list would lose its scroll offset. */}
      {isSearchActive ? (
        <View style={[StyleSheet.absoluteFill, { backgroundColor }]}>
          <TeamchatSearch />
        </View>
      ) : (
        <FAB testID="TEAMCHAT_FAB" label={t.teamchat.directs.empty.action()} onPress={writeMessage} />
      )}
    </View>
  );
}

export const OverviewScreen = withConnectionToast(Overview, 'bottom');

/**
 * Used for three nested views. Each has to fill its parent, or the list would have no bounded
 * height to scroll in.
 */
const $screen: ViewStyle = { flex: 1 };
const $header: ViewStyle = { paddingHorizontal: 16, paddingBottom: 12, borderBottomWidth: 1 };
const $failed: ViewStyle = { marginTop: 80 };
