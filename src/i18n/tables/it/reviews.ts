/*
 * Offers the Italian wording for the review list, the reply to a review and the dialog for
 * choosing a review profile. The strings are constants whose keys are tied to the German table by
 * its type. Different empty cases have their own texts, so no reviews yet and no match for the
 * filters can be told apart.
 */
import type { reviewsTexts as german } from '../de/reviews';

/**
 * reviews_average already contains its brackets and the word "stelle", so 4,5 gives "(media: 4,5
 * stelle)" and only the number is to be passed. date starts with a lowercase "del" and reads as
 * the continuation of a phrase, such as "Recensione del 3 maggio".
 */
export const reviewsTexts: typeof german = {
  reviews: {
    title: 'Recensioni',
    detail_title: 'Recensione',
    reviews_count: '{0} recensioni',
    reviews_average: '(media: {0} stelle)',
    no_reviews_title: 'Ancora nessuna recensione',
    empty: {
      title: 'Nessuna recensione trovata',
      description: 'Non abbiamo trovato recensioni corrispondenti.',
    },
    reply: {
      delete: 'Elimina risposta',
      alert: {
        title: 'Vuoi davvero eliminare la risposta?',
        description: 'Questa azione non può essere annullata.',
        delete: 'Elimina',
        cancel: 'Annulla',
      },
    },
    no_reviews_description: 'Appena qualcuno ti lascia una recensione, puoi leggerla e rispondere da qui.',
    no_filtered_reviews_title: 'Nessuna recensione trovata',
    no_filtered_reviews_description: 'Nessuna recensione corrisponde ai tuoi filtri.',
    see_more: 'Mostra altro',
    date: 'del {0}',
    option_stars_count: '{0} stelle',
    option_all_stars: 'Tutte le stelle',
    reply_title: 'La tua risposta',
    send_reply: 'Rispondi',
    discard_reply: 'Scarta',
    delete_reply: 'Elimina risposta',
    reply_placeholder: 'Scrivi una risposta',
    detail_title_response: 'Rispondi alla recensione',
    to_conversation: 'Vai alla conversazione',
    all: 'Tutte',
    withAnswer: 'Con risposta',
    withoutAnswer: 'Senza risposta',
    private: 'Questa recensione non è pubblica',
  },
  reviewConfigDialog: {
    reviews: 'Recensioni',
    title: 'Scegli',
    dialogTitle: 'Profilo recensioni',
    newTitle: 'Scegli un profilo recensioni',
    apply_config: 'Salva',
    all_reviews: 'Tutte le recensioni',
    empty: {
      title: 'Nessun risultato',
      description: 'Non abbiamo trovato questo profilo recensioni.',
    },
  },
};
