/*
 * Draws a file type as SVG layers on a 24-unit grid: a filled shape in the caller's colour, a
 * translucent white fold, and white strokes looked up by name in `marks`. A note takes the card
 * shape and goes without the fold.
 */
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/design/theme/colors';

export type FileIconName = 'document' | 'presentation' | 'spreadsheet' | 'pdf' | 'note' | 'file';

/**
 * The corner is cut from (14.6, 2) to (20, 7.4). `FOLD` starts at the same two points, so both
 * paths must change together.
 */
const PAGE = 'M7 2h7.6L20 7.4V20a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2Z';
const FOLD = 'M14.6 2 20 7.4h-3.9a1.5 1.5 0 0 1-1.5-1.5Z';
/**
 * Here the cut corner is at the bottom right, where `FOLD` would not fit.
 */
const CARD = 'M5 3h14a2 2 0 0 1 2 2v9.5L14.5 21H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2Z';

/** The white lines on the icon, as SVG paths. */
const marks: Record<FileIconName, string> = {
  document: 'M8.5 11.5h8M8.5 14.5h8M8.5 17.5h5',
  presentation: 'M8.5 18v-3M12.5 18v-7M16.5 18v-4.5',
  spreadsheet: 'M8.5 11.5h8v6.5h-8ZM8.5 14.75h8M12.5 11.5V18',
  pdf: 'M7.7 17.5v-5h1.1a1.4 1.4 0 0 1 0 2.8H7.7M11.4 12.5v5h.7a2.5 2.5 0 0 0 0-5ZM15.3 17.5v-5h2.4M15.3 15h1.9',
  note: 'M7.5 8.5h9M7.5 12h9M7.5 15.5h4',
  file: '',
};

/** The icon of a file type. */
export function FileIcon({ name, size, color }: { name: FileIconName; size: number; color: ColorValue }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      <Path d={name === 'note' ? CARD : PAGE} fill={color} />
      {name !== 'note' && <Path d={FOLD} fill={colors.greyscale.white} fillOpacity={0.55} />}
      <Path
        d={marks[name]}
        stroke={colors.greyscale.white}
        strokeWidth={1.3}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  );
}
