/** The types of entries in the workspace's tree of labels. Folders can contain folders. */
export const LabelTypes = { label: 'LABEL', folder: 'FOLDER' } as const;

/** What happened to labels or assignees in an entry of the timeline. */
export const LabelOperations = { added: 'ADDED', removed: 'REMOVED', clear: 'CLEAR' } as const;
