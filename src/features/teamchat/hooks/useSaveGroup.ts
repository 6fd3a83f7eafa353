import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Toast, ToastType } from '@/design/toasts/Toast';

type Outcome = { meta: { requestStatus: string } };

/**
 * Sends a change of a group from a sheet. The sheet closes once the platform has made it; refused, it stays with all that
 * was typed and chosen.
 */
export function useSaveGroup() {
  const close = useCloseOnce();
  const [isSaving, setIsSaving] = useState(false);

  /** Answers whether this has closed the sheet. */
  const save = async (send: () => Promise<Outcome>): Promise<boolean> => {
    if (isSaving) return false;
    haptic.medium();
    // Of the last try.
    Toast.hideType(ToastType.error);
    setIsSaving(true);
    const { meta } = await send();
    setIsSaving(false);
    return meta.requestStatus === 'fulfilled' && close();
  };
  return { close, save, isSaving };
}
