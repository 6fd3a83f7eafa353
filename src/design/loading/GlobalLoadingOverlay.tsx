import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut, ReduceMotion } from 'react-native-reanimated';
import { sleep } from '@/core/helpers/sleep';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { GLOBAL_LOADING_OVERLAY_LAYOUT_ANIMATION_CONFIG } from '../theme/layoutAnimations';
import { LoadingOverlay } from './LoadingOverlay';

const GlobalLoadingOverlayContext = createContext({ show: () => {}, hide: () => {} });

export const useGlobalLoadingOverlay = () => use(GlobalLoadingOverlayContext);

type Props = PropsWithChildren<{ enteringDuration?: number; exitingDuration?: number }>;

/** One loading layer above everything, visible while at least one holder asks for it. */
export function GlobalLoadingOverlayProvider({ children, enteringDuration = 250, exitingDuration = 250 }: Props) {
  const [holders, setHolders] = useState(0);
  const [isStart, setIsStart] = useState(true);

  function change(step: number) {
    setTimeout(() => prepareLayoutAnimation(GLOBAL_LOADING_OVERLAY_LAYOUT_ANIMATION_CONFIG));
    setHolders((count) => Math.max(0, count + step));
  }
  const overlay = {
    show: () => change(1),
    hide() {
      setIsStart(false);
      change(-1);
    },
  };
  const entering = FadeIn.duration(enteringDuration).reduceMotion(ReduceMotion.Never);
  return (
    <GlobalLoadingOverlayContext value={overlay}>
      {children}
      {holders > 0 && (
        <Animated.View
          style={styles.layer}
          // At the start the launch picture goes over into it: a fade would let the first screen shine through.
          entering={isStart ? undefined : entering}
          exiting={FadeOut.duration(exitingDuration).reduceMotion(ReduceMotion.Never)}
        >
          <LoadingOverlay />
        </Animated.View>
      )}
    </GlobalLoadingOverlayContext>
  );
}

/** Keeps the layer up while mounted, and 200 ms longer, so that it does not blink when the next holder takes over. */
export function GlobalLoadingOverlay() {
  const { show, hide } = useGlobalLoadingOverlay();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one request for each mount, whichever functions it began with
  useEffect(() => {
    show();
    return () => {
      void sleep(200).then(hide);
    };
  }, []);
  return null;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10_000_000_000_000_000, pointerEvents: 'none' },
});
