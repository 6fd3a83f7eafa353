/*
 * Centres a picture above a title and a description in the colours of the current theme. Callers
 * adjust it from outside: `style` reaches the whole column, `contentStyle` only the box of the
 * texts, and both win over the defaults.
 */
import type { ComponentType } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { EmptyIllustration } from '../images/EmptyIllustration';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';

export type StacksheetEmptyProps = {
  title?: string;
  description?: string;
  /**
   * A component, not an element: it is rendered here without props, so it must bring its own size
   * and colours.
   */
  Icon?: ComponentType;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/**
 * The defaults also apply when a caller passes `Icon` as undefined, as a wrapper with an optional
 * icon does.
 */
export const StacksheetEmpty = deepMemo(function StacksheetEmpty({
  title = '',
  description = '',
  Icon = EmptyIllustration,
  style,
  contentStyle,
}: StacksheetEmptyProps) {
  const { faint: descriptionColor, ink: titleColor } = useColours();
  return (
    <View style={[$column, style]}>
      <Icon />
      <View style={[$texts, contentStyle]}>
        <Text align="center" text={title} style={[text.stacksheetEmptyScreenTitle, { color: titleColor }]} />
        <Text
          align="center"
          text={description}
          style={[text.stacksheetEmptyScreenDescription, $description, { color: descriptionColor }]}
        />
      </View>
    </View>
  );
});

const $column: ViewStyle = { alignItems: 'center', justifyContent: 'center', marginTop: 40 };
const $texts: ViewStyle = { marginTop: 14, paddingHorizontal: 45 };
const $description: TextStyle = { marginTop: 8 };
