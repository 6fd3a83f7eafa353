/*
 * Draws a fixed 132 by 108 vector picture that mixes theme colours from usePaint with the note's
 * own colours. The tilted card comes first, so the note lies over its left edge.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '../theme/colors';
import { usePaint } from './usePaint';

/** A sticky note, shown while there are no notes. */
export function NotesIllustration() {
  const { ground, card, edge, line, accent } = usePaint();
  // These two are read without the theme key, so the note looks the same in every theme while its
  // surroundings change.
  const { note, dark } = colors.note;
  return (
    <Svg width={132} height={108} viewBox="0 0 132 108" aria-hidden>
      <Circle cx={66} cy={56} r={50} fill={ground} />
      <G rotation={8} originX={84} originY={48}>
        <Rect x={60} y={24} width={48} height={48} rx={8} fill={card} stroke={edge} strokeWidth={1.5} />
      </G>
      <Path d="M35 34h40a8 8 0 0 1 8 8v28L69 84H35a8 8 0 0 1-8-8V42a8 8 0 0 1 8-8Z" fill={note} />
      <Path d="M83 70h-8a6 6 0 0 0-6 6v8Z" fill={dark} fillOpacity={0.45} />
      <Path d="M38 48h34M38 58h34M38 68h18" stroke={dark} strokeWidth={4} strokeLinecap="round" />
      <Path d="M112 18v9M107.5 22.5h9" stroke={accent} strokeWidth={2.4} strokeLinecap="round" />
      <Circle cx={18} cy={34} r={3} fill={line} />
    </Svg>
  );
}
