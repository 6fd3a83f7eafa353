/*
 * Portuguese wording for the conversation screen: the message timeline, the input field, template
 * selection, warning banners and confirmation dialogs. Everything sits under one top-level key,
 * with nested groups for the parts of the screen and a long run of flat entries after them. Some
 * phrases occur in both places, such as the input placeholder and the text for a failed message,
 * and each copy is a separate value. Changing one leaves the other as it was, so search for the
 * old wording before editing. The German table is imported as a type and sets the keys that must
 * exist.
 */
import type { conversationTexts as german } from '../de/conversation';

/**
 * The quick message 'Olá, {0}! ' ends in a space so that typing can go on right after the
 * greeting; trimming it would join the next word to the "!". The no_connection title and
 * description both use {0} for the same channel. Time left has separate singular and plural keys:
 * minuteLeft is fixed, while minutesLeft with 5 gives "5 min para responder". attachments_count
 * has its 1 written in, but email_attachments.one still expects a number for {0}. The typing texts
 * hold only the verb, so the names go in front. The 24 hours and 30 days are wording and set no
 * limit.
 */
export const conversationTexts: typeof german = {
  conversation: {
    timeline: {
      controller_reply_to_message: {
        media: {
          photo: 'Imagem',
          video: 'Vídeo',
          audio: 'Áudio',
        },
      },
      controller_quick_message: {
        trigger: 'Espaço',
        message: 'Olá, {0}! ',
      },
      voice_message: {
        transcription: 'Transcrição',
      },
      message_quick_actions: {
        resend: 'Enviar novamente',
        delete: 'Eliminar mensagem',
        copy: 'Copiar mensagem',
        share_in_teamchat: 'Partilhar no chat da equipa',
        open_link: 'Abrir ligação',
        copy_link: 'Copiar ligação',
        select_text: 'Selecionar texto',
        reply: 'Responder',
      },
      email: {
        attachments_count: '1 anexo',
        attachments_count_plural: '{0} anexos',
        failed_to_send: {
          title: 'Não foi possível enviar a mensagem.',
          retry: 'Tentar novamente',
        },
      },
      usual: {
        forwarded: 'Reencaminhada',
        failed_to_send: {
          title: 'Não foi possível enviar a mensagem.',
        },
      },
      not_supported: {
        title: 'Este tipo de mensagem não é suportado.',
      },
      senders: {
        automated_message: 'Mensagem automática',
        user_echo: 'Mensagem externa através do Facebook Messenger',
        zapier: 'Integração com o Zapier',
        public_api: 'API do Corvaline',
        campaign: 'Campanha',
        workflow: 'Automatização',
        make: 'Make',
      },
      template_buttons: {
        title: 'Mostrar todos',
        bottom_sheet: {
          title: 'Botões do modelo',
          description: 'Aqui vê todos os botões disponíveis',
        },
      },
    },
    whats_app_template_options_preview: {
      title: 'Ver opções',
    },
    controller: {
      placeholder: 'Escreva uma mensagem',
      placeholder_whats_app: 'Escolher um modelo do WhatsApp',
      placeholder_note: 'Escreva uma nota',
      template: 'Modelo',
      chat: 'Mensagem',
      note: 'Nota',
      quick_actions: {
        quick_commands: 'Comandos rápidos',
        giphy: 'Giphy',
        reviews: 'Avaliações',
        workflows: 'Automatizações',
      },
    },
    corvaline_attachments: {
      title: 'Escolher um ficheiro',
      select: 'Escolher',
      search: 'Pesquisar',
      empty: {
        title: 'Sem resultados',
        description: 'Não encontrámos esse ficheiro. Experimente outra pesquisa.',
      },
    },
    manual_workflows: {
      title: 'Automatizações',
      active: 'Ativa',
      empty: {
        title: 'Nenhuma automatização encontrada',
        description: 'Este contacto ainda não passou por nenhuma automatização.',
      },
    },
    select_template: {
      title: 'Modelos',
      search: 'Pesquisar',
      whats_app: 'Modelos do WhatsApp',
      empty: {
        title: 'Sem resultados',
        description: 'Não encontrámos esse modelo.',
      },
    },
    compose_template: {
      preview: {
        title: 'Pré-visualização',
        select: 'Escolher',
      },
      compose: {
        title: 'Pré-visualização',
        send: 'Enviar',
        review_config: 'Escolher um perfil de avaliação',
        media: {
          image: 'Carregar uma imagem',
          video: 'Carregar um vídeo',
          document: 'Carregar um ficheiro PDF',
        },
        select_media: {
          images: 'Escolher na galeria',
          videos: 'Escolher na galeria',
          files: 'Escolher nos ficheiros',
          corvaline: 'Escolher um ficheiro do Corvaline',
          camera: {
            image: 'Tirar uma foto',
            video: 'Gravar um vídeo',
          },
        },
        errors: {
          not_filled_variables: 'Preencha as variáveis do texto.',
          not_selected_media_file: 'Escolha um ficheiro.',
        },
      },
    },
    banners: {
      use_template: {
        title: 'Escreva a este contacto com um modelo do WhatsApp',
        description: 'O prazo para escrever sem modelo terminou.',
      },
      workflow_running: {
        title: 'Há uma automatização em curso',
        description: 'Toque aqui para saber mais',
      },
      no_connection: {
        title: 'Ligação perdida: {0}',
        description: 'Volte a ligar {0} para poder escrever.',
      },
      enforce_nylas_migration: {
        title: 'Este canal perdeu a ligação',
        description: 'Volte a ligá-lo para poder enviar mensagens.',
      },
      nylas_v2: {
        title: 'Continue a troca de e-mails numa nova conversa',
        description:
          'Atualizámos o seu canal de e-mail para a versão mais recente. Continue a troca de mensagens numa nova conversa do Corvaline.',
      },
    },
    select_gif: {
      title: 'Escolher',
      search: 'Pesquisar',
      empty: {
        title: 'Sem resultados',
        description: 'Não encontrámos esse GIF.',
      },
    },
    delete_contact: {
      title: 'Quer mesmo eliminar o contacto?',
      description: 'Um contacto eliminado não pode ser recuperado.',
      delete: 'Eliminar',
    },
    move_conversation_to_trash: {
      title: 'Quer mesmo mover a conversa para o lixo?',
      description: 'A conversa será movida para o lixo e eliminada automaticamente ao fim de 30 dias.',
      move: 'Mover para o lixo',
    },
    delete_conversation: {
      title: 'Quer mesmo eliminar a conversa?',
      description: 'Uma conversa eliminada não pode ser recuperada.',
      delete: 'Eliminar conversa',
    },
    placeholder: 'Escreva uma mensagem',
    note_placeholder: 'Escreva uma nota',
    note: 'Nota',
    closed_reasons: {
      timeout_fb: 'O prazo para responder no\nFacebook Messenger terminou.',
      channel_removed: 'Este canal foi removido. Já não pode responder aqui.',
      connection_error: 'Erro de ligação: volte a adicionar este canal ao Corvaline.',
    },
    sendAttachment: 'Enviar anexo',
    mail: 'E-mail',
    sms: 'SMS',
    messagePlaceholder: 'Escreva uma mensagem',
    closedWhatsAppPlaceholder: 'Escolher um modelo do WhatsApp',
    attachment: 'Anexo',
    rate: 'Pedir uma avaliação',
    image: 'Imagem',
    changeSubject: 'Alterar o assunto',
    subject: 'Assunto',
    noSubject: 'sem assunto',
    rateContent: 'Como correu? Gostávamos muito de receber a sua avaliação!',
    emptySubject: 'Quer mesmo continuar sem assunto?',
    conversationExpired: 'Esta conversa expirou',
    conversationDetailsHeaderEmail: 'Mostrar detalhes',
    actionButton: 'Ação',
    reply: 'Responder',
    minuteLeft: '1 minuto para responder',
    minutesLeft: '{0} min para responder',
    hourLeft: '1 hora para responder',
    hoursLeft: '{0} h para responder',
    dayLeft: '1 dia para responder',
    daysLeft: '{0} d para responder',
    closedConversation: 'Conversa fechada',
    lessThanMinute: 'Menos de 1 minuto para responder',
    messageTimeoutTitle: 'Limite de 24 horas atingido ({0}).',
    providerPrefix: 'via',
    closedConversationPageDeletedTitle: 'Página do Facebook removida',
    closedConversationPageDeletedDesc:
      'A página do Facebook desta conversa foi removida do Corvaline. Volte a adicioná-la.',
    typingSingle: 'está a escrever…',
    typingMultiple: 'estão a escrever…',
    jumpToConversation: 'Ir para a conversa',
    email_attachments: {
      one: '{0} anexo',
      multiple: '{0} anexos',
    },
    sending_error: 'Não foi possível enviar a mensagem.',
    send_again: 'Enviar novamente',
  },
};
