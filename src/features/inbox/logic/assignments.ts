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
