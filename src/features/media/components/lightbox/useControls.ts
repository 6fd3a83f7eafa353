import { useEffect, useRef, useState } from 'react';

const HIDE_AFTER = 7000;
/** The second tap of a double one enlarges the picture and nothing else, also when the first has opened it. */
const TAP_PAUSE = 300;

/** The controls over the pages: they come in, leave by themselves once armed, and answer to taps. */
export function useControls() {
  const [isVisibleFooter, setIsVisibleFooter] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastTap = useRef(0);

  const disarm = () => clearTimeout(timer.current);
  const arm = () => {
    disarm();
    timer.current = setTimeout(() => setIsVisibleFooter(false), HIDE_AFTER);
  };
  const toggle = () => {
    const now = Date.now();
    if (now - lastTap.current < TAP_PAUSE) return;
    lastTap.current = now;
    disarm();
    setIsVisibleFooter((isVisible) => !isVisible);
  };

  useEffect(() => {
    lastTap.current = Date.now();
    setIsVisibleFooter(true);
    timer.current = setTimeout(() => setIsVisibleFooter(false), HIDE_AFTER);
    return () => clearTimeout(timer.current);
  }, []);

  return { isVisibleFooter, arm, disarm, toggle };
}
