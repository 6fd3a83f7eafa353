/** The header of a section in the flat list. */
export type SectionHeader<Section> = Section & { isStickyFlatListHeader: true; isEmpty: boolean };

export const isSectionHeader = <Section>(item: unknown): item is SectionHeader<Section> =>
  (item as { isStickyFlatListHeader?: boolean }).isStickyFlatListHeader === true;

/**
 * Makes one flat list with each section's header followed by its rows.
 * `childrenKey` names the field that contains the rows.
 */
export function flattenSections<Section extends object, Row>(
  sections: readonly Section[] | undefined,
  childrenKey = 'children',
) {
  const items = (sections ?? []).flatMap((section): (SectionHeader<Section> | Row)[] => {
    const rows = ((section as Record<string, unknown>)[childrenKey] ?? []) as Row[];
    return [{ ...section, isStickyFlatListHeader: true, isEmpty: rows.length === 0 }, ...rows];
  });
  const isEveryEmpty = items.every((item) => isSectionHeader(item) && item.isEmpty);
  return { items, isEveryEmpty };
}
