/** The operation of a batched change of a set: labels, assignees, list members, reactions. */
export const BatchedOperation = { add: 'ADD', remove: 'REMOVE', clear: 'CLEAR' } as const;
export type BatchedOperationValue = (typeof BatchedOperation)[keyof typeof BatchedOperation];
