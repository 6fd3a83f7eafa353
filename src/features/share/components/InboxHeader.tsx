import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';
import { shareBridge } from '@/platform/shareBridge';

/** Leads back to the app that shares. */
export function InboxHeader() {
  const { key } = useTheme();
  const { top } = useSafeAreaInsets();
  const labels = useControlLabels();
  return (
    <View style={[$row, { marginTop: top }]}>
      <Press feedback="dim" hitSlop={BIG_HIT_SLOP} label={labels.close} onPress={shareBridge.close}>
        <icons.x size={24} color={adaptable(key, colors.text.primary, colors.lightmode.text.black)} />
      </Press>
    </View>
  );
}

const $row: ViewStyle = { height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 };
