/*
 * Lays out a title row, a tab bar and a pager with three pages below the safe area at the top. The
 * tab bar and the pager share one `index` and both can set it, so a press on a tab moves the pages
 * and a swipe moves the tab. A gradient lies over the whole screen and lets touches through.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/design/buttons/Press';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Pager } from '@/design/tabs/Pager';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { DRAFTS_OVERVIEW_DARK_GRADIENT, DRAFTS_OVERVIEW_LIGHT_GRADIENT } from '@/design/theme/gradients';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { platformName } from '@/platform/deviceInfo';
import { DraftsList } from '../components/drafts/DraftsList';
import { SentList } from '../components/drafts/SentList';
import { TabBar } from '../components/drafts/TabBar';

/** The drafts and the sent messages of the user, in all conversations. Scheduled messages are only announced so far. */
export default function DraftsScreen() {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { ground: backgroundColor } = useColours();
  const { top } = useSafeAreaInsets();
  // Begins with the drafts. The cover at the left edge also depends on it and is there just for
  // page 0, since on the later pages a swipe from the left leads to the page before.
  const [index, setIndex] = useState(0);
  const { drafts, scheduled, sent } = t.drafts.tabs;
  // The order must be that of the pager's children, as both are addressed by `index`: 1 is the
  // scheduled tab and its empty page.
  const routes = [
    { key: 'DRAFTS', title: drafts() },
    { key: 'PLANNED', title: scheduled() },
    { key: 'SENT', title: sent() },
  ];
  return (
    <View testID="DRAFTS_SCREEN" style={[$screen, { backgroundColor, paddingTop: top }]}>
      <Title />
      <TabBar routes={routes} index={index} onIndexChange={setIndex} />
      <View style={$screen}>
        <Pager index={index} onIndexChange={setIndex} canSwipe>
          <DraftsList />
          <EmptyState.Drafts type="PLANNED" />
          <SentList />
        </Pager>
        {index === 0 && platformName === 'ios' && <SwipeBackWorkaround />}
      </View>
      <LinearGradient
        colors={adaptable(key, DRAFTS_OVERVIEW_DARK_GRADIENT, DRAFTS_OVERVIEW_LIGHT_GRADIENT)}
        locations={FADE}
        style={$fade}
      />
    </View>
  );
}

/**
 * The back button is positioned absolutely, so it takes no room in the row and the heading stays
 * in the middle of the screen.
 */
function Title() {
  const leave = useLeaveRoute();
  const { t } = useLocalization();
  const { ink: color } = useColours();
  const labels = useControlLabels();
  return (
    <View style={$title}>
      <Text
        role="heading"
        preset="Body"
        weight="semiBold"
        align="center"
        numberOfLines={1}
        text={t.drafts.title()}
        color={color}
      />
      <Press onPress={leave} hitSlop={BIG_HIT_SLOP} label={labels.back} style={$back}>
        <StackSheet.Back size={24} />
      </Press>
    </View>
  );
}

/**
 * Covers the left edge of the first page: on iOS a swipe from there closes the screen, and the pager would take it
 * otherwise. Other systems have no such swipe, and the cover would only take presses from the list.
 */
const SwipeBackWorkaround = () => <View style={$edge} />;

/**
 * The stops of the gradient, rising from 0 to 1. There must be as many as colours, in the dark and
 * in the light gradient.
 */
const FADE = [0, 0.55, 0.65, 0.7, 0.85, 1] as const;

const $screen: ViewStyle = { flex: 1 };
/**
 * The padding keeps a long title clear of the back button, whose icon ends at 12 + 24 = 36.
 */
const $title: ViewStyle = { height: 52, justifyContent: 'center', paddingHorizontal: 56 };
const $back: ViewStyle = { position: 'absolute', left: 12 };
/**
 * Fills the height of the view around the pager and not of the screen, so the title and the tabs
 * stay free.
 */
const $edge: ViewStyle = { position: 'absolute', left: 0, top: 0, bottom: 0, width: 30 };
/**
 * Without `pointerEvents` this layer, drawn last and over everything, would take the touches meant
 * for the lists and tabs.
 */
const $fade: ViewStyle = { ...StyleSheet.absoluteFill, pointerEvents: 'none' };
