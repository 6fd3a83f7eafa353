import { useRef } from 'react';
import { type GestureResponderEvent, type Insets, Pressable, View, type ViewStyle } from 'react-native';
import { LIST_MENU_ITEM_TOUCHABLE_OPACITY } from '../theme/constants';
import type { PressProps } from './Press.types';

/** A mouse that moved further than this was dragging a sheet, a row or a list. */
const DRAG = 8;

const place = (event: GestureResponderEvent) => ({ x: event.nativeEvent.pageX, y: event.nativeEvent.pageY });

const feedbackStyles = {
  none: undefined,
  dim: { opacity: LIST_MENU_ITEM_TOUCHABLE_OPACITY },
  shrink: { transform: [{ scale: 0.95 }] },
} satisfies Record<NonNullable<PressProps['feedback']>, ViewStyle | undefined>;

/** Everything that takes a press. In the browser it listens to clicks: so it also hears keyboards and screen readers. */
export function Press({
  feedback = 'none',
  role = 'button',
  label,
  checked,
  selected,
  expanded,
  isHidden,
  keepsFocus,
  hitSlop,
  children,
  style,
  onPress,
  onPressIn,
  onPressOut,
  ...rest
}: PressProps) {
  const start = useRef<{ x: number; y: number }>(null);

  const press = (event: GestureResponderEvent) => {
    const from = start.current;
    start.current = null;
    const to = place(event);
    if (from && Math.hypot(to.x - from.x, to.y - from.y) > DRAG) return;
    onPress?.();
  };

  return (
    <Pressable
      {...rest}
      {...(keepsFocus && { onMouseDown: stay })}
      role={role === 'none' ? undefined : role}
      aria-label={label}
      aria-checked={checked}
      aria-selected={selected}
      aria-expanded={expanded}
      aria-hidden={isHidden}
      tabIndex={isHidden ? -1 : undefined}
      onPress={press}
      onPressIn={(event) => {
        start.current = place(event);
        onPressIn?.();
      }}
      onPressOut={onPressOut}
      style={({ pressed }) => [$smooth, style, pressed && feedbackStyles[feedback]]}
    >
      {hitSlop && <View style={[$slop, outwards(hitSlop)]} />}
      {children}
    </Pressable>
  );
}

const stay = (event: { preventDefault: () => void }) => event.preventDefault();

const outwards = ({ top = 0, right = 0, bottom = 0, left = 0 }: Insets): ViewStyle => ({
  top: -top,
  right: -right,
  bottom: -bottom,
  left: -left,
});

/** The browser knows no touch extension: an invisible layer takes the presses around the control. */
const $slop: ViewStyle = { position: 'absolute' };

const $smooth = { transitionProperty: 'opacity, transform', transitionDuration: '100ms' } as ViewStyle;
