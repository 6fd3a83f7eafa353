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
  /** Whether it stands below a text instead of overlapping a bubble. */
  isApart?: boolean;
  children: ReactNode;
};

/** The frame of a reaction. Its border separates it from the bubble that it overlaps. */
export function Chip({ label, onPress, onLongPress, isSelected, isApart, children }: Props) {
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
      style={[$chip, { borderColor, backgroundColor: isSelected ? accent : plain }, isApart && $apart]}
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
/** A margin in place of the border, which would be a ring on the frame around the first message of a thread. */
const $apart: ViewStyle = { minWidth: 30, height: 24, margin: 2, borderWidth: 0 };
