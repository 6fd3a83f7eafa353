import { haptic } from '@/core/helpers/haptic';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getOwnTexts } from '@/i18n/ownTexts';

const texts = {
  de: 'Notizen können keine Dateien enthalten.',
  en: 'Notes cannot contain files.',
  fr: 'Les notes ne peuvent pas contenir de fichiers.',
  es: 'Las notas no pueden contener archivos.',
  it: 'Le note non possono contenere file.',
  pt: 'As notas não podem conter ficheiros.',
};

/** Notes take no files. Do not add a file dropped on a note to the message: the customer would get it. */
export function tellNoFiles() {
  haptic.error();
  Toast.show({ type: ToastType.error, props: { title: getOwnTexts(texts) } });
}
