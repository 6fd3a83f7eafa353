/*
 * Draws a bar and, beside it, one text that contains both author and note, so the two are
 * shortened together as a single line.
 */
import { View, type ViewStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { colors } from '@/design/theme/colors';
import { isolate } from '@/i18n/format';
import { useLook } from './useLook';

type Props = { title: string; author?: string };

/** The last note: a bar, the name of its author, then the text. */
export function Note({ title, author }: Props) {
  const look = useLook();
  // Without an author the colon is left out too: "Ada" and "Call back" give "Ada: Call back",
  // otherwise just "Call back".
  return (
    <View style={$row}>
      <View style={$bar} />
      <PlainText numberOfLines={1} ellipsizeMode="tail" style={look.note}>
        {author && <PlainText style={look.author}>{isolate(author)}</PlainText>}
        {author && ': '}
        {isolate(title)}
      </PlainText>
    </View>
  );
}

/**
 * Takes the width that is left beside the unread badge.
 */
const $row: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center' };
const $bar: ViewStyle = { width: 2, height: 14, borderRadius: 1, marginRight: 6, backgroundColor: colors.note.dark };
