import { Marked, splitAt } from '@/design/text/Marked';
import type { TextProps } from '@/design/text/Text';
import { getSignificantDigits } from '../../logic/phoneText';

/** A phone number is also found when it is written another way. */
const getWanted = (query: string) => [query.trim(), getSignificantDigits(query)];

export const splitMatches = (text: string, query: string) => splitAt(text, getWanted(query));

/** One line in which the search text is marked. */
export const Highlighted = ({ query, ...rest }: Omit<TextProps, 'text'> & { text: string; query: string }) => (
  <Marked {...rest} wanted={getWanted(query)} />
);
