/*
 * Spanish wording for the team chat: direct messages, groups, threads, shared media, and the
 * dialogs for leaving or deleting a group. The texts sit under two roots, teamchat and teamChat,
 * which differ only in the case of one letter and are separate objects with different contents. A
 * lookup therefore has to use the exact spelling, and a text found under one root can't be assumed
 * to exist under the other. The type comes from the German table by a type-only import, which
 * checks the keys at build time and adds no run-time dependency.
 */
import type { teamChatTexts as german } from '../de/teamChat';

/**
 * Numbered markers stand for values and may move within a sentence but not change number:
 * creationInfo takes the creator as {0} and the date as {1}. Counts come in pairs where grammar
 * needs it: unreadMessage has a fixed 1, while unreadMessages takes the number, so 5 gives "5
 * mensajes no leídos". The joined and left logs use a noun before the name, so the wording fits
 * one name or several, and each ends in a line break that keeps successive entries apart.
 * thread.new gives both "nueva" and "nuevas" because it has to agree with "respuesta" or
 * "respuestas".
 */
export const teamChatTexts: typeof german = {
  teamchat: {
    directs: {
      title: 'Mensajes directos',
      empty: {
        title: 'Aún no hay mensajes directos',
        description: 'Todavía no ha escrito a sus compañeros.',
        action: 'Nuevo mensaje',
      },
      with_self: '(Usted)',
    },
    threads: {
      title: 'Todos los hilos',
      empty: {
        title: 'Aún no hay hilos',
        description: 'Cuando alguien empiece un hilo, lo encontrará aquí.',
      },
      direct: 'Chat directo con {0}',
      group: '{0} • {1}',
      more: 'Ver más respuestas ({0})',
      mark_all_as_read: 'Marcar todo como leído',
    },
    thread: {
      title: 'Hilo',
      description: '{0} • {1}',
      answers: 'respuestas',
      answer: 'respuesta',
      new: 'nueva/nuevas',
    },
    chat: {
      controller: {
        placeholder: 'Mensaje para {0}',
        threadPlaceholder: 'Responder en el hilo…',
      },
      direct: {
        placeholder: 'Envíe un primer mensaje a {0} para empezar el chat.',
      },
      banners: {
        deletedMember: {
          title: 'Este usuario ya no forma parte del espacio de trabajo',
          description: 'Ya no puede escribirle porque ha dejado su espacio de trabajo.',
        },
        unreadMessage: '1 mensaje no leído',
        unreadMessages: '{0} mensajes no leídos',
      },
      timeline: {
        logs: {
          joined: 'Incorporación al grupo: {0}\n',
          left: 'Salida del grupo: {0}\n',
        },
        deletedThreadParent: 'Este mensaje se ha eliminado',
        edited: '(Editado)',
      },
    },
    overview: {
      title: 'Chat de equipo',
      categories: {
        directs: 'Mensajes directos',
        groups: 'Grupos',
        threads: 'Hilos',
        unread: 'Mensajes no leídos',
      },
    },
    about: {
      title: 'Acerca de este grupo',
      actions: {
        general: {
          title: 'General',
          name: 'Nombre y descripción',
          members: 'Usuarios',
          privacy: 'Privacidad',
        },
        info: {
          title: 'Compartido',
          attachments: 'Fotos, vídeos y archivos',
        },
        actions: {
          title: 'Acciones',
          leave: 'Salir del grupo',
          delete: 'Eliminar el grupo',
          mute: 'Silenciar notificaciones',
          unmute: 'Activar notificaciones',
        },
      },
    },
    transferOwnership: {
      title: 'Elegir nuevo propietario',
      info: 'Todo grupo necesita un propietario. Elija quién tomará el relevo antes de salir.',
    },
    media: {
      title: 'Fotos, vídeos y archivos',
      empty: {
        title: 'Aún no se ha compartido nada',
        description: 'Cuando alguien comparta aquí una foto, un vídeo o un archivo, lo encontrará en esta lista.',
      },
    },
    privacy: {
      title: 'Privacidad',
      actions: {
        title: 'Grupo cerrado',
        description: 'Solo los usuarios invitados pueden unirse a este grupo.',
        alert: {
          title: '¿Quiere cambiar quién puede unirse?',
          description: 'El cambio se aplica de inmediato para todos.',
          ok: 'Cambiar',
          cancel: 'Cancelar',
        },
      },
    },
    delete: {
      alert: {
        title: 'Eliminar el grupo',
        description: '¿Seguro que quiere eliminar el grupo «{0}»? Esta acción no se puede deshacer.',
        ok: 'Eliminar el grupo',
        cancel: 'Cancelar',
      },
    },
    leave: {
      alert: {
        title: 'Salir del grupo',
        description:
          '¿Seguro que quiere salir del grupo «{0}»? Si el grupo es cerrado, necesitará una nueva invitación para volver a entrar.',
        ok: 'Salir del grupo',
        cancel: 'Cancelar',
      },
    },
    information: {
      title: 'Nombre y descripción',
      save: 'Guardar',
      actions: {
        name: {
          title: 'Nombre',
          helper: '',
          placeholder: '',
          empty: 'Escriba un nombre',
        },
        description: {
          title: 'Descripción',
          helper: '(opcional)',
          placeholder: '¿De qué trata este grupo?',
          empty: '',
        },
      },
    },
    members: {
      title: 'Usuarios ({0})',
      actions: {
        add: {
          title: 'Añadir',
        },
      },
    },
    invite_members: {
      title: 'Añadir usuarios',
      search: {
        placeholder: 'Buscar usuarios',
      },
      empty: {
        title: 'Sin resultados',
        description: 'No hemos encontrado a ese usuario.',
      },
      save: 'Guardar',
    },
    join_group: {
      title: 'Unirse al grupo {0}',
      button: 'Unirse',
    },
    new_message: {
      placeholder: 'Buscar un grupo o usuario',
    },
  },
  teamChat: {
    title: 'Chat de equipo',
    search: {
      image: 'Imagen',
      video: 'Vídeo',
      document: 'Archivo',
    },
    overview: {
      unread: 'No leídos',
      unread_groups: 'Grupos no leídos',
      groups: 'Grupos',
      directs: 'Mensajes directos',
      search: 'Buscar',
    },
    newChatModal: {
      title: 'Nuevo mensaje',
      users: 'Usuarios',
      groups: 'Grupos',
      join: 'Unirse',
      empty: {
        category: 'Sin resultados',
        title: 'Sin resultados',
        description: 'No hemos encontrado nada. Pruebe con otra búsqueda.',
      },
    },
    groupInfo: {
      save: 'Guardar',
      cancel: 'Cancelar',
      empty_group_name: 'Escriba un nombre para el grupo',
      creationInfo: 'Creado por {0} el {1}',
    },
    messageActionsModal: {
      title: 'Mensaje',
      forward: 'Compartir mensaje',
      back: 'Atrás',
      copy: 'Copiar',
      download: 'Descargar',
      shareLink: 'Compartir enlace',
      openLink: 'Abrir enlace',
      new: {
        edit: 'Editar mensaje',
        thread: 'Responder en el hilo',
        copy: 'Copiar mensaje',
        delete: 'Eliminar mensaje',
      },
    },
    direct: {
      actionButton: 'Acerca de este chat',
    },
    deleteGroupModal: {
      title: '¿Seguro que quiere eliminar este grupo?',
    },
    leaveGroupModal: {
      title: '¿Seguro que quiere salir de este grupo?',
    },
    deleteMessage: 'Eliminar mensaje',
  },
};
