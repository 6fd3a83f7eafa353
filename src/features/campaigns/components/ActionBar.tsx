/*
 * Draws two buttons side by side in a bar fixed to the bottom edge. It keeps no state: the presses
 * go to the two callbacks, and the labels and colours come from the current language and theme.
 */
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { Animations } from '@/design/motion/Animations';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

type Props = { onChangeTime: () => void; onSend: () => void };

/** The buttons at the bottom of the open campaign. */
export function ActionBar({ onChangeTime, onSend }: Props) {
  const { changeTime, send } = useLocalization().t.campaigns.actions;
  const { key } = useTheme();
  const { accent, ground, ink, surface } = useColours();
  const { bottom } = useSafeAreaInsets();
  // Only what depends on the theme or the device is built here, the rest is in `$row`. An inset of
  // 34 gives a padding of 34, while a device without an inset still gets 20.
  const $bar: ViewStyle = {
    paddingBottom: Math.max(bottom, 20),
    backgroundColor: ground,
    borderTopColor: surface,
  };
  return (
    <View style={$place}>
      <Animations.SlideVertical>
        <View style={[$row, $bar]}>
          <CorvalineButton
            label={changeTime()}
            onPressed={onChangeTime}
            style={$half}
            customContainerStyle={[
              $bordered,
              {
                backgroundColor: 'transparent',
                borderColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey870),
              },
            ]}
            customTextStyle={[$label, { color: ink }]}
          />
          <CorvalineButton
            label={send()}
            onPressed={onSend}
            style={$half}
            customContainerStyle={[$bordered, { backgroundColor: accent, borderColor: accent }]}
            customTextStyle={$label}
          />
        </View>
      </Animations.SlideVertical>
    </View>
  );
}

/**
 * The bar takes no room in the layout and lies over what is beneath it, so scrolling content needs
 * its own space at the end.
 */
const $place: ViewStyle = { position: 'absolute', left: 0, right: 0, bottom: 0 };
const $row: ViewStyle = { flexDirection: 'row', gap: 13, paddingTop: 16, paddingHorizontal: 16, borderTopWidth: 1 };
/**
 * Both buttons get equal shares: in a row 390 wide, (390 − 2 × 16 − 13) / 2 = 172.5 each.
 */
const $half: ViewStyle = { flex: 1 };
/** For both buttons. Otherwise the outlined one would be wider. */
const $bordered: ViewStyle = { borderWidth: 1 };
/**
 * The outlined button adds `ink` to this, because its label stands on the bar's own background.
 */
const $label = { ...$presets['Text sm'], fontWeight: weights.semiBold };
