/*
 * Shows the notification preferences in groups, each with a switch for phones, and above them the
 * controls that concern this device. Preferences and do-not-disturb state come from two hooks
 * called here, and a loading view stands in until the preferences are there. A switch passes its
 * whole item back to the hook, which holds the settings the list is drawn from.
 */
import { View, type ViewStyle } from 'react-native';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { SectionedList } from '@/design/lists/SectionedList';
import { PreferenceToggle } from '@/design/shared/PreferenceToggle';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { Loading } from '@/design/sheet/Loading';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import type { NotificationPreference, NotificationPreferenceGroup } from '@/model/notification';
import { RenewNotificationSubscription } from '../components/RenewNotificationSubscription';
import { SectionTitle } from '../components/SectionTitle';
import { ToggleDoNotDisturb } from '../components/ToggleDoNotDisturb';
import { useDoNotDisturb } from '../hooks/useDoNotDisturb';
import { useNotificationSettings } from '../hooks/useNotificationSettings';
import { isEnabledOnPhone } from '../logic/notificationPreferences';

/** Chooses which notifications the user gets on phones, and can turn off all of them on this one. */
export default function NotificationSettingsScreen() {
  const { t } = useLocalization();
  // Serves both the back button and the settings hook, so the hook can close the screen as well.
  const leave = useLeaveRoute();
  // Load it here, together with the preferences: a switch that appears later would move the others down during a press.
  const doNotDisturb = useDoNotDisturb();
  // The settings are missing until they have been loaded, which selects the loading view below.
  // For an item, isEnabledOnPhone has three results: true, false, or undefined if phones cannot
  // get it. An available item that is off gives false and can be switched; an unavailable one
  // gives undefined, so it shows as off and gets no handler, which disables the switch.
  const { settings, toggle, refresh } = useNotificationSettings(leave);
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.profile.notifications()} BackIcon={StackSheet.Exit} onBackPress={leave} />
      {settings ? (
        <SectionedList<NotificationPreferenceGroup, NotificationPreference>
          data={settings}
          childrenKey="items"
          estimatedItemHeight={80}
          contentContainerStyle={$content}
          renderScrollComponent={renderSheetScroll}
          onRefresh={refresh}
          ListHeaderComponent={
            <>
              <RenewNotificationSubscription />
              <ToggleDoNotDisturb {...doNotDisturb} />
            </>
          }
          renderHeader={({ item }) => (
            <View style={$section}>
              <SectionTitle title={item.title} />
            </View>
          )}
          renderItem={({ item }) => (
            <PreferenceToggle
              title={item.title}
              description={item.description}
              value={isEnabledOnPhone(item) ?? false}
              // Phones cannot get some notifications, such as those that only exist as mails.
              onChange={isEnabledOnPhone(item) === undefined ? undefined : () => toggle(item)}
            />
          )}
        />
      ) : (
        <View style={$loading}>
          <Loading />
        </View>
      )}
    </StackSheet.Container>
  );
}

/**
 * The bottom space lets the last switch scroll clear of the lower edge.
 */
const $content: ViewStyle = { paddingTop: 4, paddingBottom: 80 };
/**
 * Sets a group apart from the switches of the one before it.
 */
const $section: ViewStyle = { marginTop: 16 };
/**
 * Fills the height left below the header, so that the loading view has the same room as the list
 * that replaces it.
 */
const $loading: ViewStyle = { flex: 1 };
