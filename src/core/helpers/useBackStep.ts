import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { useBackKey } from './useBackKey';

/**
 * For screens on which "back" first does something else than leave the screen. Covers the back key, Escape and the
 * browser's back button. The listener returns true if it has handled the press.
 */
export function useBackStep(listener: () => boolean) {
  useBackKey(listener);
  useReactNavigationBeforeRemoveListener((event) => {
    // Any other action closes the screen for another reason than "back", for example a button in it or a notification.
    if (event.data.action.type === 'GO_BACK' && listener()) event.preventDefault();
  });
}
