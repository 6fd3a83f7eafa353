import { createContext } from 'react';
import type { SearchPlace } from '../state/types';

/** The place to which the surrounding results belong. */
export const SearchPlaceContext = createContext<SearchPlace>('inbox');
