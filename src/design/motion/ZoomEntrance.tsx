/*
 * Scales its content up when it appears and down when it disappears.
 */
import type { ReactNode } from 'react';
import { Motion } from './Motion';
import { ZoomIn, ZoomOut } from './presets';

type Props = { children?: ReactNode; duration?: number; exitDuration?: number };

/**
 * The default of `exitDuration` reads `duration`, so `duration={400}` alone sets both.
 */
export function ZoomEntrance({ children, duration = 200, exitDuration = duration }: Props) {
  return (
    <Motion entering={ZoomIn.duration(duration)} exiting={ZoomOut.duration(exitDuration)}>
      {children}
    </Motion>
  );
}
