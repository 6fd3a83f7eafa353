/** By code unit, so that the order is the same in every language. Those without a name come last. */
export function toSortedNames(labels: readonly { name?: string | null }[]) {
  const names = labels.map(({ name }) => name ?? undefined);
  // The plain order puts missing values last by itself.
  return names.sort().map((name) => name ?? '');
}
