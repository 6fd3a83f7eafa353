import { haptic } from '@/core/helpers/haptic';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { i18n } from '@/i18n/i18n';

const de = 'Notizen können keine Dateien enthalten.';

const texts: Record<string, string> = {
  de,
  en: 'Notes cannot contain files.',
  fr: 'Les notes ne peuvent pas contenir de fichiers.',
  es: 'Las notas no pueden contener archivos.',
  it: 'Le note non possono contenere file.',
  pt: 'As notas não podem conter ficheiros.',
};

/** Notes take no files. Do not add a file dropped on a note to the message: the customer would get it. */
export function tellNoFiles() {
  haptic.error();
  Toast.show({ type: ToastType.error, props: { title: texts[i18n.locale.split('-')[0] ?? ''] ?? de } });
}
