/** The functions of an open chat's list. Offsets are measured from its newest end. */
export type ChatListHandle = {
  scrollToOffset: (target: { offset: number; animated?: boolean }) => void;
  /** `viewPosition`: 0.5 shows the row in the middle. */
  scrollToIndex: (target: { index: number; animated?: boolean; viewPosition?: number }) => void;
  /** Scrolls to the newest end after the next entry was drawn. Call it right before an own entry is added. */
  showNewEntry: () => void;
  prepareForLayoutAnimationRender: () => void;
};
