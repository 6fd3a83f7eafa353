import { createContext, type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { sleep } from '@/core/helpers/sleep';
import { afterSplash } from '@/platform/afterSplash';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { Motion } from '../motion/Motion';
import { FadeOut, ReduceMotion } from '../motion/presets';
import { GLOBAL_LOADING_OVERLAY_LAYOUT_ANIMATION_CONFIG } from '../theme/layoutAnimations';
import { LoadingOverlay } from './LoadingOverlay';

const GlobalLoadingOverlayContext = createContext({ show: () => {}, hide: () => {}, enterLightScreen: () => () => {} });

const useGlobalLoadingOverlay = () => use(GlobalLoadingOverlayContext);

/**
 * A loading screen above the whole app, visible while at least one `GlobalLoadingOverlay` is mounted. Its background
 * appears at once, so that the next screen is not visible through it. Only the spinner fades in.
 */
export function GlobalLoadingOverlayProvider({ children }: PropsWithChildren) {
  const holders = useRef(0);
  const lightScreens = useRef(0);
  const [isVisible, setIsVisible] = useState(false);
  const [isLight, setIsLight] = useState(false);

  function change(step: number) {
    // For the change after this one. The loading screen itself has to cover the app at once.
    setTimeout(() => prepareLayoutAnimation(GLOBAL_LOADING_OVERLAY_LAYOUT_ANIMATION_CONFIG));
    holders.current = Math.max(0, holders.current + step);
    setIsVisible(holders.current > 0);
    // The colour does not change while the loading screen is visible.
    if (!holders.current) setIsLight(lightScreens.current > 0);
  }

  const overlay = {
    show: () => change(1),
    hide: () => change(-1),
    enterLightScreen() {
      lightScreens.current += 1;
      if (!holders.current) setIsLight(true);
      return () => {
        lightScreens.current -= 1;
      };
    },
  };

  return (
    <GlobalLoadingOverlayContext value={overlay}>
      {children}
      {isVisible && (
        <Motion style={styles.layer} exiting={FadeOut.duration(250).reduceMotion(ReduceMotion.Never)}>
          <LoadingOverlay isLight={isLight} />
        </Motion>
      )}
    </GlobalLoadingOverlayContext>
  );
}

/**
 * Shows the loading screen while it is mounted and 200 ms longer, so that it does not flicker if another one is mounted
 * right afterwards. While the splash screen covers the app, it waits: most starts are finished by then.
 */
export function GlobalLoadingOverlay() {
  const { show, hide } = useGlobalLoadingOverlay();
  // biome-ignore lint/correctness/useExhaustiveDependencies: calls `show` and `hide` once for each mount
  useEffect(() => {
    let isShown = false;
    const callOff = afterSplash(() => {
      isShown = true;
      show();
    });
    return () => {
      callOff();
      if (isShown) void sleep(200).then(hide);
    };
  }, []);
  return null;
}

/** For screens that are always light. The loading screen after them is light as well, so that nothing flashes dark. */
export function useLightScreen() {
  const { enterLightScreen } = useGlobalLoadingOverlay();
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts the screen once
  useEffect(() => enterLightScreen(), []);
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1_000_000_000, pointerEvents: 'none' },
});
