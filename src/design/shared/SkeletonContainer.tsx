import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Shimmer } from '../buttons/Shimmer';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type Shape = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Shows placeholders while a list loads: all empty views inside get a colour and a moving highlight. */
export function SkeletonContainer({ children, style }: Shape) {
  const { key } = useTheme();
  const { surface: color } = useColours();
  const labels = useControlLabels();
  const highlight = adaptable(key, colors.lunar.dark130, colors.greyscale.grey910);
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.grey980);

  /** Colours only the innermost views. Those around them are only for the layout. */
  const paint = (nodes: ReactNode): ReactNode =>
    Children.map(nodes, (node) => {
      if (!isValidElement<Shape>(node)) return node;
      if (node.props.children) return cloneElement(node, {}, paint(node.props.children));
      // Other components stay as they are.
      if (node.type !== View) return node;
      return <Shimmer color={color} highlight={highlight} style={node.props.style} />;
    });

  return (
    <View role="progressbar" aria-label={labels.loading} aria-busy style={[{ backgroundColor }, style]}>
      {paint(children)}
    </View>
  );
}
