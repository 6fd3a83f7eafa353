import type { ReactNode } from 'react';
import Svg, { Circle } from 'react-native-svg';
import { usePaint } from './usePaint';

/** The round ground that large illustrations stand on. */
export const Scene = ({ children }: { children: ReactNode }) => (
  <Svg width={148} height={120} viewBox="0 0 148 120" aria-hidden>
    <Circle cx={74} cy={62} r={54} fill={usePaint().ground} />
    {children}
  </Svg>
);
