/*
 * Places the player bar and the footer at the bottom of the screen and moves them in two
 * independent ways. `isShown` slides the whole block, while `isFilm` slides only the bar. Both
 * parts stay mounted when they are out of sight, so they are also closed to touches, screen
 * readers or the keyboard as needed.
 */
import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColours } from '@/design/theme/useColours';
import { setInert } from '@/platform/inert';
import { Footer } from './Footer';
import { PlayerBar } from './PlayerBar';

const SLIDE = { duration: 300 };
/** How far the controls move down to be out of sight. */
const AWAY = 150;

type Props = ComponentProps<typeof Footer> &
  ComponentProps<typeof PlayerBar> & {
    isShown: boolean;
    /** The keyboard has reached a control. If the controls are hidden, show them. */
    onFocus: () => void;
    isFilm: boolean;
  };

/** The footer. A video has the player bar above it. */
export function BottomBlock({ isShown, onFocus, isFilm, attachment, conversationId, variant, ...player }: Props) {
  const { card: backgroundColor } = useColours();
  const { bottom } = useSafeAreaInsets();
  const bar = useRef<HostInstance>(null);
  // The bar is still there when the file is not a video, so it is made inert. A layout effect does
  // this before the new state is painted.
  useLayoutEffect(() => setInert(bar.current, !isFilm), [isFilm]);
  // The inset is added because the footer is taller by it: with an inset of 34 the block moves
  // 184.
  const away = AWAY + bottom;
  // Hiding starts after 100 ms, showing at once.
  const $block = useAnimatedStyle(() => ({
    transform: [{ translateY: isShown ? withTiming(0, SLIDE) : withDelay(100, withTiming(away, SLIDE)) }],
  }));
  // The other way round: the bar waits 150 ms before it rises for a video, but leaves at once.
  const $player = useAnimatedStyle(() => ({
    transform: [{ translateY: isFilm ? withDelay(150, withTiming(0, SLIDE)) : withTiming(AWAY, SLIDE) }],
  }));
  return (
    <Animated.View
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'box-none' : 'none'}
      onFocus={onFocus}
      style={[$place, $block]}
    >
      <Animated.View ref={bar} aria-hidden={!isFilm} style={[{ backgroundColor }, $player]}>
        <PlayerBar {...player} />
      </Animated.View>
      <View style={$front}>
        <Footer attachment={attachment} conversationId={conversationId} variant={variant} />
      </View>
    </Animated.View>
  );
}

const $place: ViewStyle = { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1 };
/**
 * Keeps the footer in front, so the bar disappears behind it.
 */
const $front: ViewStyle = { zIndex: 1 };
