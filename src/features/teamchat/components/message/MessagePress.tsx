import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { ActionsKey } from '@/design/buttons/ActionsKey';
import { withoutRelease } from '@/design/buttons/withoutRelease';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { HIGHLIGHT_DELAY } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

type Props = {
  /**
   * The text of the message, for the label of its hidden button: screen readers have to say to which message it belongs.
   */
  about?: string;
  /** Draws a frame, for the first message of a thread. */
  isFramed?: boolean;
  /** Opens the thread of the message. */
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * The pressable row of a message. Not a button, as `Press` would be: it contains links, files and reactions, and a
 * button must not contain other controls.
 */
export function MessagePress({ about, isFramed = false, onPress, onLongPress, style, children }: Props) {
  const { t } = useLocalization();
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
      unstable_pressDelay={HIGHLIGHT_DELAY}
      onPress={onPress && withHaptic(onPress)}
      onLongPress={onLongPress && withoutRelease(withHaptic(onLongPress))}
      style={({ pressed }) => [
        $row,
        isFramed && $frame,
        pressed && (onPress || onLongPress) && { backgroundColor: pressedColor },
        style,
      ]}
    >
      {children}
      <ActionsKey
        about={about}
        label={onLongPress ? undefined : t.teamChat.messageActions.new.thread()}
        onPress={onLongPress ?? onPress}
      />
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
