import type { ReactNode } from 'react';
import { Motion } from '@/design/motion/Motion';
import { SlideInUp, SlideOutUp } from '@/design/motion/presets';

type Props = { children?: ReactNode; enterDuration?: number; exitDuration?: number };

/** Slides its children in from above, and out again the same way. */
export function SlideInUpVertical({ children, enterDuration = 350, exitDuration = 300 }: Props) {
  return (
    <Motion entering={SlideInUp.duration(enterDuration)} exiting={SlideOutUp.duration(exitDuration)}>
      {children}
    </Motion>
  );
}
