import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, useCompetingGestures, usePanGesture } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { setInert } from '@/platform/inert';

const MOVE = { duration: 260, easing: Easing.out(Easing.cubic) };
/** A pull down that is longer or faster than this closes the lightbox. */
const CLOSING_DISTANCE = 120;
const CLOSING_SPEED = 900;

type Props = {
  /** The place of the page on screen. The places run from `first` to `last`, and pages keep theirs when others join. */
  place: number;
  first: number;
  last: number;
  width: number;
  height: number;
  canSwipe: boolean;
  /** Whether a pull down closes the lightbox. */
  canPull: boolean;
  renderPage: (place: number) => ReactNode;
  onMoveStart: () => void;
  /** Called with the page that shows after a swipe. */
  onMoveEnd: (place: number) => void;
  onClose: () => void;
};

/** Pages side by side. The first page is at the right end, and the next ones are to the left of it. */
export function LightboxPages(props: Props) {
  const { place, first, last, width, height, canSwipe, canPull, renderPage, onMoveStart, onMoveEnd, onClose } = props;
  const shown = useSharedValue(place);
  const start = useSharedValue(place);
  const pulled = useSharedValue(0);

  // Render the wanted page first and its neighbours a moment later, so that it shows sooner.
  const [hasNeighbours, setHasNeighbours] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasNeighbours(true), 100);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    shown.set(withTiming(place, MOVE));
  }, [place, shown]);

  const swipe = usePanGesture({
    enabled: canSwipe && last > first,
    maxPointers: 1,
    activeOffsetX: [-10, 10],
    failOffsetY: [-14, 14],
    onActivate: () => {
      start.set(Math.round(shown.get()));
      scheduleOnRN(onMoveStart);
    },
    onUpdate: ({ translationX }) => {
      const next = start.get() + translationX / width;
      // Beyond the first and the last page the pages follow the finger more slowly.
      const edge = Math.min(last, Math.max(first, next));
      shown.set(edge + (next - edge) / 3);
    },
    onDeactivate: ({ velocityX }) => {
      // Where the pages would be after another 0.15 s at this speed.
      const thrown = shown.get() + (velocityX / width) * 0.15;
      const from = start.get();
      const target = Math.min(last, from + 1, Math.max(first, from - 1, Math.round(thrown)));
      shown.set(withTiming(target, MOVE));
      scheduleOnRN(onMoveEnd, target);
    },
  });
  const pull = usePanGesture({
    enabled: canPull,
    maxPointers: 1,
    activeOffsetY: 14,
    failOffsetX: [-10, 10],
    onUpdate: ({ translationY }) => pulled.set(Math.max(0, translationY)),
    onDeactivate: ({ velocityY }) => {
      const isClosing = pulled.get() > CLOSING_DISTANCE || velocityY > CLOSING_SPEED;
      pulled.set(withTiming(isClosing ? height : 0, MOVE));
      if (isClosing) scheduleOnRN(onClose);
    },
  });
  const gesture = useCompetingGestures(swipe, pull);

  const $moved = useAnimatedStyle(() => ({
    opacity: 1 - pulled.get() / height,
    transform: [
      { translateX: shown.get() * width },
      { translateY: pulled.get() },
      { scale: 1 - (pulled.get() / height) * 0.3 },
    ],
  }));
  const pages = hasNeighbours ? [place - 1, place, place + 1].filter((page) => page >= first && page <= last) : [place];
  return (
    <GestureDetector gesture={gesture}>
      <View style={[$window, { width, height }]}>
        <Animated.View style={[StyleSheet.absoluteFill, $moved]}>
          {pages.map((page) => (
            <View
              key={page}
              // Otherwise the Tab key would reach the buttons of the pages beside this one.
              ref={(view) => setInert(view, page !== place)}
              aria-hidden={page !== place}
              style={[$page, { width, left: -page * width }]}
            >
              {renderPage(page)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const $window = { overflow: 'hidden' } as const;
const $page = { position: 'absolute', top: 0, bottom: 0 } as const;
