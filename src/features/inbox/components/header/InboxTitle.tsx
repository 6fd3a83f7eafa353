import { View, type ViewStyle } from 'react-native';
import { openDrawer } from '@/core/navigation/navigationService';
import { FiltersButton } from '@/design/headers/FiltersButton';
import { InboxSettingsButton } from '@/design/headers/InboxSettingsButton';
import { TitleButton } from '@/design/headers/TitleButton';

/** The title row of the inbox. A press on the name of the view opens the drawer with the other views. */
export function InboxTitle({ title }: { title: string }) {
  return (
    <View testID="INBOX_HEADER" style={$row}>
      <TitleButton title={title} onPress={openDrawer} style={$title} />
      <View style={$buttons}>
        <InboxSettingsButton style={$settings} />
        <FiltersButton />
      </View>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 };
const $title: ViewStyle = { flex: 1, marginRight: 8 };
const $buttons: ViewStyle = { flex: 0.3, flexDirection: 'row', justifyContent: 'flex-end' };
const $settings: ViewStyle = { marginRight: 16 };
