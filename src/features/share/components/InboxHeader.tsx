/*
 * Lays out a fixed-height row below the top safe area with one icon button, whose press goes
 * straight to the share bridge; the header keeps no state of its own.
 */
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';
import { shareBridge } from '@/platform/shareBridge';

/** The header with a button that closes the share extension. */
export function InboxHeader() {
  const { ink } = useColours();
  // The inset becomes a margin, so it adds to the row's height: with an inset of 44 the header
  // takes up 44 + 48 = 92.
  const { top } = useSafeAreaInsets();
  const labels = useControlLabels();
  return (
    <View style={[$row, { marginTop: top }]}>
      <Press feedback="dim" hitSlop={BIG_HIT_SLOP} label={labels.close} onPress={shareBridge.close}>
        <icons.x size={24} color={ink} />
      </Press>
    </View>
  );
}

const $row: ViewStyle = { height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 };
