import type { ComponentType, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/design/theme/colors';

const { primary560: blue, primary740: sky, primary930: pale, primary980: mist, primary300: deep } = colors.primary;
const ink = colors.greyscale.grey60;
const line = colors.greyscale.grey870;
const yellow = colors.common.star;
const green = colors.common.success;
const coral = '#FF7A6B';

type Drawing = { fill: string; width?: number };

/** On small screens the picture makes room for the texts. */
const $canvas: ViewStyle = { flexShrink: 1, minHeight: 0 };

const Canvas = ({ width = 300, children }: { width?: number; children: ReactNode }) => (
  <Svg width={width} height={(width * 5) / 6} viewBox="0 0 300 250" style={$canvas} aria-hidden>
    <Path d="M52 58C84 14 146 26 190 20s86 26 90 76-10 104-66 122-122 10-162-16S20 102 52 58Z" fill={mist} />
    {children}
  </Svg>
);

type Box = { x: number; y: number; width: number; height: number };

const Card = ({ radius = 14, fill, ...box }: Box & { radius?: number; fill: string }) => (
  <>
    <Rect {...box} y={box.y + 5} rx={radius} fill={deep} opacity={0.08} />
    <Rect {...box} rx={radius} fill={fill} stroke={pale} strokeWidth={1.5} />
  </>
);

/** A bar that stands for a line of text. */
const Words = ({ x, y, width, color = line }: { x: number; y: number; width: number; color?: string }) => (
  <Rect x={x} y={y} width={width} height={6} rx={3} fill={color} />
);

const Face = ({ x, y, r = 13, color }: { x: number; y: number; r?: number; color: string }) => (
  <G>
    <Circle cx={x} cy={y} r={r} fill={color} />
    <Circle cx={x} cy={y - r * 0.22} r={r * 0.34} fill="#FFFFFF" />
    <Path
      d={`M${x - r * 0.6} ${y + r * 0.66}a${r * 0.6} ${r * 0.5} 0 0 1 ${r * 1.2} 0a${r} ${r} 0 0 1 ${-r * 1.2} 0Z`}
      fill="#FFFFFF"
    />
  </G>
);

/** Messages from several channels in one list. */
const Channels = ({ fill, width }: Drawing) => (
  <Canvas width={width}>
    <Path
      d="M62 74c24 2 34 14 40 34M238 66c-24 2-32 18-36 38M150 44v44"
      stroke={sky}
      strokeWidth={2.5}
      strokeDasharray="1 7"
      strokeLinecap="round"
      fill="none"
    />
    <Card x={82} y={92} width={136} height={116} fill={fill} />
    {[0, 1, 2].map((row) => (
      <G key={row} y={row * 34}>
        <Face x={104} y={116} r={11} color={[blue, yellow, green][row] ?? blue} />
        <Words x={122} y={108} width={[54, 40, 62][row] ?? 50} color={colors.greyscale.grey570} />
        <Words x={122} y={119} width={[74, 66, 48][row] ?? 50} />
        {row < 2 && <Circle cx={203} cy={111} r={4.5} fill={blue} />}
      </G>
    ))}
    <Rect x={30} y={50} width={46} height={46} rx={23} fill={coral} />
    <Path d="M42 65h22v16H42zM42 66l11 9 11-9" stroke={fill} strokeWidth={2.6} strokeLinejoin="round" fill="none" />
    <Rect x={125} y={6} width={50} height={50} rx={25} fill={blue} />
    <Path d="M139 22h22a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3h-12l-7 5v-5h-3a3 3 0 0 1-3-3V25a3 3 0 0 1 3-3Z" fill={fill} />
    <Rect x={222} y={42} width={46} height={46} rx={23} fill={green} />
    <Path
      d="M237 56l4-1 3 6-3 3c1.5 3.5 4 6 7.5 7.5l3-3 6 3-1 4c-.4 1.6-1.8 2.5-3.5 2.3-9.4-1-17.3-8.9-18.3-18.3-.2-1.7.7-3.1 2.3-3.5Z"
      fill={fill}
    />
  </Canvas>
);

/** A conversation with a note for colleagues. */
const Team = ({ fill, width }: Drawing) => (
  <Canvas width={width}>
    <Card x={58} y={56} width={150} height={62} fill={fill} />
    <Face x={82} y={80} color={sky} />
    <Words x={104} y={71} width={62} color={colors.greyscale.grey570} />
    <Words x={104} y={83} width={86} />
    <Rect x={104} y={96} width={38} height={12} rx={6} fill={colors.labels.green100} />
    <Rect x={147} y={96} width={30} height={12} rx={6} fill={colors.labels.purple100} />
    <G rotation={3} originX={180} originY={150}>
      <Rect
        x={112}
        y={128}
        width={132}
        height={56}
        rx={14}
        fill={colors.common.note}
        stroke="#F6E08A"
        strokeWidth={1.5}
      />
      <Words x={128} y={143} width={96} color="#E5D076" />
      <Words x={128} y={156} width={72} color="#E5D076" />
      <Words x={128} y={169} width={34} color={blue} />
    </G>
    <Circle cx={66} cy={168} r={24} fill={fill} />
    <Face x={66} y={168} r={21} color={blue} />
    <Circle cx={230} cy={70} r={24} fill={fill} />
    <Face x={230} y={70} r={21} color={yellow} />
    <Circle cx={104} cy={202} r={19} fill={fill} />
    <Face x={104} y={202} r={16} color={coral} />
    <Circle cx={245} cy={87} r={8} fill={fill} />
    <Circle cx={245} cy={87} r={5.5} fill={green} />
  </Canvas>
);

/** A message that is answered quickly. */
const QuickAnswer = ({ fill, width }: Drawing) => (
  <Canvas width={width}>
    <Rect x={98} y={18} width={108} height={208} rx={20} fill={ink} />
    <Rect x={104} y={24} width={96} height={196} rx={15} fill={fill} />
    <Rect x={138} y={30} width={28} height={6} rx={3} fill={ink} />
    <Face x={121} y={56} r={9} color={coral} />
    <Words x={136} y={53} width={40} color={colors.greyscale.grey570} />
    <Path d="M112 78h52a9 9 0 0 1 9 9v12a9 9 0 0 1-9 9h-46l-9 6V87a9 9 0 0 1 3-9Z" fill={colors.greyscale.grey930} />
    <Words x={119} y={86} width={44} color={colors.greyscale.grey710} />
    <Words x={119} y={96} width={30} color={colors.greyscale.grey710} />
    <Path d="M92 130h112a11 11 0 0 1 11 11v36l-12-8H92a11 11 0 0 1-11-11v-17a11 11 0 0 1 11-11Z" fill={blue} />
    <Words x={98} y={141} width={92} color={fill} />
    <Words x={98} y={153} width={60} color={sky} />
    <Path
      d="M186 156l3 3 6-7"
      stroke={fill}
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Rect x={112} y={192} width={80} height={16} rx={8} fill={mist} stroke={pale} />
    <Circle cx={232} cy={78} r={25} fill={fill} stroke={pale} strokeWidth={2} />
    <Path d="M232 64v14l9 6" stroke={yellow} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    <Path d="M48 96h24M40 110h26M52 124h16" stroke={sky} strokeWidth={4} strokeLinecap="round" />
  </Canvas>
);

/** The steps of an automatic workflow. */
const Workflow = ({ fill, width }: Drawing) => (
  <Canvas width={width}>
    <Path
      d="M150 76v20c0 12-12 14-28 14H98c-12 0-16 8-16 18v12M150 96c0 12 12 14 28 14h24c12 0 16 8 16 18v12"
      stroke={sky}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
    <Card x={92} y={32} width={116} height={46} fill={fill} />
    <Rect x={102} y={42} width={26} height={26} rx={9} fill={blue} />
    <Path d="M117 46l-8 10h6l-2 8 8-10h-6Z" fill={fill} />
    <Words x={138} y={46} width={54} color={colors.greyscale.grey570} />
    <Words x={138} y={58} width={38} />
    <Card x={34} y={140} width={98} height={62} fill={fill} />
    <Rect x={46} y={152} width={24} height={24} rx={8} fill={yellow} />
    <Path d="M58 157v8l5 3" stroke={fill} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    <Words x={78} y={156} width={40} color={colors.greyscale.grey570} />
    <Words x={78} y={167} width={28} />
    <Words x={46} y={185} width={70} />
    <Card x={168} y={140} width={98} height={62} fill={fill} />
    <Rect x={180} y={152} width={24} height={24} rx={8} fill={green} />
    <Path
      d="M186 164l4.5 4.5 8-9"
      stroke={fill}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Words x={212} y={156} width={42} color={colors.greyscale.grey570} />
    <Words x={212} y={167} width={30} />
    <Words x={180} y={185} width={58} />
    <Circle cx={150} cy={96} r={7} fill={fill} stroke={blue} strokeWidth={3} />
  </Canvas>
);

const drawings: ComponentType<Drawing>[] = [Channels, Team, QuickAnswer];

/** The picture of an onboarding page. `variant` counts from 1; any other number shows the last picture. */
export function Onboarding({ variant = 1, width }: { variant?: number; width?: number }) {
  const Picture = drawings[variant - 1] ?? Workflow;
  return <Picture fill={colors.greyscale.white} width={width} />;
}
