import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { useBackKey } from './useBackKey';

/**
 * For screens on which "back" first does something else than leave the screen. Covers the back key, Escape and the
 * browser's back button. The listener returns true if it has handled the press.
 */
export function useBackStep(listener: () => boolean) {
  useBackKey(listener);
  useReactNavigationBeforeRemoveListener((event) => {
    // Screens that are closed on purpose are removed with another action than GO_BACK, so they always close.
    if (event.data.action.type === 'GO_BACK' && listener()) event.preventDefault();
  });
}
