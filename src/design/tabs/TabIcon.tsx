/*
 * Draws the icon of a tab as SVG paths in a box of 28 by 28. TabIcon finds the glyph for the
 * route, gives it the colour and both flags, and draws the dot over it. The inbox and chat glyphs
 * leave a gap in their upper right corner for the dot; the star and the profile ignore isUnread.
 */
import type { ComponentType } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import type { TabRoute } from '@/core/navigation/types';
import { colors } from '../theme/colors';

type Glyph = { color: string; isFocused: boolean; isUnread: boolean };

/** SVG path of the upper right corner: round, or with a gap for the dot of unread messages. */
const corner = (isUnread: boolean) => (isUnread ? 'H16.8A5.9 5.9 0 0 0 24 12.2' : 'H19a5 5 0 0 1 5 5');
/** The same for outlines, which have no line around the gap. */
const openCorner = (isUnread: boolean) => (isUnread ? 'H16.6M24 12.4' : 'H19a5 5 0 0 1 5 5');

/**
 * The corner is inserted after the start at 9 5. Each variant must end at x 24, because the path
 * goes straight down from there.
 */
function InboxGlyph({ color, isFocused, isUnread }: Glyph) {
  if (isFocused)
    return (
      <>
        <Path
          fill={color}
          d={`M9 5${corner(isUnread)}V13.8H18.9a2 2 0 0 0-1.8 1.1l-.5 1a1 1 0 0 1-.9.6h-3.4a1 1 0 0 1-.9-.6l-.5-1a2 2 0 0 0-1.8-1.1H4V10a5 5 0 0 1 5-5Z`}
        />
        <Path
          fill={color}
          d="M4 15.7h5.1l.7 1.4a2.8 2.8 0 0 0 2.5 1.5h3.4a2.8 2.8 0 0 0 2.5-1.5l.7-1.4H24V18a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5Z"
        />
      </>
    );
  return (
    <Path
      {...line(color)}
      d={`M9 5${openCorner(isUnread)}V18a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5V10a5 5 0 0 1 5-5M4 14.8h5.1l1.4 2.8h7l1.4-2.8H24`}
    />
  );
}

/**
 * Ends at 9 5, where the bubble began, but leaves out the Z. The filled form adds it; in an
 * outline with a gap it would draw a line back to 24 12.4.
 */
const BUBBLE_FOOT = 'V15.6a5 5 0 0 1-5 5H14l-4 3.2a.8.8 0 0 1-1.3-.6V20.6A5 5 0 0 1 4 15.6V10a5 5 0 0 1 5-5';
const dots = [9.9, 14, 18.1];
/**
 * Each circle consists of two half arcs, because a single arc cannot end where it starts. For x 14
 * it goes from 12.8 to 15.2 and back.
 */
const dotHoles = dots.map((x) => `M${x - 1.2} 12.9a1.2 1.2 0 1 0 2.4 0a1.2 1.2 0 1 0-2.4 0`).join('');

function TeamchatGlyph({ color, isFocused, isUnread }: Glyph) {
  // With evenodd the circles inside the bubble become holes. The outline below draws the same
  // circles as filled dots.
  if (isFocused)
    return <Path fill={color} fillRule="evenodd" d={`M9 5${corner(isUnread)}${BUBBLE_FOOT}Z${dotHoles}`} />;
  return (
    <>
      <Path {...line(color)} d={`M9 5${openCorner(isUnread)}${BUBBLE_FOOT}`} />
      <Path fill={color} d={dotHoles} />
    </>
  );
}

const STAR = 'M14 4.6l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.1-5.9 3.1 1.2-6.5-4.8-4.6 6.6-.9Z';

/**
 * The fill must follow the spread, which sets it to none. The stroke remains when the star is
 * filled, so its outer size does not change.
 */
const ReviewsGlyph = ({ color, isFocused }: Glyph) => (
  <Path {...line(color)} fill={isFocused ? color : 'none'} d={STAR} />
);

const ProfileGlyph = ({ color, isFocused }: Glyph) => (
  <>
    <Circle {...line(color)} fill={isFocused ? color : 'none'} cx={14} cy={9.4} r={4.4} />
    <Path
      {...line(color)}
      fill={isFocused ? color : 'none'}
      d="M5.6 22.2c0-3.7 3.8-5.6 8.4-5.6s8.4 1.9 8.4 5.6c0 .5-.4.9-.9.9h-15c-.5 0-.9-.4-.9-.9Z"
    />
  </>
);

/**
 * The Record type demands a glyph for each TabRoute, so a new route without one does not compile.
 */
const glyphs: Record<TabRoute, ComponentType<Glyph>> = {
  Home: InboxGlyph,
  'Team Chat': TeamchatGlyph,
  Reviews: ReviewsGlyph,
  Profile: ProfileGlyph,
};

type Props = { route: TabRoute; color: string; isFocused: boolean; isUnread?: boolean };

/** The icon of a tab. It is filled if the tab is open, and has a dot if there is something unread. */
export function TabIcon({ route, color, isFocused, isUnread = false }: Props) {
  const Glyph = glyphs[route];
  return (
    <Svg width={28} height={28} viewBox="0 0 28 28">
      <Glyph color={color} isFocused={isFocused} isUnread={isUnread} />
      {isUnread && <Circle cx={22.5} cy={6.5} r={3.9} fill={colors.common.error} />}
    </Svg>
  );
}

const line = (color: string) =>
  ({ stroke: color, strokeWidth: 1.8, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' }) as const;
