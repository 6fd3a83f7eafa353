/*
 * Portuguese wording for the history lines of a conversation: reminders, status changes, moves
 * between inboxes, labels and assignments. Some entries are full sentences, while others start
 * with a lowercase verb and need the acting person's name in front. The German table fixes the
 * keys through its type.
 */
import type { activityLogTexts as german } from '../de/activityLog';

/**
 * Slot numbers shift between variants. In snooze_created.defaults {0} is the person and {1} the
 * time, but in currentUser the time is {0}: "Ana adiou a conversa até 15:00" against "Adiou a
 * conversa até 15:00". For labels and assignees, {1} is the second name in double but the number
 * of further ones in multiple, as in "e mais 3". The brackets and the @ are part of the double and
 * multiple strings, and single has neither. The word "si" is made to follow "a", as in "atribuiu a
 * conversa a si".
 */
export const activityLogTexts: typeof german = {
  activity_log: {
    snooze_expired: {
      title: 'O lembrete terminou e a conversa voltou a ficar aberta',
    },
    snooze_created: {
      defaults: '{0} adiou a conversa até {1}',
      currentUser: 'Adiou a conversa até {0}',
    },
    snooze_updated: {
      defaults: '{0} mudou o lembrete da conversa para {1}',
      currentUser: 'Mudou o lembrete da conversa para {0}',
    },
    snooze_deleted_by_user: {
      defaults: '{0} reabriu a conversa antes do lembrete',
      currentUser: 'Reabriu a conversa antes do lembrete',
    },
    snooze_deleted_by_new_message: {
      title: 'Uma nova mensagem do contacto reabriu a conversa antes do lembrete',
    },
    livechat: {
      title: 'Começou uma nova sessão de chat em direto.\nO contacto já não vê as mensagens anteriores.',
    },
    status: {
      to_open: 'reabriu a conversa',
      to_done: 'marcou a conversa como concluída',
      to_spam: 'marcou a conversa como spam',
      to_trash: 'moveu a conversa para o lixo',
      to_snooze: 'adiou a conversa',
    },
    inbox: {
      title: 'moveu a conversa de\n{0} para {1}',
    },
    labels: {
      modal: {
        title: 'Etiquetas',
      },
      added: {
        single: 'adicionou a etiqueta {0}',
        double: 'adicionou as etiquetas [@{0} e {1}]',
        multiple: 'adicionou as etiquetas [@{0} e mais {1}]',
      },
      removed: {
        single: 'removeu a etiqueta {0}',
        double: 'removeu as etiquetas [@{0} e {1}]',
        multiple: 'removeu as etiquetas [@{0} e mais {1}]',
      },
      clear: {
        title: 'removeu todas as etiquetas',
      },
    },
    assignees: {
      modal: {
        title: 'Utilizadores',
      },
      self: 'si',
      someone_self: 'si',
      added: {
        single: 'atribuiu a conversa a {0}',
        double: 'atribuiu a conversa a [@{0} e {1}]',
        multiple: 'atribuiu a conversa a [@{0} e mais {1}]',
      },
      removed: {
        single: 'removeu a atribuição a {0}',
        double: 'removeu a atribuição a [@{0} e {1}]',
        multiple: 'removeu a atribuição a [@{0} e mais {1}]',
      },
      clear: {
        title: 'removeu todas as atribuições',
      },
    },
  },
};
