/** What a change does to the labels or assignees of conversations, the members of a contact list, or reactions. */
export const BatchedOperation = { add: 'ADD', remove: 'REMOVE', clear: 'CLEAR' } as const;
export type BatchedOperationValue = (typeof BatchedOperation)[keyof typeof BatchedOperation];
