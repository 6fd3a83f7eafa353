import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HostInstance, Keyboard, useWindowDimensions, type ViewStyle } from 'react-native';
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
  const [edges, setEdges] = useState({ top: Number.POSITIVE_INFINITY, bottom: Number.POSITIVE_INFINITY });
  const { top: inset } = useSafeAreaInsets();
  const { height } = useWindowDimensions();

  const measure = () => {
    if (isOpen) area.current?.measureInWindow((_x, top, _width, size) => setEdges({ top, bottom: top + size }));
  };
  const measureAgain = useEffectEvent(measure);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text field moves when the window's height changes
  useEffect(() => measureAgain(), [isOpen, height]);
  useEffect(() => {
    // The button for a mention opens the suggestions before the keyboard, which moves the text field up.
    const listener = Keyboard.addListener('keyboardDidShow', () => measureAgain());
    return () => listener.remove();
  }, []);

  const lowerEdge = isAtEnd ? edges.bottom - LAST_LINE : edges.top;
  const room = lowerEdge - (isInSheet ? inset : getConversationHeaderHeight(inset)) - GAP;
  const place: ViewStyle = {
    bottom: isAtEnd ? LAST_LINE : '100%',
    maxHeight: Math.max(MIN_HEIGHT, Math.min(room, NOTE_MAX_SUGGESTIONS_HEIGHT)),
  };
  return { area, place, onLayout: measure };
}
