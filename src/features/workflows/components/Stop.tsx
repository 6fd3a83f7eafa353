import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useTheme } from '@/design/theme/useTheme';

export function Stop({ label, onPress }: { label: string; onPress?: () => void }) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.text.primary, colors.lightmode.text.black);
  const color = adaptable(key, colors.lunar.dark60, colors.greyscale.white);
  return (
    <Press
      feedback="shrink"
      hitSlop={MEDIUM_HIT_SLOP}
      label={label}
      onPress={onPress}
      style={[$disc, { backgroundColor }]}
    >
      <icons.square size={10} color={color} fill={color} />
    </Press>
  );
}

const $disc: ViewStyle = { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' };
