import { text } from '../text/textStyles';
import type { QuickActionEntry } from './types';

/** Adds the styles of list menus to the entries. */
export const toStyledActions = (entries: QuickActionEntry[] = []): QuickActionEntry[] =>
  entries.map((entry, index) => {
    if (entry.type === 'divider') return entry;
    // With the padding of `ActionRows` this puts the icons 16 points from the edge, as in all menus.
    const $place = index > 0 && { marginHorizontal: 4, paddingHorizontal: 8, marginTop: 2 };
    return { ...entry, titleStyle: [entry.titleStyle, text.chevronTitle], style: [entry.style, $place] };
  });
