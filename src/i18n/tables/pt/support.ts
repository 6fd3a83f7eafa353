/*
 * Portuguese wording for reporting a problem, for switching notifications on or off, and for the
 * short notices about new events. The report form has a group of texts for several problem
 * categories, some with an extra question about the channels or users affected. The German table
 * is imported as a type, so it shapes this object without being loaded for it.
 */
import type { supportTexts as german } from '../de/support';

/**
 * The 80 characters appear in descriptionLength, shown as a hint, and again in
 * errors.min_description_length. Both are plain text with no slot, so they have to change together
 * and match the limit the form checks. The “Não incomodar” in the do_not_disturb_mode description
 * repeats the title above it and must follow any renaming. "Foi-lhe atribuída" agrees with
 * "conversa", so the notice fits a reader of either gender. In add_reaction, {0} stands for the
 * reaction, and the compiler will not notice if a translation drops it.
 */
export const supportTexts: typeof german = {
  bug_report: {
    success: 'Obrigado! Recebemos a sua comunicação.',
    placeholders: {
      title: 'P. ex.: não consigo enviar mensagens',
      description: 'Descreva o problema com o máximo de pormenor',
      category: 'Escolher',
      attachment: 'Carregar fotos\nou vídeos',
    },
    select_all: 'Selecionar tudo',
    title: 'Título',
    description: 'Descrição',
    descriptionLength: 'pelo menos 80 caracteres',
    category: 'Categoria',
    modal_category: 'Escolher uma categoria',
    attachment: 'Carregar',
    attachments: {
      title: 'Carregar um anexo',
      helper: '(opcional)',
      description: 'Com uma foto ou um vídeo do problema, podemos ajudar mais depressa.',
    },
    category_select: {
      title: 'Escolher uma categoria',
    },
    errors: {
      empty: 'Preencha este campo',
      min_description_length: 'Introduza pelo menos 80 caracteres',
    },
    sending_messages: {
      title: 'Receber e enviar mensagens',
      label: 'Que canais são afetados?',
      modal_title: 'Escolher um canal',
    },
    contacts_import: {
      title: 'Importação de contactos',
    },
    adding_channels: {
      title: 'Configuração de canais',
      label: 'Que canais são afetados?',
      modal_title: 'Escolher um canal',
    },
    reviews: {
      title: 'Avaliações',
    },
    other: {
      title: 'Outro',
    },
    notifications: {
      title: 'Notificações',
      user: 'Que utilizadores são afetados?',
      modal_title: 'Escolher um utilizador',
      platform: 'Que notificações são afetadas?',
    },
    send: 'Comunicar um problema',
  },
  notifications: {
    do_not_disturb_mode: {
      title: 'Não incomodar',
      description: 'Ative “Não incomodar” para silenciar todas as notificações.',
    },
    new: {
      disabled_title: 'As notificações push estão desativadas',
      disabled_description:
        'Ative as notificações push do Corvaline nas definições do telemóvel para não perder nenhuma mensagem.',
      to_settings: 'Ir para as definições',
      help: 'Preciso de ajuda',
    },
    subscription: {
      renew: 'Notificar-me…',
    },
    disabledTitle: 'Notificações desativadas',
    notificationsDisabledDescription:
      'O Corvaline usa as notificações para avisar quando chegam novas mensagens. Ative-as nas definições do sistema.',
    goToSettings: 'Ir para as definições',
    enabledTitle: 'Notificações ativadas',
    notificationsEnabledDescription:
      'O Corvaline usa as notificações para avisar quando chegam novas mensagens. Quer mesmo desativá-las?',
    local: {
      add_reaction: 'Adicionar reação: {0}',
    },
  },
  notificationsModal: {
    message: 'Nova mensagem',
    assignee: 'Foi-lhe atribuída uma conversa',
    mention: 'Nova menção',
    teamchat: {
      message: 'Nova mensagem direta',
      group_message: 'Nova mensagem num grupo',
    },
    review: 'Nova avaliação',
    title: 'Entrada',
    tcTitle: 'Chat da equipa',
    reviewTitle: 'Avaliações',
  },
};
