/*
 * Draws a fixed 132 by 108 vector picture with colours from usePaint, so it follows the theme.
 * Later shapes cover earlier ones: the ground, then the tilted card, then the straight card with
 * its dot and lines.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { usePaint } from './usePaint';

/** Two empty cards, shown for an empty list. */
export function EmptyIllustration() {
  const { ground, card, edge, line, accent } = usePaint();
  // The tilt turns around (60, 44), near the back card's centre (62, 43), so the card hardly
  // shifts.
  return (
    <Svg width={132} height={108} viewBox="0 0 132 108" aria-hidden>
      <Circle cx={66} cy={56} r={50} fill={ground} />
      <G rotation={-8} originX={60} originY={44}>
        <Rect x={24} y={26} width={76} height={34} rx={9} fill={card} stroke={edge} strokeWidth={1.5} />
      </G>
      <Rect x={30} y={46} width={80} height={36} rx={9} fill={card} stroke={edge} strokeWidth={1.5} />
      <Circle cx={47} cy={64} r={8.5} fill={accent} />
      <Path d="M63 59.5h34M63 69h22" stroke={line} strokeWidth={4} strokeLinecap="round" />
      <Path d="M108 18v9M103.5 22.5h9" stroke={accent} strokeWidth={2.4} strokeLinecap="round" />
      <Circle cx={18} cy={34} r={3} fill={line} />
    </Svg>
  );
}
