import { haptic } from '@/core/helpers/haptic';
import { Toast, ToastType } from './Toast';

/** Above the round button of the inbox. */
const ABOVE_BUTTONS = 140;

/** Tells what does not work or was not done. For a failed request use `showFailure`, which also says why. */
export function showErrorToast(title: string) {
  haptic.error();
  Toast.show({ type: ToastType.error, bottomOffset: ABOVE_BUTTONS, props: { title } });
}
