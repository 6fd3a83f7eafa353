/** What others may do with an open chat. Offsets count from its newest end. */
export type ChatListHandle = {
  scrollToOffset: (target: { offset: number; animated?: boolean }) => void;
  /** `viewPosition`: 0.5 puts the row into the middle. */
  scrollToIndex: (target: { index: number; animated?: boolean; viewPosition?: number }) => void;
  /** To the newest end. */
  scrollToEnd: (options?: { animated?: boolean }) => void;
  /** The rows glide at the next change. */
  prepareForLayoutAnimationRender: () => void;
};
