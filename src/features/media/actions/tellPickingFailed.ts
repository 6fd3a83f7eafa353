import { Logger } from '@/core/helpers/Logger';
import { showErrorToast } from '@/design/toasts/showErrorToast';
import { getTranslator } from '@/i18n/getTranslator';

/** For a file that could not be added, such as a photo that the phone cannot load from its cloud, or a recording. */
export function tellPickingFailed(failure: unknown) {
  Logger.warn('PICKER', 'The file could not be added', failure);
  showErrorToast(getTranslator().errors.generic());
}
