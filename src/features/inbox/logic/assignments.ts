import type { BatchedOperationValue } from '@/model/batchedOperation';
import type { AssignStatusOperation, LabelOperation } from '@/model/conversation';

type Change = { id: string; operation: BatchedOperationValue };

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
