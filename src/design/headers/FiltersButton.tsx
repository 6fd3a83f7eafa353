import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useLocalization } from '@/i18n/useLocalization';
import { Badge } from '../badge/Badge';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { inboxFilters } from './inboxFilters';

const open = withHaptic(() => openBottomSheet('Filters'));

export function FiltersButton() {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { ground } = useColours();
  const isFiltered = inboxFilters.useAppliedCount() !== 0;
  const color = adaptable(key, colors.text.primary, colors.lightmode.text.darkGrey);
  const $ring = { borderColor: ground };
  return (
    <Press
      feedback="shrink"
      onPress={open}
      hitSlop={TOUCH_AREA}
      label={t.filters.screenName()}
      // Not false: screen readers would then say "not pressed" while there are no filters.
      selected={isFiltered || undefined}
      testID="INBOX_HEADER_FILTERS"
    >
      <Icon name="slidersHorizontal" size={26} color={color} />
      <View pointerEvents="none" style={$corner}>
        <Badge count={isFiltered ? ' ' : 0} style={[$dot, $ring]} />
      </View>
    </Press>
  );
}

/** Ends before the settings button on its left, or a press on that button's edge would open the filters. */
const TOUCH_AREA = { ...BIG_HIT_SLOP, left: 8 };

/** Places the dot over the upper right corner of the button. */
const $corner: ViewStyle = { position: 'absolute', top: -5, right: -6 };
const $dot: ViewStyle = { width: 15, height: 15, borderWidth: 3, backgroundColor: colors.lunar.error };
