/*
 * Picks short labels from sets held in the code, so a component has them at once, without a text
 * table being loaded. The hook takes the locale from `useLocale`, cuts it down to its language and
 * returns that language's set, or the German one.
 */
import { useLocale } from './useLocale';

const de = {
  back: 'Zurück',
  close: 'Schließen',
  clear: 'Eingabe löschen',
  remove: 'Entfernen',
  send: 'Senden',
  loading: 'Wird geladen',
  openMenu: 'Menü öffnen',
  refresh: 'Neu laden',
};

/**
 * The German set defines the shape: a label added there must also be added to the other languages
 * in `labels`, or the type check fails.
 */
type ControlLabels = typeof de;

/**
 * Keyed by any string because a locale may name a language without an entry; the lookup then gives
 * undefined at run time.
 */
const labels: Record<string, ControlLabels> = {
  de,
  en: {
    back: 'Back',
    close: 'Close',
    clear: 'Clear text',
    remove: 'Remove',
    send: 'Send',
    loading: 'Loading',
    openMenu: 'Open menu',
    refresh: 'Refresh',
  },
  fr: {
    back: 'Retour',
    close: 'Fermer',
    clear: 'Effacer le texte',
    remove: 'Retirer',
    send: 'Envoyer',
    loading: 'Chargement',
    openMenu: 'Ouvrir le menu',
    refresh: 'Actualiser',
  },
  es: {
    back: 'Atrás',
    close: 'Cerrar',
    clear: 'Borrar el texto',
    remove: 'Quitar',
    send: 'Enviar',
    loading: 'Cargando',
    openMenu: 'Abrir el menú',
    refresh: 'Actualizar',
  },
  it: {
    back: 'Indietro',
    close: 'Chiudi',
    clear: 'Cancella il testo',
    remove: 'Rimuovi',
    send: 'Invia',
    loading: 'Caricamento',
    openMenu: 'Apri il menu',
    refresh: 'Aggiorna',
  },
  pt: {
    back: 'Voltar',
    close: 'Fechar',
    clear: 'Limpar o texto',
    remove: 'Remover',
    send: 'Enviar',
    loading: 'A carregar',
    openMenu: 'Abrir o menu',
    refresh: 'Atualizar',
  },
};

/** What screen readers say for controls that show only an icon. */
export function useControlLabels(): ControlLabels {
  // "pt-BR" becomes "pt" and finds its labels; "nl" finds nothing and gets `de`.
  return labels[useLocale().split('-')[0] ?? ''] ?? de;
}
