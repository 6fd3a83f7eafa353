/** The names sorted by character codes, so that the order is the same in every language. Missing names come last. */
export function toSortedNames(labels: readonly { name?: string | null }[]) {
  const names = labels.map(({ name }) => name ?? undefined);
  // `sort` puts `undefined` last.
  return names.sort().map((name) => name ?? '');
}
