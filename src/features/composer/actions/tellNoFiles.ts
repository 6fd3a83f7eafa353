import { showErrorToast } from '@/design/toasts/showErrorToast';
import { getTranslator } from '@/i18n/getTranslator';
import { getOwnTexts } from '@/i18n/ownTexts';

const texts = {
  de: {
    note: 'Notizen können keine Dateien enthalten.',
    edit: 'Beim Bearbeiten können keine Dateien hinzugefügt werden.',
  },
  en: { note: 'Notes cannot contain files.', edit: 'You cannot add files while you edit a message.' },
  fr: {
    note: 'Les notes ne peuvent pas contenir de fichiers.',
    edit: 'Impossible d’ajouter des fichiers en modifiant un message.',
  },
  es: { note: 'Las notas no pueden contener archivos.', edit: 'No se pueden añadir archivos al editar un mensaje.' },
  it: {
    note: 'Le note non possono contenere file.',
    edit: 'Non è possibile aggiungere file mentre si modifica un messaggio.',
  },
  pt: {
    note: 'As notas não podem conter ficheiros.',
    edit: 'Não é possível adicionar ficheiros ao editar uma mensagem.',
  },
};

/** Functions that tell why dropped or pasted files are not taken. */
export const tellNoFiles = {
  /** Do not add the files to the message instead: the customer would get them. */
  inNote: () => showErrorToast(getOwnTexts(texts).note),
  inEdit: () => showErrorToast(getOwnTexts(texts).edit),
  /** The customer has not written for too long. */
  onlyTemplates: () => showErrorToast(getTranslator().conversation.banners.useTemplate.description()),
};
