import { useRef } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type KeyDownEvent,
  Pressable,
  View,
  type ViewStyle,
} from 'react-native';
import { LIST_MENU_ITEM_TOUCHABLE_OPACITY } from '../theme/constants';
import type { PressProps } from './Press.types';
import { withoutEvent } from './withoutEvent';

/** A mouse that moved further than this was dragging a sheet, a row or a list. */
const DRAG = 8;

type Mouse = { pageX: number; pageY: number; preventDefault: () => void };

const feedbackStyles = {
  none: () => undefined,
  dim: () => ({ opacity: LIST_MENU_ITEM_TOUCHABLE_OPACITY }),
  shrink: (scale) => ({ transform: [{ scale }] }),
} satisfies Record<NonNullable<PressProps['feedback']>, (scale: number) => ViewStyle | undefined>;

/** The second click of a double click is none on what came to light when the first one closed its screen. */
let lastPressed: unknown;

/** Everything that takes a press. In the browser it listens to clicks: so it also hears keyboards and screen readers. */
export function Press({
  feedback = 'none',
  activeScale = 0.95,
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
  onLongPress,
  ...rest
}: PressProps) {
  const start = useRef<Mouse>(null);

  const take = (event: Mouse) => {
    start.current = event;
    if (keepsFocus) event.preventDefault();
  };

  /** A key hands the browser's own event over, which has no `nativeEvent`, and no place either. */
  const press = ({ nativeEvent: end, currentTarget }: Partial<GestureResponderEvent>) => {
    const from = start.current;
    start.current = null;
    if (from && end && Math.hypot(end.pageX - from.pageX, end.pageY - from.pageY) > DRAG) return;
    const isSecondClick = end !== undefined && 'detail' in end && Number(end.detail) > 1;
    if (isSecondClick && lastPressed !== currentTarget) return;
    lastPressed = currentTarget;
    onPress?.();
  };

  const pressBySpace = (event: KeyDownEvent) => {
    if (event.nativeEvent.key !== ' ' || event.target !== event.currentTarget || rest.disabled) return;
    event.preventDefault();
    onPress?.();
  };

  return (
    <Pressable
      {...rest}
      {...{ onMouseDown: take }}
      {...(choices.has(role) && { onKeyDown: pressBySpace })}
      role={role === 'none' ? undefined : role}
      aria-label={label}
      aria-checked={checked}
      aria-selected={selected}
      aria-expanded={expanded}
      aria-hidden={isHidden}
      tabIndex={isHidden ? -1 : undefined}
      onPress={press}
      onPressIn={withoutEvent(onPressIn)}
      onPressOut={withoutEvent(onPressOut)}
      onLongPress={
        onLongPress &&
        (({ nativeEvent }) => {
          if ('type' in nativeEvent && nativeEvent.type === 'touchstart') ignoreRelease();
          onLongPress();
        })
      }
      style={({ pressed }) => [$smooth, style, pressed && feedbackStyles[feedback](activeScale)]}
    >
      {hitSlop && <View style={[$slop, outwards(hitSlop)]} />}
      {children}
    </Pressable>
  );
}

/** The finger that holds something down lifts above what has come up there meanwhile: that is no press on it. */
const ignoreRelease = () =>
  window.addEventListener('touchend', (event) => event.preventDefault(), { capture: true, once: true, passive: false });

/** The toolkit lets the space bar press buttons only; whatever is chosen or switched wants it too. */
const choices = new Set<PressProps['role']>(['checkbox', 'radio', 'switch', 'tab', 'menuitem', 'option']);

const outwards = ({ top = 0, right = 0, bottom = 0, left = 0 }: Insets): ViewStyle => ({
  top: -top,
  right: -right,
  bottom: -bottom,
  left: -left,
});

/** The browser knows no touch extension: an invisible layer takes the presses around the control. */
const $slop: ViewStyle = { position: 'absolute' };

const $smooth = { transitionProperty: 'opacity, transform', transitionDuration: '100ms' } as ViewStyle;
