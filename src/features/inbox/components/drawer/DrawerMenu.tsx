/*
 * Draws the menu in the drawer: an optional row for drafts, the general views, and the inboxes,
 * which can be folded away. The status of the drawer decides where the keyboard focus is held and,
 * in the browser, whether the menu is visible. One hook supplies the views and the counters, which
 * are passed on to the rows of the inboxes; another tells whether loading failed and supplies the
 * actions for pulling down and for trying again.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useRef, useState } from 'react';
import { type HostInstance, Platform, ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { closeDrawer, navigate } from '@/core/navigation/navigationService';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useFeatureFlag } from '@/core/observability/useFeatureFlag';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { icons } from '@/design/icons/icons';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { Text } from '@/design/text/Text';
import { useTitleCase } from '@/design/text/useTitleCase';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocale } from '@/i18n/useLocale';
import { useLocalization } from '@/i18n/useLocalization';
import { holdFocus } from '@/platform/holdFocus';
import { returnFocus } from '@/platform/returnFocus';
import { useDrawerConfig } from '../../hooks/useDrawerConfig';
import { useDrawerInboxes } from '../../hooks/useDrawerInboxes';
import { DrawerRow } from './DrawerRow';
import { InboxRows } from './InboxRows';

/**
 * Needs nothing from the component, so it is made once and the row gets the same function on every
 * render.
 */
const openDrafts = withHaptic(() => {
  // An open drawer would cover the screen of the drafts.
  closeDrawer();
  navigate('Drafts');
});

/** The contents of the drawer: views of all conversations, then the inboxes with their own views. */
export function DrawerMenu() {
  const { t } = useLocalization();
  // Forms the key of `InboxRows` together with the theme. When either changes, React builds those
  // rows anew, and any state inside them starts over.
  const locale = useLocale();
  const { key } = useTheme();
  const { card: backgroundColor, hint } = useColours();
  // The top inset is used as a number: 47 gives a padding of 67, and 0 falls back to 20 and gives
  // 40. The bottom one only decides between 60 and 20.
  const { top, bottom } = useSafeAreaInsets();
  // This hook works only inside a drawer navigator and throws elsewhere.
  const isOpen = useDrawerStatus() === 'open';
  const isDraftsRowShown = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.ShowDraftsTab);
  const { categories, counters } = useDrawerConfig();
  // A failure does not replace the rows: the notice stands above them, and both disappear when the
  // inboxes are folded away.
  const { hasFailed, refresh, retry } = useDrawerInboxes();
  // Unfolded at first. Folding removes `InboxRows` altogether instead of hiding it.
  const [areInboxesShown, setAreInboxesShown] = useState(true);
  const menu = useRef<HostInstance>(null);

  // The screen behind the open drawer is still in the page, and the keyboard would reach its controls.
  useEffect(() => {
    // Kept in a variable for the cleanup, because React may already have emptied the reference
    // when the menu is removed.
    const element = menu.current;
    // A closed drawer sets up nothing, so there is also no cleanup that would move the focus.
    if (!isOpen) return;
    const release = holdFocus(element);
    // Runs when the drawer closes or the menu is removed. The hold ends first, so that it cannot
    // get in the way of handing the focus back.
    return () => {
      release();
      returnFocus(element);
    };
  }, [isOpen]);

  const texts = t.inbox.drawer;
  const transform = useTitleCase();
  // Shared by the heading of the filters and the row that folds the inboxes, so that the two look
  // alike.
  const caption = { ...$caption, transform, color: hint };
  return (
    <View
      ref={menu}
      testID="DRAWER_MENU"
      role="dialog"
      aria-label={texts.inboxes()}
      style={[$menu, !isOpen && $closed, { backgroundColor, paddingTop: (top || 20) + 20 }]}
    >
      <ScreenHeader.Drawer />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom ? 60 : 20 }}
        refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
      >
        {isDraftsRowShown && (
          <DrawerRow Icon={icons.send} iconProps={solid} title={texts.draftsAndPlanned()} onPress={openDrafts} />
        )}
        <View testID="DRAWER_GENERAL_FILTERS" style={$heading}>
          <Text role="heading" text={texts.filters()} {...caption} />
        </View>
        {categories.map((view) => (
          <DrawerRow key={view.identifier} {...view} />
        ))}
        <DrawerRow
          testID="DRAWER_INBOXES"
          variant="expandable-custom"
          title={texts.inboxes()}
          onPress={(isExpanded = true) => setAreInboxesShown(isExpanded)}
          underlayColor={colors.common.transparent}
          textProps={caption}
        />
        {areInboxesShown && hasFailed && <LoadFailed onRetry={retry} />}
        {areInboxesShown && <InboxRows key={`${key} ${locale}`} counters={counters} />}
      </ScrollView>
    </View>
  );
}

/**
 * Outline and area have the same colour, which makes the icon look filled.
 */
const solid = { width: 20, height: 20, color: colors.lunar.dark740, fill: colors.lunar.dark740 };
/**
 * `as const` keeps the exact names of preset and weight, which would otherwise widen to plain
 * strings.
 */
const $caption = { preset: 'Text xs', weight: 'semiBold' } as const;
const $menu: ViewStyle = { flex: 1 };
const $heading: ViewStyle = { height: 34, justifyContent: 'center', paddingHorizontal: 16 };

/** In the browser a closed drawer still exists beside the screen: hide it from the keyboard and from screen readers. */
const $closed = Platform.select({
  web: { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '300ms' } as ViewStyle,
});
