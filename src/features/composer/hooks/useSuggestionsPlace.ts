import { useEffect, useRef, useState } from 'react';
import type { HostInstance, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getConversationHeaderHeight } from '@/design/headers/headerHeights';

/** The largest height; a longer list scrolls. */
const NOTE_MAX_SUGGESTIONS_HEIGHT = 200;
/** Two rows, even if there is no room for them. */
const MIN_HEIGHT = 80;
/** The last line of a text field and the space below it. */
const LAST_LINE = 26;
/** The smallest distance to the header or to the edge of the screen. */
const GAP = 8;
/** In ms. The interval at which the room is measured while there are suggestions. */
const MEASURING = 150;

type Options = {
  isOpen: boolean;
  /** Whether the caret is at the end of the text. */
  isAtEnd: boolean;
  /** Suggestions may cover the conversation's header only from a sheet above it. */
  isInSheet: boolean;
};

/**
 * Places suggestions directly above the line being written. Only the last line has a known position; while another one is
 * written, the suggestions are above the whole text field. Their height is limited to the room there.
 */
export function useSuggestionsPlace({ isOpen, isAtEnd, isInSheet }: Options) {
  const area = useRef<HostInstance>(null);
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);
  const [bottom, setBottom] = useState(Number.POSITIVE_INFINITY);
  const { top: inset } = useSafeAreaInsets();

  useEffect(() => {
    if (!isOpen) return;
    const measure = () =>
      area.current?.measureInWindow((_x, y, _width, height) => {
        setTop(y);
        setBottom(y + height);
      });
    measure();
    // No event reports all movements of the field: by the keyboard, by a sheet that follows it, or by a new line.
    const timer = setInterval(measure, MEASURING);
    return () => clearInterval(timer);
  }, [isOpen]);

  const lowerEdge = isAtEnd ? bottom - LAST_LINE : top;
  const room = lowerEdge - (isInSheet ? inset : getConversationHeaderHeight(inset)) - GAP;
  const place: ViewStyle = {
    bottom: isAtEnd ? LAST_LINE : '100%',
    maxHeight: Math.max(MIN_HEIGHT, Math.min(room, NOTE_MAX_SUGGESTIONS_HEIGHT)),
  };
  return { area, place };
}
