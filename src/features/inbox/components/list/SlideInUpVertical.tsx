import type { ReactNode } from 'react';
import { Motion } from '@/design/motion/Motion';
import { SlideInUp, SlideOutUp } from '@/design/motion/presets';

const DURATION = 500;

/** Slides its children in from above, and out again the same way. */
export const SlideInUpVertical = ({ children }: { children: ReactNode }) => (
  <Motion entering={SlideInUp.duration(DURATION)} exiting={SlideOutUp.duration(DURATION)}>
    {children}
  </Motion>
);
