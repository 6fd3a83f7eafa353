/*
 * Draws one SVG picture for each conversation status and picks the right one through a lookup
 * table. The drawings take their theme colours from `usePaint` on render, so the table can hold
 * plain components instead of finished elements. In each drawing later shapes cover earlier ones,
 * so the order of the elements matters.
 */
import type { ComponentType } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { Scene } from '@/design/images/Scene';
import { usePaint } from '@/design/images/usePaint';
import { colors } from '@/design/theme/colors';
import type { ConversationStatusValue } from '@/model/conversation';

/**
 * The handle comes before the cup, because it starts at x = 92, inside the cup's right edge at 94,
 * and the cup has to cover that end. The white band lies over the cup's top 7 units.
 */
function Coffee() {
  const { card, edge, line, accent } = usePaint();
  return (
    <Scene>
      <Path
        d="M60 34c-5-6 5-9 0-16M75 34c-5-6 5-9 0-16"
        stroke={line}
        strokeWidth={3.5}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M92 54h9a12 12 0 0 1 0 24h-9" stroke={accent} strokeWidth={6} fill="none" />
      <Path d="M42 44h52v32a18 18 0 0 1-18 18H60a18 18 0 0 1-18-18Z" fill={accent} />
      <Path d="M42 44h52v7H42Z" fill={colors.greyscale.white} opacity={0.3} />
      <Rect x={32} y={99} width={74} height={7} rx={3.5} fill={card} stroke={edge} strokeWidth={1.5} />
    </Scene>
  );
}

/**
 * The dashes make the twelve hour marks: the circle is 2π × 24 ≈ 150.8 long, and one dash with its
 * gap is 1.5 + 11.07 = 12.57, which fits twelve times. A new radius needs a new gap. The hands
 * meet at the centre of the face, (74, 65).
 */
function Alarm() {
  const { card, edge, line, accent } = usePaint();
  return (
    <Scene>
      <Path
        d="M44 40a13 13 0 0 1 17-15M104 40a13 13 0 0 0-17-15"
        stroke={accent}
        strokeWidth={7}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="m53 91-7 9M95 91l7 9" stroke={line} strokeWidth={5} strokeLinecap="round" />
      <Circle cx={74} cy={65} r={32} fill={card} stroke={edge} strokeWidth={1.5} />
      <Circle
        cx={74}
        cy={65}
        r={24}
        fill="none"
        stroke={line}
        strokeWidth={2}
        strokeDasharray="1.5 11.07"
        strokeLinecap="round"
      />
      <Path
        d="M74 49v16l10 7"
        stroke={accent}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Scene>
  );
}

/**
 * The badge is drawn after the sheet, so that it overlaps its lower right corner. The last line is
 * shorter, 15 instead of 24, which leaves room for it.
 */
function Checklist() {
  const { card, edge, line, accent } = usePaint();
  return (
    <Scene>
      <Rect x={44} y={26} width={60} height={76} rx={10} fill={card} stroke={edge} strokeWidth={1.5} />
      <Rect x={60} y={20} width={28} height={13} rx={5} fill={line} />
      <Path d="M68 50h24M68 66h24M68 82h15" stroke={line} strokeWidth={4} strokeLinecap="round" />
      <Path d="M54 50h3M54 66h3M54 82h3" stroke={line} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={104} cy={90} r={15} fill={accent} />
      <Path
        d="m97.5 90.5 4.5 4.5 8.5-9"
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
 * The two inner halves mirror each other at x = 74; only the opacity of the left one differs.
 */
function Shield() {
  const { card, edge, accent } = usePaint();
  return (
    <Scene>
      <Path
        d="M74 22c10 8 21 11 33 11 1 33-8 55-33 69-25-14-34-36-33-69 12 0 23-3 33-11Z"
        fill={card}
        stroke={edge}
        strokeWidth={1.5}
      />
      <Path d="M74 34c7 5 14 7 22 8 0 23-6 38-22 48Z" fill={accent} />
      <Path d="M74 34c-7 5-14 7-22 8 0 23 6 38 22 48Z" fill={accent} opacity={0.55} />
    </Scene>
  );
}

/**
 * The handle ends at y = 34, exactly where the lid begins. The lid reaches down to 44 and the body
 * starts at 46, which leaves a narrow gap.
 */
function Bin() {
  const { card, edge, line, accent } = usePaint();
  return (
    <Scene>
      <Path d="M49 46h50l-4 50a8 8 0 0 1-8 7H61a8 8 0 0 1-8-7Z" fill={card} stroke={edge} strokeWidth={1.5} />
      <Path d="m64 58 1.5 32M74 58v32M84 58l-1.5 32" stroke={line} strokeWidth={4} strokeLinecap="round" />
      <Path d="M65 34v-4a5 5 0 0 1 5-5h8a5 5 0 0 1 5 5v4" stroke={accent} strokeWidth={5} fill="none" />
      <Rect x={42} y={34} width={64} height={10} rx={5} fill={accent} />
    </Scene>
  );
}

/**
 * The `Record` type makes a status without a picture a type error. The components are created
 * once, so the same status gives the same component on each render and React does not remount the
 * picture.
 */
const icons: Record<ConversationStatusValue, ComponentType> = {
  OPEN: Coffee,
  SNOOZED: Alarm,
  DONE: Checklist,
  SPAM: Shield,
  ARCHIVED: Bin,
};

/** The picture for a status without conversations, in the colours of the theme. */
export const getIcon = (status: ConversationStatusValue = 'OPEN'): ComponentType => icons[status];
