import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { withoutRelease } from '@/design/buttons/withoutRelease';
import { PlainText } from '@/design/text/PlainText';
import type { LinkTextProps } from './LinkText.types';

/** In ms. A press that lasts longer is a long press. */
const LONG = 500;

/** A pressable part of a text. In the browser a text has no `onLongPress`, so this uses a timer. */
export function LinkText({ text, style, onPress, onLongPress }: LinkTextProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const wasLong = useRef(false);

  const start = (event: GestureResponderEvent) => {
    wasLong.current = false;
    timer.current = setTimeout(() => {
      wasLong.current = true;
      withoutRelease(onLongPress)(event);
    }, LONG);
  };
  const stop = () => clearTimeout(timer.current);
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
    onResponderTerminate: stop,
  };

  return (
    <PlainText role="link" style={style} onPress={() => !wasLong.current && onPress()} {...browserOnly}>
      {text}
    </PlainText>
  );
}
