import { Marked } from '@/design/text/Marked';
import type { TextProps } from '@/design/text/Text';
import { getSearchedTexts } from '../../logic/phoneText';

/** A line of text with the searched part marked. */
export const Highlighted = ({ query, ...rest }: Omit<TextProps, 'text'> & { text: string; query: string }) => (
  <Marked {...rest} wanted={getSearchedTexts(query)} />
);
