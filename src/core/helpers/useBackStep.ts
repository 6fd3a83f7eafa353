import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { useBackKey } from './useBackKey';

/**
 * For screens in which "back" leads somewhere first, also with the browser's own button. The listener answers whether it
 * has used the press.
 */
export function useBackStep(listener: () => boolean) {
  useBackKey(listener);
  useReactNavigationBeforeRemoveListener((event) => {
    // Whoever closes the screen on purpose takes its route away, which has another name.
    if (event.data.action.type === 'GO_BACK' && listener()) event.preventDefault();
  });
}
