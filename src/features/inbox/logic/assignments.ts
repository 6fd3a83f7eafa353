import { BatchedOperation, type BatchedOperationValue } from '@/model/batchedOperation';
import type { AssignStatusOperation, LabelOperation } from '@/model/conversation';

type Change = { id: string; operation: BatchedOperationValue };

/** What was added to a choice, and what was taken out of it. */
export function getAssignOperations<Item extends { id: string }>(selected: Item[] = [], initial: Item[] = []) {
  const getMissing = (list: Item[], others: Item[], operation: BatchedOperationValue) =>
    list.filter(({ id }) => !others.some((other) => other.id === id)).map((item) => ({ ...item, operation }));
  return {
    add: getMissing(selected, initial, BatchedOperation.add),
    remove: getMissing(initial, selected, BatchedOperation.remove),
  };
}

/** What a conversation has after the operations, also when it had that already. */
export function assign<Item extends { id: string }>(
  items: Item[] = [],
  operations: (Item & Pick<Change, 'operation'>)[],
): Item[] {
  const isRemoved = ({ id }: Item) =>
    operations.some((one) => one.id === id && one.operation === BatchedOperation.remove);
  const kept = items.filter((item) => !isRemoved(item));
  const added = operations.flatMap(({ operation, ...item }) =>
    operation === BatchedOperation.add && !kept.some(({ id }) => id === item.id) ? (item as unknown as Item) : [],
  );
  return [...kept, ...added];
}

/** One operation for each changed member, or label, on all the conversations. */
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
