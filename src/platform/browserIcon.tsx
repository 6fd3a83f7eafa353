import { createElement, type SVGAttributes } from 'react';
import { Svg } from './browserSvg';

type IconData = { node: [tag: string, attributes: object][] };
type Props = Omit<SVGAttributes<SVGElement>, 'style'> & { size?: number };

function Outline({ size = 24, color = 'currentColor', strokeWidth = 2, ...rest }: Props) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    />
  );
}

/**
 * Replaces this function of the icon library in browser builds, because it is
 * slow and each row of a list shows several icons.
 */
export default function createIcon({ node }: IconData) {
  const shapes = node.map(([tag, attributes]) => createElement(tag, attributes));
  return (props: Props) => <Outline {...props}>{shapes}</Outline>;
}
