import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { borders } from '@/design/theme/borders';
import { ACTIVE_SCALE } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';

type Props = {
  label: string;
  onPress: () => void;
  onLongPress?: () => void;
  isSelected?: boolean;
  children: ReactNode;
};

/** The frame of a reaction. Its border separates it from the bubble that it overlaps. */
export function Chip({ label, onPress, onLongPress, isSelected, children }: Props) {
  const { accent, ground: borderColor, line: plain } = useColours();
  return (
    <Press
      feedback="shrink"
      activeScale={ACTIVE_SCALE}
      hitSlop={SLOP}
      label={label}
      selected={isSelected}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[$chip, { borderColor, backgroundColor: isSelected ? accent : plain }]}
    >
      {children}
    </Press>
  );
}

const SLOP = { top: 4, bottom: 8, left: 0, right: 0 };
const $chip: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
  minWidth: 34,
  height: 28,
  paddingHorizontal: 8,
  borderWidth: 2,
  borderRadius: borders.massive,
};
