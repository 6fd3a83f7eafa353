/*
 * Portuguese wording for the list of reviews, the reply to a review, and the dialog for choosing a
 * review profile. The empty states are kept apart: one for having no reviews yet, another for
 * filters that match none. The German table provides the required keys as a type.
 */
import type { reviewsTexts as german } from '../de/reviews';

/**
 * The brackets in reviews_average are part of the text, so 4.5 gives "(média: 4.5 estrelas)"; a
 * decimal comma has to come from the value passed in. The filter names "Todas", "Com resposta" and
 * "Sem resposta" refer to "avaliações", hence the feminine form. "Eliminar resposta" is stored in
 * both reply.delete and delete_reply.
 */
export const reviewsTexts: typeof german = {
  reviews: {
    title: 'Avaliações',
    detail_title: 'Avaliação',
    reviews_count: '{0} avaliações',
    reviews_average: '(média: {0} estrelas)',
    no_reviews_title: 'Ainda não há avaliações',
    empty: {
      title: 'Nenhuma avaliação encontrada',
      description: 'Não encontrámos nenhuma avaliação correspondente.',
    },
    reply: {
      delete: 'Eliminar resposta',
      alert: {
        title: 'Quer mesmo eliminar a resposta?',
        description: 'Esta ação não pode ser anulada.',
        delete: 'Eliminar',
        cancel: 'Cancelar',
      },
    },
    no_reviews_description: 'Quando alguém lhe deixar uma avaliação, pode lê-la e responder aqui.',
    no_filtered_reviews_title: 'Nenhuma avaliação encontrada',
    no_filtered_reviews_description: 'Nenhuma avaliação corresponde aos seus filtros.',
    see_more: 'Ver mais',
    date: 'de {0}',
    option_stars_count: '{0} estrelas',
    option_all_stars: 'Todas as estrelas',
    reply_title: 'A sua resposta',
    send_reply: 'Responder',
    discard_reply: 'Descartar',
    delete_reply: 'Eliminar resposta',
    reply_placeholder: 'Escreva uma resposta',
    detail_title_response: 'Responder à avaliação',
    to_conversation: 'Ir para a conversa',
    all: 'Todas',
    withAnswer: 'Com resposta',
    withoutAnswer: 'Sem resposta',
    private: 'Esta avaliação não é pública',
  },
  reviewConfigDialog: {
    reviews: 'Avaliações',
    title: 'Escolher',
    dialogTitle: 'Perfil de avaliação',
    newTitle: 'Escolher um perfil de avaliação',
    apply_config: 'Guardar',
    all_reviews: 'Todas as avaliações',
    empty: {
      title: 'Sem resultados',
      description: 'Não encontrámos esse perfil de avaliação.',
    },
  },
};
