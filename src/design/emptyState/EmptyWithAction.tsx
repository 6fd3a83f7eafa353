/*
 * Stacks the general empty view and a button without a background. The caller supplies all texts,
 * the action and the spacing around the texts; position and colours are set here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { text } from '../text/textStyles';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { StacksheetEmpty, type StacksheetEmptyProps } from './StacksheetEmpty';

/**
 * `style` is not offered, because the column's top margin is set here.
 */
type Props = Pick<StacksheetEmptyProps, 'title' | 'description' | 'Icon'> & {
  action: string;
  onPress: () => void;
  contentStyle: StyleProp<ViewStyle>;
};

/** An empty list with a button that adds something. */
export function EmptyWithAction({ action, onPress, contentStyle, ...content }: Props) {
  const color = useColours().accent;
  return (
    <View style={$fill}>
      <StacksheetEmpty {...content} style={$column} contentStyle={contentStyle} />
      <CorvalineButton
        label={action}
        onPressed={onPress}
        customContainerStyle={$plain}
        customTextStyle={[text.teamchatCommonHeaderTitle, { color }]}
      />
    </View>
  );
}

const $fill: ViewStyle = { flex: 1 };
/**
 * Measured against the parent's width, not its height.
 */
const $column: ViewStyle = { marginTop: '25%' };
/**
 * Hides the button's own background, so that only the label in the accent colour shows.
 */
const $plain: ViewStyle = { backgroundColor: colors.common.transparent };
