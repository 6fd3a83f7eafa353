import { Text, type TextProps } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { getSignificantDigits } from '../../logic/phoneText';

const escapePattern = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** The text in parts: every second one is what was searched for, a phone number also when it is written another way. */
export function splitMatches(text: string, query: string): string[] {
  const wanted = [query.trim(), getSignificantDigits(query)].filter(Boolean).map(escapePattern);
  return wanted.length > 0 ? text.split(new RegExp(`(${wanted.join('|')})`, 'giu')) : [text];
}

/** One line in which the search text is marked. */
export function Highlighted({ text, query, ...rest }: Omit<TextProps, 'text'> & { text: string; query: string }) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.highlight, colors.note.note);
  const parts = splitMatches(text, query).map((part, index) =>
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other identity
    index % 2 ? <Text key={index} {...rest} text={part} style={[rest.style, { backgroundColor }]} /> : part,
  );
  return <Text numberOfLines={1} ellipsizeMode="tail" {...rest} text={parts} />;
}
