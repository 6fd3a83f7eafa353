import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { ActionsKey } from '@/design/buttons/ActionsKey';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

type Props = {
  /** The words in it: a keyboard that comes to its actions says whose they are. */
  about?: string;
  /** The head of a thread stands in a box of its own. */
  isFramed?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * The row of a message. It is no button, as `Press` would be: it holds links, files and reactions that are pressed
 * themselves.
 */
export function MessagePress({ about, isFramed = false, onPress, onLongPress, style, children }: Props) {
  const { key } = useTheme();
  const { softLine } = useColours();
  const pressedColor = adaptable(key, colors.lunar.dark130, colors.greyscale.grey950);
  const $frame: ViewStyle = {
    ...$framed,
    backgroundColor: adaptable(key, colors.lunar.dark130, colors.greyscale.grey980),
    borderColor: softLine,
  };
  return (
    <Pressable
      accessible={false}
      focusable={false}
      tabIndex={-1}
      onPress={onPress && withHaptic(onPress)}
      onLongPress={onLongPress && withHaptic(onLongPress)}
      style={({ pressed }) => [
        $row,
        isFramed && $frame,
        pressed && (onPress || onLongPress) && { backgroundColor: pressedColor },
        style,
      ]}
    >
      {children}
      <ActionsKey about={about} onPress={onLongPress} />
    </Pressable>
  );
}

const $row: ViewStyle = {
  marginHorizontal: 8,
  paddingHorizontal: 8,
  paddingVertical: 10,
  borderRadius: borders.base,
  cursor: 'auto',
};
const $framed: ViewStyle = { paddingHorizontal: 16, borderWidth: 1, borderRadius: borders.stack };
