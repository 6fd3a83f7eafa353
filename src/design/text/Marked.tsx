import type { TextStyle } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { Text, type TextProps } from './Text';

const escapePattern = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** Divides the text so that every second part is one of the wanted texts. Ignores upper and lower case. */
export function splitAt(text: string, wanted: readonly string[]): string[] {
  const patterns = wanted.filter(Boolean).map(escapePattern);
  return patterns.length > 0 ? text.split(new RegExp(`(${patterns.join('|')})`, 'giu')) : [text];
}

/** A line of text in which the searched words are highlighted. */
export function Marked({
  text,
  wanted,
  ...rest
}: Omit<TextProps, 'text'> & { text: string; wanted: readonly string[] }) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.highlight, colors.note.note);
  const parts = splitAt(text, wanted).map((part, index) =>
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other identity
    index % 2 ? <Text key={index} {...rest} text={part} style={[rest.style, $mark, { backgroundColor }]} /> : part,
  );
  return <Text numberOfLines={1} ellipsizeMode="tail" {...rest} text={parts} />;
}

/** Browsers draw a positioned text over the ellipsis where the line is cut off. */
const $mark: TextStyle = { position: 'static' };
