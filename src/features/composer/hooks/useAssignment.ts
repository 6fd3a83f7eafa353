import { useState } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import { getAssignOperations } from '@/features/inbox/logic/assignments';

const getIds = (items: { id: string }[]) => items.map(({ id }) => id);

/** The state of a picker for several conversations. At first those items are chosen that all of them have. */
export function useAssignment<Item extends { id: string }>(
  getInitial: () => Item[],
  sort: (items: Item[]) => Item[] = (items) => items,
) {
  const [initial] = useState(getInitial);
  const [chosen, setChosen] = useState(initial);
  const { add, remove } = getAssignOperations(chosen, initial);
  return {
    chosen,
    chosenIds: getIds(chosen),
    isChanged: !isEqual(getIds(chosen), getIds(initial)),
    /** The additions, then the removals. */
    operations: [...add, ...remove],
    toggle: (item: Item) =>
      setChosen((current) =>
        sort(
          current.some(({ id }) => id === item.id) ? current.filter(({ id }) => id !== item.id) : [...current, item],
        ),
      ),
    clear: () => setChosen([]),
  };
}
