import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** In ms. */
const HIDE_AFTER = 7000;
/** In ms. A second tap within this time is a double tap, which zooms and must not toggle the controls. */
const TAP_PAUSE = 300;

/**
 * Whether the controls of the lightbox are visible. A tap toggles them; `arm` hides them after some seconds. `show` is for
 * keyboard users, who cannot tap.
 */
export function useControls() {
  const [isVisibleFooter, setIsVisibleFooter] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastTap = useRef(0);

  const disarm = () => clearTimeout(timer.current);
  const arm = () => {
    disarm();
    timer.current = setTimeout(() => setIsVisibleFooter(false), HIDE_AFTER);
  };
  const show = () => {
    setIsVisibleFooter(true);
    arm();
  };
  const toggle = () => {
    const now = Date.now();
    if (now - lastTap.current < TAP_PAUSE) return;
    lastTap.current = now;
    disarm();
    setIsVisibleFooter((isVisible) => !isVisible);
  };

  const start = useEffectEvent(show);
  useEffect(() => {
    // The second click of a double click on the file must not hide them at once.
    lastTap.current = Date.now();
    start();
    return () => clearTimeout(timer.current);
  }, []);

  return { isVisibleFooter, arm, disarm, show, toggle };
}
