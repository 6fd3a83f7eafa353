/*
 * Lays out a confirmation inside a bottom sheet and leaves all behaviour to its caller. The `ref`
 * goes straight to the sheet, so that the caller can close it from its own `onPress`. Texts and
 * button start from defaults, which the props of the route can override.
 */
import type { Ref } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { BottomSheet } from '../sheet/BottomSheet';
import type { SheetHandle } from '../sheet/sheetContext';
import { $presets } from '../text/presets';
import { Text } from '../text/Text';
import { colors } from '../theme/colors';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';
import type { ConfirmParams } from './types';

/**
 * `onConfirmed` is excluded because the caller decides when it runs; this component knows only
 * `onPress`.
 */
type Props = Omit<ConfirmParams, 'onConfirmed'> & {
  ref: Ref<SheetHandle>;
  onPress: () => void;
  isLoading?: boolean;
};

/** The content of a confirmation: title, description and a button. */
export function ConfirmSheet({ ref, titleProps, descriptionProps, buttonProps, onPress, isLoading }: Props) {
  const { hint, ink } = useColours();
  // The inset counts as at least 10: an inset of 34 gives a padding of 34 + 24 = 58, none gives 10
  // + 24 = 34.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={ref} label={titleProps?.text?.toString()}>
      <BottomSheet.Container style={$container}>
        <View style={[$content, { paddingBottom: Math.max(bottom, 10) + 24 }]}>
          <Text role="heading" preset="Display xxs" weight="semiBold" color={ink} {...titleProps} />
          <Text
            preset="Text sm"
            weight="regular"
            color={hint}
            {...descriptionProps}
            style={[$description, descriptionProps?.style]}
          />
          <CorvalineButton
            {...buttonProps}
            isLoading={isLoading}
            onPressed={onPress}
            customContainerStyle={[$button, buttonProps?.customContainerStyle]}
            customTextStyle={[$label, buttonProps?.customTextStyle]}
          />
        </View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

/**
 * The sheet is as high as its content.
 */
const $container: ViewStyle = { height: 'auto' };
const $content: ViewStyle = { paddingTop: 24, paddingHorizontal: 16 };
const $description: TextStyle = { marginTop: 8, marginBottom: 24 };
/**
 * Styles in `buttonProps` come later in the array and win over this one, whereas its `onPressed`
 * and `isLoading` are always replaced.
 */
const $button: ViewStyle = { backgroundColor: colors.lunar.alert };
const $label: TextStyle = {
  ...$presets.Body,
  fontWeight: typography.weights.semiBold,
  color: colors.text.primary,
};
