import { type StyleProp, View, type ViewStyle } from 'react-native';
import { openDrawer } from '@/core/navigation/navigationService';
import { FiltersButton } from '@/design/headers/FiltersButton';
import { InboxSettingsButton } from '@/design/headers/InboxSettingsButton';
import { TitleButton } from '@/design/headers/TitleButton';

export type InboxTitleProps = { title?: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The title row of the inbox. A press on the name of the view opens the drawer with the other views. */
export function InboxTitle({ title = '', onPress = openDrawer, style }: InboxTitleProps) {
  return (
    <View testID="INBOX_HEADER" style={[$row, style]}>
      <TitleButton title={title} onPress={onPress} style={$title} />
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
