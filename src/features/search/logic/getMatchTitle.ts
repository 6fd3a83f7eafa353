import type { Translator } from '@/i18n/Translator';
import type { ContactMatch } from '@/model/search';

/** The field in which the searched text was found, such as "Email • anna@example.com". */
export const getMatchTitle = ({ source, name, value }: ContactMatch, t: Pick<Translator, 'search'>) =>
  `${source === 'HANDLE' ? t.search.type(name) : name} • ${value}`;
