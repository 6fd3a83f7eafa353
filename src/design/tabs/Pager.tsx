import { Children, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, GestureStateManager, PointerType, usePanGesture } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { setInert } from '@/platform/inert';
import { CLIPPED } from '../theme/constants';

const MOVE = { duration: 260, easing: Easing.out(Easing.cubic) };

type Props = {
  children: ReactNode;
  index: number;
  /** Called after each swipe, also if it has ended on the page on which it began. */
  onIndexChange?: (index: number) => void;
  canSwipe?: boolean;
  /** Mount each page only when it is first shown. */
  isLazy?: boolean;
};

/** Pages side by side, each as wide as the pager. Pages stay mounted while others are shown. */
export function Pager({ children, index, onIndexChange, canSwipe = false, isLazy = false }: Props) {
  const pages = Children.toArray(children);
  const place = useSharedValue(index);
  const start = useSharedValue(index);
  const width = useSharedValue(1);
  const [opened, setOpened] = useState([index]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  const openNeighbours = () => setOpened((known) => [...new Set([...known, index - 1, index + 1])]);

  useEffect(() => {
    place.set(withTiming(index, MOVE));
  }, [index, place]);

  const last = pages.length - 1;
  const swipe = usePanGesture({
    enabled: canSwipe,
    maxPointers: 1,
    activeOffsetX: [-14, 14],
    failOffsetY: [-14, 14],
    onBegin: ({ handlerTag, pointerType }) => {
      // Dragging with the mouse selects text and must not change the page.
      if (pointerType === PointerType.MOUSE) GestureStateManager.fail(handlerTag);
    },
    onActivate: () => {
      start.set(Math.round(place.get()));
      // A swipe already shows the next page.
      if (isLazy) scheduleOnRN(openNeighbours);
    },
    onUpdate: ({ translationX }) => {
      place.set(Math.min(last, Math.max(0, start.get() - translationX / width.get())));
    },
    onDeactivate: ({ velocityX }) => {
      // The page that the swipe would reach within 0.15 seconds at its last speed.
      const thrown = Math.round(place.get() - (velocityX / width.get()) * 0.15);
      const target = Math.min(last, start.get() + 1, Math.max(0, start.get() - 1, thrown));
      place.set(withTiming(target, MOVE));
      if (onIndexChange) scheduleOnRN(onIndexChange, target);
    },
  });

  const $moved = useAnimatedStyle(() => ({ transform: [{ translateX: `${place.get() * -100}%` }] }));
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="auto">
      <View style={$window} onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width || 1)}>
        <Animated.View style={[StyleSheet.absoluteFill, $moved]}>
          {pages.map((page, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages never change places
            <Page key={position} position={position} isShown={position === index}>
              {(!isLazy || opened.includes(position)) && page}
            </Page>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

function Page({ position, isShown, children }: { position: number; isShown: boolean; children: ReactNode }) {
  const view = useRef<HostInstance>(null);
  useLayoutEffect(() => setInert(view.current, !isShown), [isShown]);
  return (
    <View ref={view} aria-hidden={!isShown} style={[$page, { left: `${position * 100}%` }]}>
      {children}
    </View>
  );
}

const $window: ViewStyle = { flex: 1, ...CLIPPED };
const $page: ViewStyle = { position: 'absolute', top: 0, bottom: 0, width: '100%' };
