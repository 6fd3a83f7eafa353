/** A node of the workspace's tree of labels. A folder may stand inside another one. */
export const LabelTypes = { label: 'LABEL', folder: 'FOLDER' } as const;

/** What an entry of the timeline says about labels or assignees. */
export const LabelOperations = { added: 'ADDED', removed: 'REMOVED', clear: 'CLEAR' } as const;
