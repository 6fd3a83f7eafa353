import { Logger } from '@/core/helpers/Logger';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';

/** For failures of the system's pickers, such as a photo that the phone cannot load from its cloud. */
export function tellPickingFailed(failure: unknown) {
  Logger.warn('PICKER', 'Nothing could be picked', failure);
  Toast.show({ type: ToastType.error, props: { title: getTranslator().errors.generic() } });
}
