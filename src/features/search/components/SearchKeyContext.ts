import { createContext } from 'react';
import type { SearchKey } from '../state/types';

/** The search to which the surrounding results belong. */
export const SearchKeyContext = createContext<SearchKey>('inbox');
