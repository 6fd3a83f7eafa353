/*
 * Draws a row with an optional origin icon, a title and a helper text, and below it an optional
 * description. The row and the description are siblings in a fragment, so the parent's layout
 * places each of them. Each text is cut to one line by default.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '../icons/icons';
import { Text, type TextProps } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

export type CategoryProps = {
  /**
   * A missing title becomes a space, so the row still holds a line of text.
   */
  title?: string;
  helper?: string;
  description?: string;
  /** The source of the value. "HUBSPOT" shows an icon. */
  origin?: string;
  /**
   * Applies to the row only. A margin set here does not indent the description.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Also reaches the helper, which builds on the title's styles. `helperStyle` comes later and
   * wins.
   */
  titleStyle?: StyleProp<TextStyle>;
  helperStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * Can replace the text and the limit of one line. Its style is merged with the defaults, and
   * `descriptionStyle` still wins over it.
   */
  descriptionProps?: Partial<TextProps>;
  testID?: string;
};

/** The label above a field or a group. */
export const Category = deepMemo(function Category({
  title = ' ',
  helper = '',
  description,
  origin,
  style,
  titleStyle,
  helperStyle,
  descriptionStyle,
  descriptionProps,
  testID,
}: CategoryProps) {
  const { key } = useTheme();
  const { faintest, hint } = useColours();
  const $title = [text.aboutScreenCategory, { color: hint }, titleStyle];
  const descriptionColor = adaptable(key, colors.lunar.dark740, colors.lightmode.text.lightGrey);
  return (
    <>
      <View style={[$row, style]} testID={testID}>
        {origin === 'HUBSPOT' && (
          <View style={$mark} role="img" aria-label="HubSpot">
            <icons.share2 size={14} color={faintest} />
          </View>
        )}
        <Text text={title} numberOfLines={1} style={$title} />
        <Text text={helper} numberOfLines={1} style={[$title, $helper, helperStyle]} />
      </View>
      {!!description && (
        <Text
          text={description}
          numberOfLines={1}
          {...descriptionProps}
          style={[
            text.phoneLabel,
            $description,
            { color: descriptionColor },
            descriptionProps?.style,
            descriptionStyle,
          ]}
        />
      )}
    </>
  );
});

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
const $mark: ViewStyle = { marginRight: 5 };
/**
 * The helper takes the width that is left in the row.
 */
const $helper: TextStyle = { flex: 1, marginLeft: 4, fontWeight: typography.weights.medium };
const $description: TextStyle = { fontWeight: typography.weights.regular };
