import type { activityLogTexts as german } from '../de/activityLog';

export const activityLogTexts: typeof german = {
  activity_log: {
    snooze_expired: {
      title: 'O lembrete terminou e a conversa voltou a ficar aberta',
    },
    snooze_created: {
      defaults: '{0} adiou a conversa até {1}',
      currentUser: 'Você adiou a conversa até {0}',
    },
    snooze_updated: {
      defaults: '{0} mudou o lembrete da conversa para {1}',
      currentUser: 'Você mudou o lembrete da conversa para {0}',
    },
    snooze_deleted_by_user: {
      defaults: '{0} reabriu a conversa antes do lembrete',
      currentUser: 'Você reabriu a conversa antes do lembrete',
    },
    snooze_deleted_by_new_message: {
      title: 'Uma nova mensagem do contacto reabriu a conversa antes do lembrete',
    },
    livechat: {
      title: 'Começou uma nova sessão de chat em direto.\nO contacto já não vê as mensagens anteriores.',
    },
    status: {
      to_open: 'conversa reaberta',
      to_done: 'conversa marcada como concluída',
      to_spam: 'conversa marcada como spam',
      to_trash: 'conversa movida para o lixo',
      to_snooze: 'conversa adiada',
    },
    inbox: {
      title: 'conversa movida de\n{0} para {1}',
    },
    labels: {
      modal: {
        title: 'Etiquetas',
      },
      added: {
        single: 'etiqueta {0} adicionada',
        double: 'etiquetas [@{0} e {1}] adicionadas',
        multiple: 'etiquetas [@{0} e mais {1}] adicionadas',
      },
      removed: {
        single: 'etiqueta {0} removida',
        double: 'etiquetas [@{0} e {1}] removidas',
        multiple: 'etiquetas [@{0} e mais {1}] removidas',
      },
      clear: {
        title: 'todas as etiquetas removidas',
      },
    },
    assignees: {
      modal: {
        title: 'Utilizadores',
      },
      self: 'si',
      someone_self: 'si',
      added: {
        single: 'conversa atribuída a {0}',
        double: 'conversa atribuída a [@{0} e {1}]',
        multiple: 'conversa atribuída a [@{0} e mais {1}]',
      },
      removed: {
        single: 'atribuição a {0} removida',
        double: 'atribuição a [@{0} e {1}] removida',
        multiple: 'atribuição a [@{0} e mais {1}] removida',
      },
      clear: {
        title: 'todas as atribuições removidas',
      },
    },
  },
};
