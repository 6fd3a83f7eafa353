import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { ActionsKey } from '@/design/buttons/ActionsKey';

type Props = {
  /** The words in it: a keyboard that comes to its actions says whose they are. */
  about?: string;
  children?: ReactNode;
  onLongPress?: () => void;
  onDoublePress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const DOUBLE = 300;

/**
 * Takes the long and the double press of a message. It is no button, as `Press` would be: it holds text that can be
 * selected and links that can be pressed.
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
      onLongPress={onLongPress && withHaptic(onLongPress)}
      style={[$plain, style]}
    >
      {children}
      <ActionsKey about={about} onPress={onLongPress} />
    </Pressable>
  );
}

const $plain: ViewStyle = { cursor: 'auto' };
