import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { PageProps } from './types';

const DOUBLE_TAP_SCALE = 2.5;
const MAX_SCALE = 5;
/** A touch that moves further than this is not a tap. */
const STILL = 10;
const QUICK = { duration: 200 };

export type ZoomableProps = { width: number; height: number; isZoomed: boolean };

type Props = ZoomableProps & Pick<PageProps, 'onPress' | 'onZoomChange'> & { children: ReactNode };

/** Zooms with two fingers or a double tap. One finger then moves the content. */
export function Zoomable({ children, width, height, isZoomed, onPress, onZoomChange }: Props) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  /** Zooms to a scale and moves the content to a position, or to the nearest one at which it fills the frame. */
  const settle = (to: number, toX: number, toY: number) => {
    'worklet';
    const maxX = (width * (to - 1)) / 2;
    const maxY = (height * (to - 1)) / 2;
    scale.set(withTiming(to, QUICK));
    x.set(withTiming(clamp(toX, -maxX, maxX), QUICK));
    y.set(withTiming(clamp(toY, -maxY, maxY), QUICK));
    scheduleOnRN(onZoomChange, to > 1);
  };
  const remember = () => {
    'worklet';
    start.set({ scale: scale.get(), x: x.get(), y: y.get() });
  };

  // Reset the zoom when the user leaves the page.
  useEffect(() => {
    if (isZoomed) return;
    scale.set(withTiming(1, QUICK));
    x.set(withTiming(0, QUICK));
    y.set(withTiming(0, QUICK));
  }, [isZoomed, scale, x, y]);

  const pinch = usePinchGesture({
    onActivate: remember,
    onUpdate: ({ scale: by, focalX, focalY }) => {
      const from = start.get();
      const next = clamp(from.scale * by, 0.8, MAX_SCALE);
      const growth = next / from.scale;
      scale.set(next);
      // Keep the point between the fingers in place.
      x.set(from.x * growth + (focalX - width / 2) * (1 - growth));
      y.set(from.y * growth + (focalY - height / 2) * (1 - growth));
    },
    onDeactivate: () => {
      const now = scale.get();
      settle(now < 1.05 ? 1 : now, x.get(), y.get());
    },
  });
  const pan = usePanGesture({
    enabled: isZoomed,
    maxPointers: 1,
    onActivate: remember,
    onUpdate: ({ translationX, translationY }) => {
      x.set(start.get().x + translationX);
      y.set(start.get().y + translationY);
    },
    onDeactivate: () => settle(scale.get(), x.get(), y.get()),
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDelay: 250,
    maxDistance: 40,
    onActivate: (tap) => {
      if (scale.get() > 1) return settle(1, 0, 0);
      const away = DOUBLE_TAP_SCALE - 1;
      settle(DOUBLE_TAP_SCALE, (width / 2 - tap.x) * away, (height / 2 - tap.y) * away);
    },
  });
  // Also runs for both taps of a double tap: waiting for a second one would delay every tap. `useControls` ignores the
  // second.
  const tap = useTapGesture({ maxDistance: STILL, onActivate: () => scheduleOnRN(onPress) });
  const gesture = useSimultaneousGestures(pinch, pan, doubleTap, tap);

  const $moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return (
    <GestureDetector gesture={gesture}>
      <View style={$frame}>
        <Animated.View style={[$content, $moved]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const $frame = { ...StyleSheet.absoluteFill, overflow: 'hidden' } as const;
/** No pointer events: in the browser a picture could be dragged out of the page. */
const $content = { ...StyleSheet.absoluteFill, pointerEvents: 'none' } as const;
