/*
 * Draws a fixed 132 by 108 vector picture in the colours of usePaint. The tilted group comes
 * before the upright page, so the page covers the photo's right edge.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { usePaint } from './usePaint';

/** A photo and a document, shown while there are no files. */
export function FilesIllustration() {
  const { ground, card, edge, line, accent } = usePaint();
  // The page's outline cuts its corner from (90, 30) to (106, 46), and the accent fold has the
  // same two end points. Move both paths together.
  return (
    <Svg width={132} height={108} viewBox="0 0 132 108" aria-hidden>
      <Circle cx={66} cy={56} r={50} fill={ground} />
      <G rotation={-8} originX={44} originY={50}>
        <Rect x={20} y={28} width={56} height={44} rx={8} fill={card} stroke={edge} strokeWidth={1.5} />
        <Circle cx={34} cy={41} r={4.5} fill={accent} />
        <Path d="M27 64l12-13 9 9 7-7 13 11Z" fill={line} />
      </G>
      <Path
        d="M66 30h24l16 16v38a8 8 0 0 1-8 8H66a8 8 0 0 1-8-8V38a8 8 0 0 1 8-8Z"
        fill={card}
        stroke={edge}
        strokeWidth={1.5}
      />
      <Path d="M90 30v10a6 6 0 0 0 6 6h10Z" fill={accent} />
      <Path d="M68 58h28M68 68h28M68 78h16" stroke={line} strokeWidth={4} strokeLinecap="round" />
    </Svg>
  );
}
