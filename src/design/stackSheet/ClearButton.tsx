/*
 * Draws a cross in a small circle and passes presses on to `onPress`. The hit slop lets presses
 * slightly outside the circle count too, since 15 points are hard to hit.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { useColours } from '../theme/useColours';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle>; isHidden?: boolean };

/** The small round button that clears a field. */
export function ClearButton({ onPress, style, isHidden }: Props) {
  const { card: cross, faintest: backgroundColor } = useColours();
  const labels = useControlLabels();
  return (
    <View style={$faint}>
      <Press
        keepsFocus
        isHidden={isHidden}
        onPress={onPress}
        hitSlop={MEDIUM_HIT_SLOP}
        label={labels.clear}
        style={[$circle, { backgroundColor }, style]}
      >
        <Icon name="x" size={11} color={cross} strokeWidth={3} />
      </Press>
    </View>
  );
}

/**
 * Set on the wrapper, so circle and cross fade together and a `style` from the caller, which goes
 * to the button, does not replace it.
 */
const $faint: ViewStyle = { opacity: 0.7 };
const $circle: ViewStyle = {
  width: 15,
  height: 15,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
  marginRight: 12,
  top: 1,
};
