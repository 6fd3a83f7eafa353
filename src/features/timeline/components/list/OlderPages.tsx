/*
 * Shows a spinner or a button to retry in a strip at the old end of the list, depending on
 * `isError` alone. It does not load anything itself: `OldestEnd` shows it while the last page has
 * not been reached and passes `onRetry` through.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Spinner } from '@/design/loading/Spinner';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** Shown beyond the oldest loaded entry while older ones load, or with a button to try again after a failure. */
export function OlderPages({ isError, onRetry }: { isError: boolean; onRetry: () => void }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  return (
    <View style={$place}>
      {isError ? (
        <Press onPress={onRetry} hitSlop={BIG_HIT_SLOP}>
          <Text
            preset="Text sm"
            weight="semiBold"
            text={t.common.retry()}
            color={adaptable(key, colors.primary.blue480, colors.primary.blue400)}
          />
        </Press>
      ) : (
        <Spinner color={adaptable(key, colors.lunar.dark740, colors.greyscale.grey490)} />
      )}
    </View>
  );
}

/**
 * The fixed height is the same for both states, so the entries do not shift when a load fails or
 * starts again.
 */
const $place: ViewStyle = { height: 56, alignItems: 'center', justifyContent: 'center' };
