/*
 * Draws a button with a text label, and replaces it with a progress bar of the same shape while
 * `isLoading` is set. `styled` picks an accent from `accents`: without one the button is filled
 * and its label white, with one the background is transparent and the label takes the accent. Both
 * states share `$container`, so the button keeps its size when loading starts or ends.
 */
import { ActivityIndicator, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Text } from '../text/Text';
import { darken } from '../theme/darken';
import { deepMemo } from '../theme/deepMemo';
import { colorPalette } from '../theme/palette';
import { fonts } from '../theme/typography';
import { Press } from './Press';
import { Shimmer } from './Shimmer';

export enum CorvalineButtonStyle {
  DEFAULT = 0,
  RED = 1,
  GRAY = 2,
}

export type CorvalineButtonProps = {
  label?: string;
  onPressed?: () => void;
  styled?: CorvalineButtonStyle;
  disabled?: boolean;
  isLoading?: boolean;
  /** For the button's position. Use `customContainerStyle` for height, background and corners. */
  style?: StyleProp<ViewStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** The colours of buttons without a background: for the label, and for the shimmer while loading. */
const accents = {
  [CorvalineButtonStyle.DEFAULT]: undefined,
  [CorvalineButtonStyle.RED]: colorPalette.buttonRed,
  [CorvalineButtonStyle.GRAY]: colorPalette.buttonGray,
};

export const CorvalineButton = deepMemo(function CorvalineButton({
  label,
  onPressed,
  styled = CorvalineButtonStyle.DEFAULT,
  disabled = false,
  isLoading = false,
  style,
  customContainerStyle,
  customTextStyle,
  testID,
}: CorvalineButtonProps) {
  const labels = useControlLabels();
  const accent = accents[styled];
  // Later entries win. A height of 60 in `style` loses to the 48 of `$button`, but in
  // `customContainerStyle` it takes effect. A disabled RED button gets the `disabledInput`
  // background, because that entry follows the transparent one.
  const $container: StyleProp<ViewStyle> = [
    style,
    $button,
    accent ? { backgroundColor: colorPalette.transparent } : null,
    disabled ? { backgroundColor: colorPalette.disabledInput } : null,
    customContainerStyle,
  ];

  // A plain `View` takes the place of `Press`, so `onPressed` cannot run again while loading.
  if (isLoading) {
    // DEFAULT has no accent and falls back to the colour of its normal background.
    const color = accent ?? colorPalette.primary;
    return (
      <View style={[$container, $clipped]} role="progressbar" aria-label={label || labels.loading} aria-busy>
        <Shimmer color={color} highlight={darken(color, 0.1)} style={$shimmer} />
        <ActivityIndicator aria-hidden color={colorPalette.white} style={$spinner} />
      </View>
    );
  }
  return (
    <Press onPress={onPressed} disabled={disabled} style={$container} testID={testID}>
      <Text
        text={label}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={[$label, accent ? { color: accent } : null, customTextStyle]}
      />
    </Press>
  );
});

const $button: ViewStyle = {
  height: 48,
  backgroundColor: colorPalette.primary,
  borderRadius: 8,
  paddingHorizontal: 12,
  alignItems: 'center',
  justifyContent: 'center',
};
const $clipped: ViewStyle = { overflow: 'hidden' };
/**
 * Absolute, so that it fills the container despite the horizontal padding of 12 and leaves the
 * spinner centred.
 */
const $shimmer: ViewStyle = { position: 'absolute', top: 0, bottom: 0, width: '100%' };
const $spinner: ViewStyle = { height: 20, opacity: 0.9 };
const $label: TextStyle = {
  fontFamily: fonts.primary,
  fontSize: 15,
  lineHeight: 20,
  letterSpacing: 0,
  textAlign: 'center',
  textAlignVertical: 'center',
  includeFontPadding: false,
  color: colorPalette.white,
};
