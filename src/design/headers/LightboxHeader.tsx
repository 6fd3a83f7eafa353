/*
 * Shows which attachment is open in the gallery: the file's name, below it the time if there is
 * one, and on the right a button that leaves the route. The caller passes plain values, and the
 * header formats the time and finds the way out by itself.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { Text } from '../text/Text';
import { BIG_HIT_SLOP, STACK_MODAL_BORDERS } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';

/**
 * Both may be missing: without a name the first line is empty, and without a timestamp the second
 * line is left out.
 */
type Props = { filename?: string; timestamp?: string | number | Date | null };

/** The header of the attachments gallery, with the file's name and a button that closes it. */
export const LightboxHeader = deepMemo(function LightboxHeader({ filename = '', timestamp }: Props) {
  const { ground, hint, ink: color, surface } = useColours();
  const leave = useLeaveRoute();
  const labels = useControlLabels();
  // Null and undefined give an empty text, which hides the line below the name. The check is not
  // for falsy values, so a timestamp of 0 is still formatted as a date.
  const time = useTimeText(() => (timestamp == null ? '' : new CorvalineDate(timestamp).formatForLightbox()));
  // The colours depend on the theme, so they are made during the render and laid over the fixed
  // `$bar`.
  const $colours = { backgroundColor: ground, borderColor: surface };
  return (
    <View style={[$bar, $colours]}>
      <View style={$texts}>
        <Text text={filename} preset="Body" weight="semiBold" color={color} numberOfLines={1} />
        {!!time && <Text text={time} preset="Text xxs" weight="medium" color={hint} numberOfLines={1} />}
      </View>
      <Press feedback="dim" onPress={leave} hitSlop={BIG_HIT_SLOP} label={labels.close}>
        <icons.x width={20} height={20} color={color} />
      </Press>
    </View>
  );
});

/**
 * The shared modal borders come first, so that the values below win where both set the same key.
 * The bar can grow beyond 56, as this is a minimum and not a fixed height.
 */
const $bar: ViewStyle = {
  ...STACK_MODAL_BORDERS,
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 56,
  marginTop: 10,
  paddingHorizontal: 16,
  paddingVertical: 8,
  borderBottomWidth: 1,
  zIndex: 100,
};
/**
 * Takes the width that the close button leaves, so a long name is cut off on its one line and does
 * not push the button out. The margin keeps the two 16 apart.
 */
const $texts: ViewStyle = { flex: 1, marginRight: 16 };
