/*
 * Draws a fixed vector image whose colours come from `usePaint`, apart from the white dots. Shapes
 * are painted in the order they are written, so the accent bubble has to follow the card bubble
 * that it overlaps. Size and view box agree, which makes one path unit one layout unit.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { usePaint } from '@/design/images/usePaint';
import { colors } from '@/design/theme/colors';

/** Two speech bubbles, shown while there are no direct chats. */
export function DirectsIllustration() {
  // `ground` fills the disc behind both bubbles, and `line` draws the two strokes that stand for
  // text.
  const { ground, card, edge, line, accent } = usePaint();
  return (
    <Svg width={132} height={108} viewBox="0 0 132 108" aria-hidden>
      <Circle cx={66} cy={56} r={50} fill={ground} />
      <Path
        d="M30 26h42a10 10 0 0 1 10 10v14a10 10 0 0 1-10 10H42l-11 9c-1.5 1.2-3 .4-3-1.5V58a10 10 0 0 1-8-10V36a10 10 0 0 1 10-10Z"
        fill={card}
        stroke={edge}
        strokeWidth={1.5}
      />
      <Path d="M34 38.5h34M34 48h20" stroke={line} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M68 50h36a10 10 0 0 1 10 10v12a10 10 0 0 1-8 9.8V92c0 1.9-1.5 2.7-3 1.5L92 82H68a10 10 0 0 1-10-10V60a10 10 0 0 1 10-10Z"
        fill={accent}
      />
      <Circle cx={75} cy={66} r={3.2} fill={colors.greyscale.white} />
      <Circle cx={86} cy={66} r={3.2} fill={colors.greyscale.white} />
      <Circle cx={97} cy={66} r={3.2} fill={colors.greyscale.white} />
    </Svg>
  );
}
