/*
 * Centres a picture above a title and a description. Its colours are fixed values from the
 * palette, not taken from the current theme, and a missing picture or text falls back to a
 * default.
 */
import type { ImageSource } from 'expo-image';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { Text } from '../text/Text';
import { text } from '../text/text';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { size, weights } from '../theme/typography';

/**
 * `source` also accepts a number, which is what a bundled image is on native platforms.
 */
export type BottomsheetEmptyProps = { source?: ImageSource | number; title?: string; description?: string };

/** For bottom sheets, which are dark in both themes. */
export const BottomsheetEmpty = deepMemo(function BottomsheetEmpty({
  source = Images.modalNoSearchResults,
  title = '',
  description = '',
}: BottomsheetEmptyProps) {
  return (
    <View style={$column}>
      <Picture source={source} style={{ width: 88, height: 88 }} />
      <View style={$texts}>
        <Text text={title} style={[text.bottomsheetEmptyScreenTitle, $title]} />
        <Text text={description} style={[text.bottomsheetEmptyScreenTitle, $description]} />
      </View>
    </View>
  );
});

const $column: ViewStyle = { alignItems: 'center', justifyContent: 'center', marginTop: 40 };
/**
 * Long texts wrap within half the width of the column.
 */
const $texts: ViewStyle = { marginTop: 14, width: '50%' };
const $title: TextStyle = { lineHeight: size.xxxlg, textAlign: 'center', color: colors.text.primary };
/**
 * The description starts from the same text style as the title, so weight, line height and colour
 * are overridden here to set it apart. A change to the shared style reaches both texts.
 */
const $description: TextStyle = {
  fontWeight: weights.regular,
  lineHeight: size.xxlg,
  textAlign: 'center',
  color: colors.text.secondary,
};
