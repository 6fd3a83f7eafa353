/*
 * Three drawings in SVG, each a set of shapes inside a `Scene`. Their main colours come from
 * `usePaint`, and only the white details are fixed. Later shapes cover earlier ones, so the order
 * of the elements matters.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Scene } from '@/design/images/Scene';
import { usePaint } from '@/design/images/usePaint';
import { colors } from '@/design/theme/colors';

/**
 * A sheet with three lines of text, the last one shorter, and a pencil over its lower part. The
 * white triangle repeats the pencil's first two points, so it lightens just the tip.
 */
export function Paper() {
  const { card, edge, line, accent } = usePaint();
  return (
    <Scene>
      <Rect x={40} y={24} width={60} height={76} rx={9} fill={card} stroke={edge} strokeWidth={1.5} />
      <Path d="M52 42h36M52 54h36M52 66h16" stroke={line} strokeWidth={4} strokeLinecap="round" />
      <Path d="m76 92 3-13 27-27a4 4 0 0 1 5.7 0l4.3 4.3a4 4 0 0 1 0 5.7L89 89Z" fill={accent} />
      <Path d="m76 92 3-13 10 10Z" fill={colors.greyscale.white} opacity={0.6} />
    </Scene>
  );
}

/**
 * The clock covers the place where a sixth day would stand, and its rim in the card's colour sets
 * it off from the page. Its hands meet in the centre: from y 79 down 9 to 88, the circle's `cy`.
 */
export function Calendar() {
  const { card, edge, line, accent } = usePaint();
  return (
    <Scene>
      <Rect x={36} y={30} width={70} height={66} rx={10} fill={card} stroke={edge} strokeWidth={1.5} />
      <Path d="M36 40a10 10 0 0 1 10-10h50a10 10 0 0 1 10 10v8H36Z" fill={accent} />
      <Path d="M54 24v12M88 24v12" stroke={line} strokeWidth={5} strokeLinecap="round" />
      <Path d="M49 61h7M67 61h7M86 61h7M49 75h7M67 75h7" stroke={line} strokeWidth={6} strokeLinecap="round" />
      <Circle cx={102} cy={88} r={17} fill={accent} stroke={card} strokeWidth={3} />
      <Path
        d="M102 79v9l6 4"
        stroke={colors.greyscale.white}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Scene>
  );
}

/**
 * The dashes of 1 with round ends look like dots. The three faces share the point 118 26, the
 * nose, so move it in all of them.
 */
export function Plane() {
  const { card, edge, line, accent } = usePaint();
  return (
    <Scene>
      <Path
        d="M28 92c14 4 25-1 30-11"
        stroke={line}
        strokeWidth={3.5}
        strokeDasharray="1 8"
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M118 26 34 58l26 11Z" fill={card} stroke={edge} strokeWidth={1.5} strokeLinejoin="round" />
      <Path d="M118 26 60 69l2 24 12-14Z" fill={accent} opacity={0.55} />
      <Path d="M118 26 74 79l25 12Z" fill={accent} />
    </Scene>
  );
}
