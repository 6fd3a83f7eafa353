import { Marked, splitAt } from '@/design/text/Marked';
import type { TextProps } from '@/design/text/Text';
import { getSignificantDigits } from '../../logic/phoneText';

/** The texts to mark. A search also finds phone numbers that are written with other spaces or another prefix. */
const getWanted = (query: string) => [query.trim(), getSignificantDigits(query)];

export const splitMatches = (text: string, query: string) => splitAt(text, getWanted(query));

/** A line of text with the searched part marked. */
export const Highlighted = ({ query, ...rest }: Omit<TextProps, 'text'> & { text: string; query: string }) => (
  <Marked {...rest} wanted={getWanted(query)} />
);
