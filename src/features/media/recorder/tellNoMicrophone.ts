/*
 * Shows an error toast that says why a recording could not start. `useRecorder` gives `blocked` as
 * the reason if the permission is refused on the web, and `missing` if starting fails with an
 * error.
 */
import { showErrorToast } from '@/design/toasts/showErrorToast';
import { getOwnTexts } from '@/i18n/ownTexts';

/**
 * The keys of this object are the reasons that `tellNoMicrophone` accepts. A new reason begins
 * here and needs its text in the other languages too.
 */
const de = {
  missing: 'Es ist kein Mikrofon verfügbar.',
  blocked: 'Das Mikrofon ist blockiert. Du kannst es in den Einstellungen des Browsers erlauben.',
};

const texts = {
  de,
  en: {
    missing: 'No microphone is available.',
    blocked: 'The microphone is blocked. You can allow it in the settings of your browser.',
  },
  fr: {
    missing: 'Aucun micro n’est disponible.',
    blocked: 'Le micro est bloqué. Vous pouvez l’autoriser dans les réglages du navigateur.',
  },
  es: {
    missing: 'No hay ningún micrófono disponible.',
    blocked: 'El micrófono está bloqueado. Puede permitirlo en los ajustes del navegador.',
  },
  it: {
    missing: 'Nessun microfono disponibile.',
    blocked: 'Il microfono è bloccato. Puoi consentirlo nelle impostazioni del browser.',
  },
  pt: {
    missing: 'Não há nenhum microfone disponível.',
    blocked: 'O microfone está bloqueado. Pode permiti-lo nas definições do navegador.',
  },
};

/** Tells the user why no recording has started, before they begin to speak. */
export const tellNoMicrophone = (reason: keyof typeof de) => showErrorToast(getOwnTexts(texts)[reason]);
