import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { ActionsKey } from '@/design/buttons/ActionsKey';
import { withoutRelease } from '@/design/buttons/withoutRelease';

type Props = {
  /**
   * The text of the message, for the label of its menu button: screen readers have to say to which message it belongs.
   */
  about?: string;
  children?: ReactNode;
  onLongPress?: () => void;
  onDoublePress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** In ms. Two presses within this time are a double press. */
const DOUBLE = 300;

/**
 * Handles long and double presses on a message. Not a button, as `Press` would be: it contains links and selectable
 * text, which do not work inside a button.
 */
export function BubblePress({ about, children, onLongPress, onDoublePress, style }: Props) {
  const lastPress = useRef(0);

  const press = () => {
    const now = Date.now();
    const isDouble = now - lastPress.current < DOUBLE;
    lastPress.current = isDouble ? 0 : now;
    if (isDouble && onDoublePress) withHaptic(onDoublePress)();
  };

  return (
    <Pressable
      accessible={false}
      focusable={false}
      tabIndex={-1}
      onPress={press}
      onLongPress={onLongPress && withoutRelease(withHaptic(onLongPress))}
      style={[$plain, style]}
    >
      {children}
      <ActionsKey about={about} onPress={onLongPress} />
    </Pressable>
  );
}

const $plain: ViewStyle = { cursor: 'auto' };
