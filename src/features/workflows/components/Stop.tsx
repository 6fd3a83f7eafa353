import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';

/** The round button with which a running workflow is stopped. */
export function Stop({ label, onPress }: { label: string; onPress: () => void }) {
  const { ground: color, ink: backgroundColor } = useColours();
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
