import { Marked } from '@/design/text/Marked';
import type { TextProps } from '@/design/text/Text';
import { getSearchedTexts } from '../../logic/phoneText';

/** Marks the searched text in a line. Also finds a phone number that is written in another way. */
export const Highlighted = ({ query, ...rest }: Omit<TextProps, 'text'> & { text: string; query: string }) => (
  <Marked {...rest} wanted={getSearchedTexts(query)} />
);
