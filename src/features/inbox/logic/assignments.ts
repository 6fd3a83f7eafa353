import { BatchedOperation, type BatchedOperationValue } from '@/model/batchedOperation';
import type { AssignStatusOperation, LabelOperation } from '@/model/conversation';

type Change = { id: string; operation: BatchedOperationValue };

/** The items that the user has added to the initial choice, and those removed from it. */
export function getAssignOperations<Item extends { id: string }>(selected: Item[] = [], initial: Item[] = []) {
  const getMissing = (list: Item[], others: Item[], operation: BatchedOperationValue) =>
    list.filter(({ id }) => !others.some((other) => other.id === id)).map((item) => ({ ...item, operation }));
  return {
    add: getMissing(selected, initial, BatchedOperation.add),
    remove: getMissing(initial, selected, BatchedOperation.remove),
  };
}

/** The items of a conversation after the operations. Adding one that it has already changes nothing. */
export function assign<Item extends { id: string }>(
  items: Item[] = [],
  operations: (Item & Pick<Change, 'operation'>)[],
): Item[] {
  const isRemoved = ({ id }: Item) =>
    operations.some((one) => one.id === id && one.operation === BatchedOperation.remove);
  const kept = items.filter((item) => !isRemoved(item));
  // The cast is needed because TypeScript does not see that without `operation` the rest is an `Item`.
  const added = operations.flatMap(({ operation, ...item }) =>
    operation === BatchedOperation.add && !kept.some(({ id }) => id === item.id) ? (item as unknown as Item) : [],
  );
  return [...kept, ...added];
}

/** The request body: one operation for each changed member or label, applied to all the conversations. */
export function toUpdateAssignStatusOperation(items: Change[], conversationsIds: string[]): AssignStatusOperation[];
export function toUpdateAssignStatusOperation(
  items: Change[],
  conversationsIds: string[],
  kind: 'labels',
): LabelOperation[];
export function toUpdateAssignStatusOperation(items: Change[], conversationsIds: string[], kind?: 'labels') {
  return items.map(({ id, operation }) => ({
    [kind === 'labels' ? 'labelId' : 'userId']: id,
    operation,
    conversationsIds,
  }));
}
