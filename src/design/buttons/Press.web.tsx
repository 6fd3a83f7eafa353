import { useRef } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type KeyDownEvent,
  Pressable,
  View,
  type ViewStyle,
} from 'react-native';
import { LIST_MENU_ITEM_TOUCHABLE_OPACITY, TRANSITION_DURATION } from '../theme/constants';
import type { PressProps } from './Press.types';
import { withoutEvent } from './withoutEvent';
import { withoutRelease } from './withoutRelease';

/** If the mouse has moved further than this, in pixels, it dragged something and did not press. */
const DRAG = 8;

type Mouse = { pageX: number; pageY: number; preventDefault: () => void };

const feedbackStyles = {
  none: () => undefined,
  dim: () => ({ opacity: LIST_MENU_ITEM_TOUCHABLE_OPACITY }),
  shrink: (scale) => ({ transform: [{ scale }] }),
} satisfies Record<NonNullable<PressProps['feedback']>, (scale: number) => ViewStyle | undefined>;

/**
 * The control that was pressed last. If the first click of a double click closes a screen, the second one would press
 * the control below, and is ignored.
 */
let lastPressed: unknown;

/**
 * The base of everything that can be pressed. Uses click events, so that it
 * also works with keyboards and screen readers.
 */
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

  const press = ({ nativeEvent: end, currentTarget }: Partial<GestureResponderEvent>) => {
    const from = start.current;
    start.current = null;
    // How often the mouse has clicked in a row. A key press has no clicks and no position, and `start` can be left over
    // from a mouse button that was released elsewhere.
    const clicks = end && 'detail' in end ? Number(end.detail) : 0;
    if (end && clicks > 0 && from && Math.hypot(end.pageX - from.pageX, end.pageY - from.pageY) > DRAG) return;
    if (clicks > 1 && lastPressed !== currentTarget) return;
    lastPressed = currentTarget;
    onPress?.();
  };

  const pressByKey = (event: KeyDownEvent) => {
    const isWanted = event.nativeEvent.key === missingKeys[role];
    if (!isWanted || event.target !== event.currentTarget || rest.disabled) return;
    event.preventDefault();
    // A held key repeats: a switch would end in a random position.
    if (!event.nativeEvent.repeat) onPress?.();
  };

  return (
    <Pressable
      {...rest}
      // A spread, because the types know only the events of phones.
      {...{ onMouseDown: take }}
      {...(missingKeys[role] && { onKeyDown: pressByKey })}
      role={role === 'none' ? undefined : role}
      aria-label={label}
      aria-checked={checked}
      // Screen readers ignore `aria-selected` on buttons.
      {...(role === 'button' ? { 'aria-pressed': selected } : { 'aria-selected': selected })}
      aria-expanded={expanded}
      aria-hidden={isHidden}
      // Without `onPress` the keyboard has nothing to do here: keys cannot cause a long press.
      tabIndex={isHidden || !onPress || role === 'none' ? -1 : undefined}
      onPress={press}
      onPressIn={withoutEvent(onPressIn)}
      onPressOut={withoutEvent(onPressOut)}
      onLongPress={onLongPress && withoutRelease(onLongPress)}
      style={({ pressed }) => [$smooth, style, pressed && feedbackStyles[feedback](activeScale)]}
    >
      {hitSlop && <View style={[$slop, outwards(hitSlop)]} />}
      {children}
    </Pressable>
  );
}

/**
 * Keys that press a control of this role, but which react-native-web leaves out: it supports the space bar only for
 * buttons, and expects the browser to handle Enter on links, which browsers only do for those with an address.
 */
const missingKeys: { [Role in NonNullable<PressProps['role']>]?: string } = {
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  menuitem: ' ',
  option: ' ',
  link: 'Enter',
};

const outwards = ({ top = 0, right = 0, bottom = 0, left = 0 }: Insets): ViewStyle => ({
  top: -top,
  right: -right,
  bottom: -bottom,
  left: -left,
});

/** Browsers do not support `hitSlop`, so an invisible layer around the control receives the touches. */
const $slop: ViewStyle = { position: 'absolute' };

const $smooth = {
  transitionProperty: 'opacity, transform',
  transitionDuration: `${TRANSITION_DURATION}ms`,
} as ViewStyle;
