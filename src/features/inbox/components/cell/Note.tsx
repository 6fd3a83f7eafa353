import { Text as PlainText, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';

type Props = { title?: string; author?: string; style?: StyleProp<TextStyle> };

/** The last note, marked by a bar, after the name of whoever wrote it. */
export function Note({ title = '', author, style }: Props) {
  const color = adaptable(useTheme().key, colors.text.primary, colors.lightmode.text.grey);
  // Parts of one text: words that are broken off together.
  const words = author ? [<Author key="author" name={author} />, `: ${title}`] : title;
  return (
    <View style={$row}>
      <View style={$bar} />
      <Text
        preset="Body mb"
        weight="regular"
        numberOfLines={1}
        ellipsizeMode="tail"
        text={words}
        color={color}
        style={[$text, style]}
      />
    </View>
  );
}

const Author = ({ name }: { name: string }) => <PlainText style={$author}>{name}</PlainText>;

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
const $bar: ViewStyle = { width: 2, height: 14, borderRadius: 1, marginRight: 6, backgroundColor: colors.note.dark };
const $text: TextStyle = { flex: 1 };
const $author: TextStyle = { fontWeight: weights.semiBold };
