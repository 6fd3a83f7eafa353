import { text } from '../text/text';
import type { QuickActionEntry } from './types';

/** Gives plain entries the look of list menus. */
export const toStyledActions = (entries: QuickActionEntry[] = []): QuickActionEntry[] =>
  entries.map((entry, index) => {
    if (entry.type === 'divider') return entry;
    const $place = index > 0 && { marginHorizontal: 8, paddingHorizontal: 8, marginTop: 2 };
    return { ...entry, titleStyle: [entry.titleStyle, text.chevronTitle], style: [entry.style, $place] };
  });
