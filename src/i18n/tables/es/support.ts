/*
 * Spanish wording for the problem report form, the notification settings and the notices for new
 * messages, held as one constant object of nested strings. Its shape is borrowed from the German
 * table through a type-only import, so the compiler compares the two while nothing from the German
 * module is loaded at run time. Code that reads a text depends on the key path, which means the
 * Spanish words can change freely but the keys can't. The user is addressed formally throughout,
 * as in "su informe" and "Active".
 */
import type { supportTexts as german } from '../de/support';

/**
 * Because of the typeof annotation, a key that is missing, misspelt or added only here stops the
 * build, so keys have to change in the German table too. The minimum of 80 characters is written
 * out as plain text in both descriptionLength and errors.min_description_length; these strings
 * enforce nothing, and a new limit means editing both. In add_reaction, {0} marks where the
 * reaction goes and must survive any rewording. notificationsEnabledDescription ends by asking
 * whether to switch notifications off, so it belongs with a confirmation and not with a plain
 * status.
 */
export const supportTexts: typeof german = {
  bug_report: {
    success: '¡Gracias! Hemos recibido su informe.',
    placeholders: {
      title: 'P. ej.: no se pueden enviar mensajes',
      description: 'Describa el problema con el mayor detalle posible',
      category: 'Elegir',
      attachment: 'Subir fotos\no vídeos',
    },
    select_all: 'Seleccionar todo',
    title: 'Título',
    description: 'Descripción',
    descriptionLength: 'al menos 80 caracteres',
    category: 'Categoría',
    modal_category: 'Elegir una categoría',
    attachment: 'Subir',
    attachments: {
      title: 'Subir un archivo adjunto',
      helper: '(opcional)',
      description: 'Con una foto o un vídeo del problema podremos ayudarle antes.',
    },
    category_select: {
      title: 'Elegir una categoría',
    },
    errors: {
      empty: 'Rellene este campo',
      min_description_length: 'Escriba al menos 80 caracteres',
    },
    sending_messages: {
      title: 'Recibir y enviar mensajes',
      label: '¿Qué canales están afectados?',
      modal_title: 'Elegir un canal',
    },
    contacts_import: {
      title: 'Importación de contactos',
    },
    adding_channels: {
      title: 'Configuración de canales',
      label: '¿Qué canales están afectados?',
      modal_title: 'Elegir un canal',
    },
    reviews: {
      title: 'Reseñas',
    },
    other: {
      title: 'Otro',
    },
    notifications: {
      title: 'Notificaciones',
      user: '¿Qué usuarios están afectados?',
      modal_title: 'Elegir un usuario',
      platform: '¿Qué notificaciones están afectadas?',
    },
    send: 'Informar de un problema',
  },
  notifications: {
    do_not_disturb_mode: {
      title: 'No molestar',
      description: 'Active «No molestar» para silenciar todas las notificaciones.',
    },
    new: {
      disabled_title: 'Las notificaciones push están desactivadas',
      disabled_description:
        'Active las notificaciones push de Corvaline en los ajustes de su teléfono para no perderse ningún mensaje.',
      to_settings: 'Ir a Ajustes',
      help: 'Necesito ayuda',
    },
    subscription: {
      renew: 'Notificarme…',
    },
    disabledTitle: 'Notificaciones desactivadas',
    notificationsDisabledDescription:
      'Corvaline usa las notificaciones para avisarle de los mensajes nuevos. Actívelas en los ajustes del sistema.',
    goToSettings: 'Ir a Ajustes',
    enabledTitle: 'Notificaciones activadas',
    notificationsEnabledDescription:
      'Corvaline usa las notificaciones para avisarle de los mensajes nuevos. ¿Seguro que quiere desactivarlas?',
    local: {
      add_reaction: 'Añadir reacción: {0}',
    },
  },
  notificationsModal: {
    message: 'Nuevo mensaje',
    assignee: 'Se le ha asignado una conversación',
    mention: 'Nueva mención',
    teamchat: {
      message: 'Nuevo mensaje directo',
      group_message: 'Nuevo mensaje en un grupo',
    },
    review: 'Nueva reseña',
    title: 'Entrada',
    tcTitle: 'Chat de equipo',
    reviewTitle: 'Reseñas',
  },
};
