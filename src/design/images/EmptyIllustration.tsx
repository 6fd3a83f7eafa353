import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

/** The colours of all illustrations. */
export function usePaint() {
  const { key } = useTheme();
  const { accent, line } = useColours();
  return {
    ground: adaptable(key, colors.lunar.dark130, colors.greyscale.grey950),
    card: adaptable(key, colors.lunar.dark150, colors.greyscale.white),
    edge: line,
    line: adaptable(key, colors.lunar.dark420, colors.greyscale.grey780),
    accent,
  };
}

/** Two empty cards, shown for an empty list. */
export function EmptyIllustration() {
  const { ground, card, edge, line, accent } = usePaint();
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

/** Two speech bubbles, shown while there are no direct chats. */
export function DirectsIllustration() {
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
