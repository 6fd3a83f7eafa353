import { useState } from 'react';
import { getAssignOperations } from '../logic/assignments';

/** The state of a picker for several conversations. At first those items are chosen that all of them have. */
export function useAssignment<Item extends { id: string }>(
  getInitial: () => Item[],
  sort: (items: Item[]) => Item[] = (items) => items,
) {
  const [initial] = useState(getInitial);
  const [chosen, setChosen] = useState(initial);
  const { add, remove } = getAssignOperations(chosen, initial);
  /** The additions, then the removals. */
  const operations = [...add, ...remove];
  return {
    chosen,
    chosenIds: chosen.map(({ id }) => id),
    isChanged: operations.length > 0,
    operations,
    toggle: (item: Item) =>
      setChosen((current) =>
        sort(
          current.some(({ id }) => id === item.id) ? current.filter(({ id }) => id !== item.id) : [...current, item],
        ),
      ),
    clear: () => setChosen([]),
  };
}
