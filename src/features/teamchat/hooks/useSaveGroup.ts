import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import type { Outcome } from '@/core/store/loading';
import { useBusy } from '@/design/shared/useBusy';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';

/**
 * Saves a change of a group from a sheet. The sheet closes when the platform has saved it. If that fails it stays open
 * with the typed and chosen values.
 */
export function useSaveGroup() {
  const close = useCloseOnce();
  const isOpen = useIsOpen();
  const { isBusy: isSaving, begin, end } = useBusy();

  /**
   * Returns whether that closed the sheet. It did not if the user has left the sheet before. If it fails then, an alert
   * offers to `reopen` the sheet with what was typed.
   */
  const save = async (send: () => Promise<Outcome>, reopen?: () => void): Promise<boolean> => {
    if (!begin()) return false;
    haptic.medium();
    // Hide the error of the last attempt.
    Toast.hideType(ToastType.error);
    const { meta, payload } = await send();
    // Still saving: another press while the sheet closes would send the change again.
    if (meta.requestStatus === 'fulfilled') return isOpen() && close();
    end();
    if (!isOpen() && reopen) {
      // The request has told of the failure in a toast, which the alert replaces.
      Toast.hideType(ToastType.error);
      ErrorMsg.showUnsaved(getTranslator(), payload, reopen);
    }
    return false;
  };
  return { close, save, isSaving };
}
