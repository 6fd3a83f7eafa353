/*
 * French wording for the list of customer reviews, the replies to them, and the dialog for
 * choosing a review profile. Nested keys such as empty and reply.alert stand beside older-style
 * flat keys like no_filtered_reviews_title, and some carry the same words, so a change in wording
 * should be looked for under both. The reviews root and the reviews key inside reviewConfigDialog
 * are unrelated entries.
 */
import type { reviewsTexts as german } from '../de/reviews';

/**
 * "avis" has the same form in singular and plural, so reviews_count needs no second key: 1 gives
 * "1 avis" and 12 gives "12 avis". The date text already contains "du", so the value must come
 * without an article, as in "du 12 mars". reviews_average brings its own brackets, so the caller
 * should pass only the number. "Tous" in the filter is masculine to agree with "avis".
 */
export const reviewsTexts: typeof german = {
  reviews: {
    title: 'Avis',
    detail_title: 'Avis',
    reviews_count: '{0} avis',
    reviews_average: '({0} étoiles en moyenne)',
    no_reviews_title: 'Aucun avis pour le moment',
    empty: {
      title: 'Aucun avis trouvé',
      description: 'Nous n’avons trouvé aucun avis correspondant.',
    },
    reply: {
      delete: 'Supprimer la réponse',
      alert: {
        title: 'Voulez-vous vraiment supprimer la réponse ?',
        description: 'Cette action est irréversible.',
        delete: 'Supprimer',
        cancel: 'Annuler',
      },
    },
    no_reviews_description: 'Dès que quelqu’un vous laisse un avis, vous pouvez le lire et y répondre ici.',
    no_filtered_reviews_title: 'Aucun avis trouvé',
    no_filtered_reviews_description: 'Aucun avis ne correspond à vos filtres.',
    see_more: 'Voir plus',
    date: 'du {0}',
    option_stars_count: '{0} étoiles',
    option_all_stars: 'Toutes les notes',
    reply_title: 'Votre réponse',
    send_reply: 'Répondre',
    discard_reply: 'Abandonner',
    delete_reply: 'Supprimer la réponse',
    reply_placeholder: 'Écrire une réponse',
    detail_title_response: 'Répondre à l’avis',
    to_conversation: 'Voir la conversation',
    all: 'Tous',
    withAnswer: 'Avec réponse',
    withoutAnswer: 'Sans réponse',
    private: 'Cet avis n’est pas public',
  },
  reviewConfigDialog: {
    reviews: 'Avis',
    title: 'Choisir',
    dialogTitle: 'Profil d’avis',
    newTitle: 'Choisir un profil d’avis',
    apply_config: 'Enregistrer',
    all_reviews: 'Tous les avis',
    empty: {
      title: 'Aucun résultat',
      description: 'Nous n’avons pas trouvé ce profil d’avis.',
    },
  },
};
