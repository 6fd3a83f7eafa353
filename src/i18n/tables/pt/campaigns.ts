/*
 * Portuguese wording for scheduled campaigns, message templates, and the lists of drafts,
 * scheduled and sent messages. Campaign texts cover the list, its actions and the confirmation
 * before sending at once. The draft and sent lists each have their own set of timestamp patterns,
 * chosen by how long ago the message was edited or sent. The German table gives the required keys
 * as a type.
 */
import type { campaignsTexts as german } from '../de/campaigns';

/**
 * The confirm_send description quotes the button label “Enviar agora”, so a change to
 * confirm_send.send must be repeated inside that sentence. Timestamp patterns differ in their
 * slots: today and yesterday take the time as {0}, while in_this_week and before take the day or
 * date as {0} and the time as {1}. With 14:30, a draft from yesterday reads "Editado ontem às
 * 14:30" and a sent message "Ontem, 14:30". "Criada" and "Agendada" are feminine to agree with
 * "campanha".
 */
export const campaignsTexts: typeof german = {
  campaigns: {
    title: 'Campanhas agendadas',
    empty: {
      title: 'De momento, não há campanhas agendadas',
      description: 'Quando agendar uma campanha na aplicação para computador, vai encontrá-la aqui.',
    },
    creator: 'Criada por {0}',
    receivers: 'Destinatários: {0}',
    timestamp: 'Agendada para {0}',
    actions: {
      change_time: 'Alterar a hora de envio',
      send: 'Enviar agora',
      delete: 'Eliminar campanha',
    },
    confirm_send: {
      title: 'Quer enviar esta campanha agora?',
      description: 'Se tocar em “Enviar agora”, a campanha segue de imediato para todos os destinatários selecionados.',
      send: 'Enviar agora',
      cancel: 'Cancelar',
    },
  },
  campaigns_time_picker: {
    title: 'Alterar a hora de envio',
    date: 'Data',
    time: 'Hora',
    save: 'Guardar',
  },
  templates: {
    title: 'Modelos',
    allTemplates: 'Todos os modelos',
    groups: 'Pastas',
    whatsAppGroup: 'Modelos do WhatsApp',
    search_placeholder: 'Pesquisar modelos',
    empty: {
      title: 'Ainda não há modelos',
      description: 'Na nossa aplicação Web pode criar modelos para as mensagens que escreve com frequência.',
    },
    search: {
      title: 'Sem resultados',
      description: 'Não encontrámos esse modelo.',
    },
  },
  drafts: {
    title: 'Rascunhos e agendados',
    tabs: {
      drafts: 'Rascunhos',
      scheduled: 'Agendados',
      sent: 'Enviados',
    },
    draft_list_item: {
      attachments: '{0} ficheiros',
      timestamps: {
        today: 'Editado às {0}',
        yesterday: 'Editado ontem às {0}',
        in_this_week: 'Editado {0} às {1}',
        before: 'Editado em {0} às {1}',
      },
      quick_actions: {
        edit: 'Editar',
        delete: 'Eliminar',
      },
      confirm_delete_draft: {
        title: 'Quer mesmo eliminar este rascunho?',
        description: 'Um rascunho eliminado não pode ser recuperado.',
        cta: 'Eliminar',
      },
    },
    sent_messages_list: {
      date_divider_older: 'Mensagens enviadas mais antigas',
    },
    sent_list_item: {
      unsupported: 'Mensagem não suportada',
      files: '{0} ficheiros',
      html: 'E-mail em HTML',
      timestamps: {
        today: '{0}',
        yesterday: 'Ontem, {0}',
        in_this_week: '{0}, {1}',
        before: '{0}, {1}',
      },
    },
    empty_states: {
      drafts: {
        title: 'Escreva uma mensagem e envie-a quando quiser',
        description: 'Aqui encontra todos os seus rascunhos. Reveja-os e envie-os quando lhe der jeito.',
        cta: 'Nova mensagem',
      },
      scheduled: {
        title: 'Brevemente: agendamento de mensagens',
        description: 'Agende as suas mensagens e envie-as no melhor momento. A nossa nova função está quase a chegar!',
        cta: 'Nova mensagem',
      },
      sent: {
        title: 'Ainda não enviou mensagens',
        description: 'Quando começar a enviar mensagens, pode voltar a lê-las aqui.',
        cta: 'Nova mensagem',
      },
    },
  },
};
