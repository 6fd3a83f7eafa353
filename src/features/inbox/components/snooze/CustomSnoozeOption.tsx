import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { Checkbox } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';

const variants = { 'date-time': icons.calendarClock, 'time-duration': icons.hourglass, weekdays: icons.calendar };

type Props = {
  variant: keyof typeof variants;
  label: string;
  sublabel: string;
  checked: boolean;
  onPress: () => void;
};

/** One way to choose a time, such as a date or a weekday. */
export function CustomSnoozeOption({ variant, label, sublabel, checked, onPress }: Props) {
  const { hint, ink } = useColours();
  const Icon = variants[variant];
  return (
    <Press role="radio" checked={checked} onPress={onPress} style={$row}>
      <Icon width={24} height={24} color={checked ? ink : hint} />
      <View style={$texts}>
        <Text preset="Body mb" weight="medium" numberOfLines={1} text={label} color={ink} />
        <Text preset="Text xxs" weight="regular" numberOfLines={1} text={sublabel} color={hint} />
      </View>
      <Checkbox variant="circle" size={18.5} checked={checked} style={$round} />
    </Press>
  );
}

const $row: ViewStyle = { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12 };
const $texts: ViewStyle = { flex: 1, minWidth: 0, gap: 2 };
const $round: ViewStyle = { borderRadius: 10 };
