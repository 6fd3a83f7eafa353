import { forgetAnswers } from '@/core/api/responseCache';

export const FETCH_CONVERSATIONS_NAME = 'inbox/fetchConversations';

/**
 * Whoever changes conversations on the platform, or learns of a change, calls `erase(true)`: the next list load asks
 * the platform, and what was answered before the change is forgotten.
 */
export const eraser = {
  [FETCH_CONVERSATIONS_NAME]: {
    shouldErase: false,
    erase(flag = false) {
      this.shouldErase = flag;
      if (flag) forgetAnswers();
    },
  },
};
