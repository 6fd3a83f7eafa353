/*
 * Draws one sectioned list from useSettings between a fixed header and the version footer. Each
 * section's title goes to SectionHeader and each entry of its "data" to a Settings row, whose own
 * onPress is wrapped with a haptic. Pulling down calls refresh from useProfile, while the rows
 * come from useSettings. When the list mounts, it is entered in MainTabListRefs under the profile
 * route.
 */
import type { LegendListRef } from '@legendapp/list/react-native';
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Routes, TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { SectionedList } from '@/design/lists/SectionedList';
import { Divider } from '@/design/stackSheet/Divider';
import { MainTabListRefs } from '@/design/tabs/MainTabListRefs';
import { useColours } from '@/design/theme/useColours';
import { withConnectionToast } from '@/design/toasts/withConnectionToast';
import type { SettingsItem, SettingsSection } from '../actions/getSettings';
import { SectionTitle } from '../components/SectionTitle';
import { Settings } from '../components/Settings';
import { Version } from '../components/Version';
import { WorkspaceTab } from '../components/WorkspaceTab';
import { useProfile } from '../hooks/useProfile';
import { useSettings } from '../hooks/useSettings';

/**
 * Kept outside the component so that its identity is stable: React calls a ref function that
 * changes between renders with null and then with the list again. The null of an unmount is
 * ignored, so the entry is not removed here.
 */
const register = (list: LegendListRef | null) => {
  if (list) MainTabListRefs.add({ [Routes.Profile]: list });
};

/** The settings of the user and of the app. */
function ProfileScreen() {
  const { ground: backgroundColor } = useColours();
  const sections = useSettings();
  const { refresh } = useProfile();
  return (
    <View testID="PROFILE_SCREEN" style={[$screen, { backgroundColor }]}>
      <ScreenHeader.Profile />
      <View testID="SETTINGS_LIST" style={$screen}>
        <SectionedList<SettingsSection, SettingsItem>
          ref={register}
          data={sections}
          childrenKey="data"
          estimatedItemHeight={44}
          // Renders all rows at once, since there are only about fifteen.
          drawDistance={1000}
          contentContainerStyle={$content}
          onRefresh={refresh}
          renderHeader={({ item, index }) => <SectionHeader {...item} isFirst={index === 0} />}
          renderItem={({ item }) => <Settings {...item} onPress={withHaptic(item.onPress)} />}
          ListFooterComponent={<Version />}
        />
      </View>
    </View>
  );
}

/**
 * The first section has the workspace tab where the others have a line. A section without a title
 * gets no SectionTitle, so its line takes a bottom margin of 10 to keep the rows off it.
 */
function SectionHeader({ title, testID, isFirst }: Omit<SettingsSection, 'data'> & { isFirst: boolean }) {
  const backgroundColor = useColours().surface;
  return (
    <View>
      {isFirst ? <WorkspaceTab /> : <Divider style={[$line, { backgroundColor }, !title && $untitled]} />}
      {!!title && <SectionTitle title={title} testID={testID} />}
    </View>
  );
}

export default withConnectionToast(ProfileScreen, 'bottom');

const $screen: ViewStyle = { flex: 1 };
/**
 * The tab bar's height is added so that the last content can be scrolled clear of it, with 60 to
 * spare.
 */
const $content: ViewStyle = { paddingBottom: 60 + TAB_BAR_HEIGHT };
const $line: ViewStyle = { height: 1, marginTop: 10 };
const $untitled: ViewStyle = { marginBottom: 10 };
