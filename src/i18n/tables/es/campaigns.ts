/*
 * Supplies the Spanish texts for scheduled campaigns, the picker for their sending time, message
 * templates, and the lists of drafts, scheduled and sent messages. Time labels are split by age
 * into today, yesterday, this week and before, so the code that shows an item first decides on the
 * age and then fills the slots of that variant. The table itself does no date formatting; days and
 * times arrive as finished text. Its keys follow the German type, and es.ts adds the four
 * top-level groups to the Spanish table.
 */
import type { campaignsTexts as german } from '../de/campaigns';

/**
 * The number of values depends on the age of the item. For a draft, today with "14:30" gives
 * "Editado a las 14:30", while in_this_week needs a day as well: "lunes" and "14:30" give "Editado
 * el lunes a las 14:30". Since "el" is already in the text, the day must come without an article.
 * For sent messages, today is just the bare value. confirm_send.description quotes the button
 * label «Enviar ahora», so it has to change together with confirm_send.send. "Creada" and
 * "Programada" are feminine to agree with "campaña".
 */
export const campaignsTexts: typeof german = {
  campaigns: {
    title: 'Campañas programadas',
    empty: {
      title: 'Ahora mismo no hay campañas programadas',
      description: 'Cuando programe una campaña en la aplicación de escritorio, la encontrará aquí.',
    },
    creator: 'Creada por {0}',
    receivers: 'Destinatarios: {0}',
    timestamp: 'Programada para el {0}',
    actions: {
      change_time: 'Cambiar la hora de envío',
      send: 'Enviar ahora',
      delete: 'Eliminar campaña',
    },
    confirm_send: {
      title: '¿Quiere enviar esta campaña ahora?',
      description:
        'Si toca «Enviar ahora», la campaña se enviará de inmediato a todos los destinatarios seleccionados.',
      send: 'Enviar ahora',
      cancel: 'Cancelar',
    },
  },
  campaigns_time_picker: {
    title: 'Cambiar la hora de envío',
    date: 'Fecha',
    time: 'Hora',
    save: 'Guardar',
  },
  templates: {
    title: 'Plantillas',
    allTemplates: 'Todas las plantillas',
    groups: 'Carpetas',
    whatsAppGroup: 'Plantillas de WhatsApp',
    search_placeholder: 'Buscar plantillas',
    empty: {
      title: 'Aún no hay plantillas',
      description: 'En nuestra aplicación web puede crear plantillas para los mensajes que escribe a menudo.',
    },
    search: {
      title: 'Sin resultados',
      description: 'No hemos encontrado esa plantilla.',
    },
  },
  drafts: {
    title: 'Borradores y programados',
    tabs: {
      drafts: 'Borradores',
      scheduled: 'Programados',
      sent: 'Enviados',
    },
    draft_list_item: {
      attachments: '{0} archivos',
      timestamps: {
        today: 'Editado a las {0}',
        yesterday: 'Editado ayer a las {0}',
        in_this_week: 'Editado el {0} a las {1}',
        before: 'Editado el {0} a las {1}',
      },
      quick_actions: {
        edit: 'Editar',
        delete: 'Eliminar',
      },
      confirm_delete_draft: {
        title: '¿Seguro que quiere eliminar este borrador?',
        description: 'Un borrador eliminado no se puede recuperar.',
        cta: 'Eliminar',
      },
    },
    sent_messages_list: {
      date_divider_older: 'Mensajes enviados anteriores',
    },
    sent_list_item: {
      unsupported: 'Mensaje no compatible',
      files: '{0} archivos',
      html: 'Correo HTML',
      timestamps: {
        today: '{0}',
        yesterday: 'Ayer, {0}',
        in_this_week: '{0}, {1}',
        before: '{0}, {1}',
      },
    },
    empty_states: {
      drafts: {
        title: 'Escriba un mensaje y envíelo cuando quiera',
        description: 'Aquí encontrará todos sus borradores. Revíselos y envíelos cuando le venga bien.',
        cta: 'Nuevo mensaje',
      },
      scheduled: {
        title: 'Muy pronto: programación de mensajes',
        description: 'Programe sus mensajes y envíelos en el mejor momento. Nuestra nueva función llega muy pronto.',
        cta: 'Nuevo mensaje',
      },
      sent: {
        title: 'Aún no ha enviado ningún mensaje',
        description: 'Cuando envíe mensajes, podrá volver a leerlos aquí.',
        cta: 'Nuevo mensaje',
      },
    },
  },
};
