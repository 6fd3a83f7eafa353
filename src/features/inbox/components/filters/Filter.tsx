import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { getRowRole } from '@/design/quickActions/Menu';
import { Checkbox } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';

type Props = {
  title: string;
  /** For an option that a press turns on. A row without it opens a picker. */
  isChecked?: boolean;
  /** What was chosen in the picker. */
  selection?: string;
  onPress: () => void;
};

/** A row of the filters. */
export function Filter({ title, isChecked, selection, onPress }: Props) {
  const { faint, ink } = useColours();
  const isOption = isChecked !== undefined;
  const checkbox = { variant: 'circle', size: 16, checked: isChecked } as const;
  return (
    <Press feedback="dim" onPress={onPress} hitSlop={BESIDE} {...(isOption && getRowRole({ checkbox }))} style={$row}>
      <Text preset="Body mb" weight="regular" numberOfLines={1} text={title} color={ink} />
      <View style={$end}>
        {Boolean(selection) && (
          <Text preset="Text sm" weight="regular" numberOfLines={1} text={selection} color={faint} style={$selection} />
        )}
        {isOption ? (
          <Checkbox {...checkbox} style={[$round, isChecked && $ticked]} />
        ) : (
          <icons.chevronRight size={20} color={faint} />
        )}
      </View>
    </Press>
  );
}

/** Only sideways: there is no gap between the rows, so each would take presses from the one above it. */
const BESIDE = { left: BIG_HIT_SLOP.left, right: BIG_HIT_SLOP.right };

const $row: ViewStyle = { height: 38, flexDirection: 'row', alignItems: 'center', gap: 10 };
const $end: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 };
const $selection: TextStyle = { flexShrink: 1 };
const $round: ViewStyle = { borderRadius: 8 };
const $ticked: ViewStyle = { borderWidth: 0 };
