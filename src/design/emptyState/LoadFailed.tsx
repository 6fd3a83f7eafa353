/*
 * Shows an icon, two general error texts and a button that calls `onRetry`. It keeps no state: the
 * caller starts the new attempt and replaces this view once that succeeds. The cause of the
 * failure is not shown.
 */
import { View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/i18n/useLocalization';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { LIGHT_COLOURS, useColours } from '../theme/useColours';

type Props = {
  onRetry: () => void;
  /** The screen is light in every theme. */
  isAlwaysLight?: boolean;
  /**
   * Applied after the defaults, so it can replace the padding of 32.
   */
  style?: ViewStyle;
};

/** Shown instead of what could not be loaded, so that a failure does not look like an empty list. */
export function LoadFailed({ onRetry, isAlwaysLight = false, style }: Props) {
  const themed = useColours();
  // The hook above runs in either case, since hooks may not be called conditionally; its result is
  // just ignored for a screen that is always light. The button takes the accent as its background.
  const { accent: backgroundColor, hint: description, ink: title } = isAlwaysLight ? LIGHT_COLOURS : themed;
  const { t } = useLocalization();
  return (
    <View role="alert" style={[$column, style]}>
      <Icon name="cloudOff" size={40} color={description} />
      <Text preset="Body" weight="semiBold" align="center" text={t.errors.generic()} color={title} />
      <Text preset="Text sm" weight="regular" align="center" text={t.errors.genericMessage()} color={description} />
      <Press feedback="shrink" onPress={onRetry} hitSlop={MEDIUM_HIT_SLOP} style={[$button, { backgroundColor }]}>
        <Text preset="Text sm" weight="semiBold" text={t.common.retry()} color={colors.text.primary} />
      </Press>
    </View>
  );
}

const $column: ViewStyle = { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 };
const $button: ViewStyle = { marginTop: 12, paddingVertical: 10, paddingHorizontal: 20, borderRadius: borders.massive };
