/** What a change does to the labels, assignees, members or reactions of several records. */
export const BatchedOperation = { add: 'ADD', remove: 'REMOVE', clear: 'CLEAR' } as const;
export type BatchedOperationValue = (typeof BatchedOperation)[keyof typeof BatchedOperation];
