/*
 * Supplies the Spanish texts for reading, filtering and answering customer reviews, and for the
 * dialog that selects a review profile. Several empty states are kept apart, because having no
 * reviews yet calls for a different message than having none that match the filters. As in the
 * other Spanish parts, the German type dictates the keys and es.ts merges the result.
 */
import type { reviewsTexts as german } from '../de/reviews';

/**
 * reviews_average brings its own parentheses, so "4,6" gives "(4,6 estrellas de media)" and the
 * caller should add none. date starts with "del", which already contains the article: pass "3 de
 * mayo" to get "del 3 de mayo", not "el 3 de mayo". "Todas" is feminine because it refers to
 * "reseñas". discard_reply and delete_reply are different actions with different wording, and the
 * warning that deletion cannot be undone is in reply.alert. The label "Eliminar respuesta" is
 * stored twice, as reply.delete and delete_reply, so keep both the same.
 */
export const reviewsTexts: typeof german = {
  reviews: {
    title: 'Reseñas',
    detail_title: 'Reseña',
    reviews_count: '{0} reseñas',
    reviews_average: '({0} estrellas de media)',
    no_reviews_title: 'Aún no hay reseñas',
    empty: {
      title: 'No se han encontrado reseñas',
      description: 'No hemos encontrado ninguna reseña que coincida.',
    },
    reply: {
      delete: 'Eliminar respuesta',
      alert: {
        title: '¿Seguro que quiere eliminar la respuesta?',
        description: 'Esta acción no se puede deshacer.',
        delete: 'Eliminar',
        cancel: 'Cancelar',
      },
    },
    no_reviews_description: 'Cuando alguien le deje una reseña, podrá leerla y responderla aquí.',
    no_filtered_reviews_title: 'No se han encontrado reseñas',
    no_filtered_reviews_description: 'Ninguna reseña coincide con sus filtros.',
    see_more: 'Ver más',
    date: 'del {0}',
    option_stars_count: '{0} estrellas',
    option_all_stars: 'Todas las puntuaciones',
    reply_title: 'Su respuesta',
    send_reply: 'Responder',
    discard_reply: 'Descartar',
    delete_reply: 'Eliminar respuesta',
    reply_placeholder: 'Escriba una respuesta',
    detail_title_response: 'Responder a la reseña',
    to_conversation: 'Ver la conversación',
    all: 'Todas',
    withAnswer: 'Con respuesta',
    withoutAnswer: 'Sin respuesta',
    private: 'Esta reseña no es pública',
  },
  reviewConfigDialog: {
    reviews: 'Reseñas',
    title: 'Elegir',
    dialogTitle: 'Perfil de reseñas',
    newTitle: 'Elegir perfil de reseñas',
    apply_config: 'Guardar',
    all_reviews: 'Todas las reseñas',
    empty: {
      title: 'Sin resultados',
      description: 'No hemos encontrado ese perfil de reseñas.',
    },
  },
};
