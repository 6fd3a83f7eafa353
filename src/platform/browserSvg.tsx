import { createElement, type SVGAttributes } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = Omit<SVGAttributes<SVGElement>, 'style'> & { style?: StyleProp<ViewStyle>; testID?: string };

/**
 * Replaces react-native-svg in browser builds, where SVG elements work without a library. Has only the elements that
 * the app and its icons use.
 */
const element =
  (name: string) =>
  ({ style, testID, ...rest }: Props) =>
    createElement(name, { ...rest, style: StyleSheet.flatten(style), 'data-testid': testID });

export const Svg = element('svg');
export const Path = element('path');
export const Circle = element('circle');
export const Line = element('line');
export const Polyline = element('polyline');
export const Rect = element('rect');

const Group = element('g');
type Placed = Props & { x?: number; y?: number; rotation?: number; originX?: number; originY?: number };

export const G = ({ x = 0, y = 0, rotation = 0, originX = 0, originY = 0, ...rest }: Placed) => (
  <Group {...rest} transform={`translate(${x} ${y}) rotate(${rotation} ${originX} ${originY})`} />
);

export default Svg;
