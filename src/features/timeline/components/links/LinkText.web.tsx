import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { withoutRelease } from '@/design/buttons/withoutRelease';
import { PlainText } from '@/design/text/PlainText';
import type { LinkTextProps } from './LinkText.types';

/** In ms. A press that lasts longer is a long press. */
const LONG = 500;

/**
 * After a long touch the browser selects the word and opens its own menu, often before `LONG` is over. This must not end
 * the press.
 */
const LONG_PRESS_OF_BROWSER = ['selectionchange', 'contextmenu'];

const getType = (event?: GestureResponderEvent) => (event?.nativeEvent as { type?: string } | undefined)?.type ?? '';

/** A pressable part of a text. In the browser a text has no `onLongPress`, so this uses a timer. */
export function LinkText({ text, style, onPress, onLongPress }: LinkTextProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isTouch = useRef(false);
  /** Whether the press was long, or ended because it selected text. The click that follows must not open the link. */
  const isUsed = useRef(false);

  const start = (event: GestureResponderEvent) => {
    isTouch.current = getType(event) === 'touchstart';
    isUsed.current = false;
    timer.current = setTimeout(() => {
      isUsed.current = true;
      withoutRelease(onLongPress)(event);
    }, LONG);
  };
  const stop = () => {
    isTouch.current = false;
    clearTimeout(timer.current);
  };
  const cancel = () => {
    isUsed.current = true;
    stop();
  };
  useEffect(() => () => clearTimeout(timer.current), []);

  const browserOnly = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter') return;
      // The message around the link would stay pressed: the key is released in the tab that opens.
      event.stopPropagation();
      // A held key repeats: each repetition would open the link again.
      if (!event.repeat) onPress();
    },
    onStartShouldSetResponder: () => true,
    onResponderGrant: start,
    onResponderRelease: stop,
    onResponderTerminate: cancel,
    // Optional, because the types do not know that this gets an event.
    onResponderTerminationRequest: (event?: GestureResponderEvent) =>
      !isTouch.current || !LONG_PRESS_OF_BROWSER.includes(getType(event)),
    onContextMenu: (event: Event) => {
      if (isTouch.current) event.preventDefault();
    },
  };

  return (
    <PlainText role="link" style={style} onPress={() => !isUsed.current && onPress()} {...browserOnly}>
      {text}
    </PlainText>
  );
}
