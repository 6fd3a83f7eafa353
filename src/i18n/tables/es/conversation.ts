/*
 * Gathers the Spanish wording for an open conversation: the message timeline, the input area,
 * templates, file and GIF selection, warning banners, deletion prompts and the time left to reply.
 * Everything sits under the single top-level key conversation, which es.ts spreads into the
 * Spanish table, so a second part defining that key would replace or lose all of these texts. The
 * German type sets the nested structure. Some wording is present both in a nested group and as a
 * flat key: "Escriba un mensaje" is stored as controller.placeholder, placeholder and
 * messagePlaceholder, and a change of wording has to cover all three.
 */
import type { conversationTexts as german } from '../de/conversation';

/**
 * Countdown texts come in pairs: minuteLeft has its 1 fixed, minutesLeft takes a number, so 5
 * gives "5 min para responder", and lessThanMinute covers the rest below one minute.
 * email_attachments.one differs from attachments_count: it still expects the number, so 1 must be
 * passed. In no_connection, title and description are filled separately, each with the channel as
 * {0}. The trailing space in "Hola, {0}: " keeps following text apart from the colon. typingSingle
 * and typingMultiple start in lower case because names precede them. The 30 days for the trash and
 * the 24-hour limit are wording only and set no timer.
 */
export const conversationTexts: typeof german = {
  conversation: {
    timeline: {
      controller_reply_to_message: {
        media: {
          photo: 'Imagen',
          video: 'Vídeo',
          audio: 'Audio',
        },
      },
      controller_quick_message: {
        trigger: 'Espacio',
        message: 'Hola, {0}: ',
      },
      voice_message: {
        transcription: 'Transcripción',
      },
      message_quick_actions: {
        resend: 'Enviar de nuevo',
        delete: 'Eliminar mensaje',
        copy: 'Copiar mensaje',
        share_in_teamchat: 'Compartir en el chat de equipo',
        open_link: 'Abrir enlace',
        copy_link: 'Copiar enlace',
        select_text: 'Seleccionar texto',
        reply: 'Responder',
      },
      email: {
        attachments_count: '1 adjunto',
        attachments_count_plural: '{0} adjuntos',
        failed_to_send: {
          title: 'No se ha podido enviar el mensaje.',
          retry: 'Reintentar',
        },
      },
      usual: {
        forwarded: 'Reenviado',
        failed_to_send: {
          title: 'No se ha podido enviar el mensaje.',
        },
      },
      not_supported: {
        title: 'Este tipo de mensaje no es compatible.',
      },
      senders: {
        automated_message: 'Mensaje automático',
        user_echo: 'Mensaje externo a través de Facebook Messenger',
        zapier: 'Integración con Zapier',
        public_api: 'API de Corvaline',
        campaign: 'Campaña',
        workflow: 'Automatización',
        make: 'Make',
      },
      template_buttons: {
        title: 'Mostrar todo',
        bottom_sheet: {
          title: 'Vista de los botones',
          description: 'Aquí puede ver todos los botones de su plantilla',
        },
      },
    },
    whats_app_template_options_preview: {
      title: 'Ver opciones',
    },
    controller: {
      placeholder: 'Escriba un mensaje',
      placeholder_whats_app: 'Elegir plantilla de WhatsApp',
      placeholder_note: 'Escriba una nota',
      template: 'Plantilla',
      chat: 'Mensaje',
      note: 'Nota',
      quick_actions: {
        quick_commands: 'Comandos rápidos',
        giphy: 'Giphy',
        reviews: 'Reseñas',
        workflows: 'Automatizaciones',
      },
    },
    corvaline_attachments: {
      title: 'Elegir un archivo',
      select: 'Elegir',
      search: 'Buscar',
      empty: {
        title: 'Sin resultados',
        description: 'No hemos encontrado ese archivo. Pruebe con otra búsqueda.',
      },
    },
    manual_workflows: {
      title: 'Automatizaciones',
      active: 'Activa',
      empty: {
        title: 'No se han encontrado automatizaciones',
        description: 'Este contacto aún no ha pasado por ninguna automatización.',
      },
    },
    select_template: {
      title: 'Plantillas',
      search: 'Buscar',
      whats_app: 'Plantillas de WhatsApp',
      empty: {
        title: 'Sin resultados',
        description: 'No hemos encontrado esa plantilla.',
      },
    },
    compose_template: {
      preview: {
        title: 'Vista previa',
        select: 'Elegir',
      },
      compose: {
        title: 'Vista previa',
        send: 'Enviar',
        review_config: 'Elegir perfil de reseñas',
        media: {
          image: 'Subir una imagen',
          video: 'Subir un vídeo',
          document: 'Subir un archivo PDF',
        },
        select_media: {
          images: 'Elegir de la galería',
          videos: 'Elegir de la galería',
          files: 'Elegir de los archivos',
          corvaline: 'Elegir un archivo de Corvaline',
          camera: {
            image: 'Hacer una foto',
            video: 'Grabar un vídeo',
          },
        },
        errors: {
          not_filled_variables: 'Rellene las variables del texto.',
          not_selected_media_file: 'Elija un archivo.',
        },
      },
    },
    banners: {
      use_template: {
        title: 'Escriba a este contacto con una plantilla de WhatsApp',
        description: 'El plazo para escribir a este contacto sin plantilla ha terminado.',
      },
      workflow_running: {
        title: 'Hay una automatización en curso',
        description: 'Toque aquí para saber más',
      },
      no_connection: {
        title: 'Se ha perdido la conexión con {0}',
        description: 'Vuelva a conectar {0} para poder escribir.',
      },
      enforce_nylas_migration: {
        title: 'Este canal ha perdido la conexión',
        description: 'Vuelva a conectarlo para poder enviar mensajes.',
      },
      nylas_v2: {
        title: 'Continúe sus correos en una conversación nueva',
        description:
          'Hemos actualizado su canal de correo en segundo plano. Continúe en una conversación nueva de Corvaline.',
      },
    },
    select_gif: {
      title: 'Elegir',
      search: 'Buscar',
      empty: {
        title: 'Sin resultados',
        description: 'No hemos encontrado ese GIF.',
      },
    },
    delete_contact: {
      title: '¿Seguro que quiere eliminar el contacto?',
      description: 'Un contacto eliminado no se puede recuperar.',
      delete: 'Eliminar',
    },
    move_conversation_to_trash: {
      title: '¿Seguro que quiere mover la conversación a la papelera?',
      description: 'La conversación se moverá a la papelera y se eliminará automáticamente a los 30 días.',
      move: 'Mover a la papelera',
    },
    delete_conversation: {
      title: '¿Seguro que quiere eliminar la conversación?',
      description: 'Una conversación eliminada no se puede recuperar.',
      delete: 'Eliminar conversación',
    },
    placeholder: 'Escriba un mensaje',
    note_placeholder: 'Escriba una nota',
    note: 'Nota',
    closed_reasons: {
      timeout_fb: 'El plazo para responder en\nFacebook Messenger ha terminado.',
      channel_removed: 'Este canal se ha eliminado. Ya no puede responder aquí.',
      connection_error: 'Error de conexión: vuelva a añadir este canal a Corvaline.',
    },
    sendAttachment: 'Enviar archivo adjunto',
    mail: 'Correo electrónico',
    sms: 'SMS',
    messagePlaceholder: 'Escriba un mensaje',
    closedWhatsAppPlaceholder: 'Elegir plantilla de WhatsApp',
    attachment: 'Archivo adjunto',
    rate: 'Pedir una reseña',
    image: 'Imagen',
    changeSubject: 'Cambiar el asunto',
    subject: 'Asunto',
    noSubject: 'sin asunto',
    rateContent: '¿Qué le ha parecido nuestro servicio? ¡Nos encantaría leer su reseña!',
    emptySubject: '¿Seguro que quiere continuar sin asunto?',
    conversationExpired: 'Esta conversación ha caducado',
    conversationDetailsHeaderEmail: 'Mostrar detalles',
    actionButton: 'Acción',
    reply: 'Responder',
    minuteLeft: '1 minuto para responder',
    minutesLeft: '{0} min para responder',
    hourLeft: '1 hora para responder',
    hoursLeft: '{0} h para responder',
    dayLeft: '1 día para responder',
    daysLeft: '{0} d para responder',
    closedConversation: 'Conversación cerrada',
    lessThanMinute: 'Menos de 1 minuto para responder',
    messageTimeoutTitle: 'Límite de 24 horas alcanzado en {0}.',
    providerPrefix: 'vía',
    closedConversationPageDeletedTitle: 'Página de Facebook eliminada',
    closedConversationPageDeletedDesc:
      'La página de Facebook de esta conversación se ha eliminado de Corvaline. Vuelva a añadirla.',
    typingSingle: 'está escribiendo…',
    typingMultiple: 'están escribiendo…',
    jumpToConversation: 'Ver la conversación',
    email_attachments: {
      one: '{0} adjunto',
      multiple: '{0} adjuntos',
    },
    sending_error: 'No se ha podido enviar el mensaje.',
    send_again: 'Enviar de nuevo',
  },
};
