import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { openDrawer } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { FiltersButton } from '@/design/headers/FiltersButton';
import { InboxSettingsButton } from '@/design/headers/InboxSettingsButton';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';

export type InboxTitleProps = { title?: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The title row of the inbox. A press on the name of the view opens the drawer with the other views. */
export function InboxTitle({ title = '', onPress = openDrawer, style }: InboxTitleProps) {
  const color = useColours().ink;
  return (
    <View testID="INBOX_HEADER" style={[$row, style]}>
      <Press onPress={onPress} hitSlop={MEDIUM_HIT_SLOP} style={$title}>
        <Text
          preset="Display sm"
          weight="semiBold"
          numberOfLines={1}
          ellipsizeMode="tail"
          text={title}
          color={color}
          style={$text}
        />
        <View>
          <Icon name="chevronDown" size={16} color={color} />
        </View>
      </Press>
      <View style={$buttons}>
        <InboxSettingsButton style={$settings} />
        <FiltersButton />
      </View>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 };
const $title: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 };
const $text: TextStyle = { flexShrink: 1 };
const $buttons: ViewStyle = { flex: 0.3, flexDirection: 'row', justifyContent: 'flex-end' };
const $settings: ViewStyle = { marginRight: 16 };
