/*
 * Holds the Portuguese texts of the team chat as one nested object without any logic; a text's key
 * is the path to it, such as `teamchat.threads.more`. The German table is imported only as a type,
 * so it determines the shape here without being loaded at runtime. The two top-level sections
 * `teamchat` and `teamChat` differ only in case and are separate: `teamchat.overview` and
 * `teamChat.overview` contain different texts, so a path needs the exact spelling. `{0}` and `{1}`
 * mark the places of values that are known only when a text is shown.
 */
import type { teamChatTexts as german } from '../de/teamChat';

/**
 * The type makes a missing or additional key an error, but it can't see the texts themselves;
 * tables.test.ts compares those with the German ones. Keys must keep the German order. A text
 * needs the same placeholders, each as often as there, though their order in the sentence is free:
 * `creationInfo` could name `{1}` before `{0}`. The line breaks that end `joined` and `left` must
 * stay, and the empty texts under `information` must remain empty. Where `texts` creates the
 * accessors, underscores disappear: `mark_all_as_read` becomes `markAllAsRead()`, so renaming a
 * key also renames its function.
 */
export const teamChatTexts: typeof german = {
  teamchat: {
    directs: {
      title: 'Mensagens diretas',
      empty: {
        title: 'Ainda não há mensagens diretas',
        description: 'Ainda não escreveu aos seus colegas.',
        action: 'Nova mensagem',
      },
      with_self: '(Eu)',
    },
    threads: {
      title: 'Todos os tópicos',
      empty: {
        title: 'Ainda não há tópicos',
        description: 'Quando alguém iniciar um tópico, vai encontrá-lo aqui.',
      },
      direct: 'Chat direto com {0}',
      group: '{0} • {1}',
      more: 'Ver mais respostas ({0})',
      mark_all_as_read: 'Marcar tudo como lido',
    },
    thread: {
      title: 'Tópico',
      description: '{0} • {1}',
      answers: 'respostas',
      answer: 'resposta',
      new: 'nova/novas',
    },
    chat: {
      controller: {
        placeholder: 'Mensagem para {0}',
        threadPlaceholder: 'Responder no tópico…',
      },
      direct: {
        placeholder: 'Envie uma mensagem a {0} para começar o chat.',
      },
      banners: {
        deletedMember: {
          title: 'Este utilizador já não faz parte do espaço de trabalho',
          description: 'Já não pode escrever-lhe, porque saiu do seu espaço de trabalho.',
        },
        unreadMessage: '1 mensagem não lida',
        unreadMessages: '{0} mensagens não lidas',
      },
      timeline: {
        logs: {
          joined: 'Entrada no grupo: {0}\n',
          left: 'Saída do grupo: {0}\n',
        },
        deletedThreadParent: 'Esta mensagem foi eliminada',
        edited: '(Editada)',
      },
    },
    overview: {
      title: 'Chat da equipa',
      categories: {
        directs: 'Mensagens diretas',
        groups: 'Grupos',
        threads: 'Tópicos',
        unread: 'Mensagens não lidas',
      },
    },
    about: {
      title: 'Acerca deste grupo',
      actions: {
        general: {
          title: 'Geral',
          name: 'Nome e descrição',
          members: 'Utilizadores',
          privacy: 'Privacidade',
        },
        info: {
          title: 'Conteúdo partilhado',
          attachments: 'Fotos, vídeos e ficheiros',
        },
        actions: {
          title: 'Ações',
          leave: 'Sair do grupo',
          delete: 'Eliminar grupo',
          mute: 'Silenciar notificações',
          unmute: 'Reativar notificações',
        },
      },
    },
    transferOwnership: {
      title: 'Escolher novo proprietário',
      info: 'Todos os grupos precisam de um proprietário. Antes de sair, escolha quem fica no seu lugar.',
    },
    media: {
      title: 'Fotos, vídeos e ficheiros',
      empty: {
        title: 'Ainda não há nada partilhado',
        description: 'Quando alguém partilhar aqui uma foto, um vídeo ou um ficheiro, vai encontrá-lo nesta lista.',
      },
    },
    privacy: {
      title: 'Privacidade',
      actions: {
        title: 'Grupo fechado',
        description: 'Só os utilizadores convidados podem aderir a este grupo.',
        alert: {
          title: 'Quer alterar quem pode aderir?',
          description: 'A alteração aplica-se de imediato a todos.',
          ok: 'Alterar',
          cancel: 'Cancelar',
        },
      },
    },
    delete: {
      alert: {
        title: 'Eliminar grupo',
        description: 'Quer mesmo eliminar o grupo “{0}”? Esta ação não pode ser anulada.',
        ok: 'Eliminar grupo',
        cancel: 'Cancelar',
      },
    },
    leave: {
      alert: {
        title: 'Sair do grupo',
        description:
          'Quer mesmo sair do grupo “{0}”? Se o grupo for fechado, vai precisar de um novo convite para voltar a entrar.',
        ok: 'Sair do grupo',
        cancel: 'Cancelar',
      },
    },
    information: {
      title: 'Nome e descrição',
      save: 'Guardar',
      actions: {
        name: {
          title: 'Nome',
          helper: '',
          placeholder: '',
          empty: 'Introduza um nome',
        },
        description: {
          title: 'Descrição',
          helper: '(opcional)',
          placeholder: 'De que trata este grupo?',
          empty: '',
        },
      },
    },
    members: {
      title: 'Utilizadores ({0})',
      actions: {
        add: {
          title: 'Adicionar',
        },
      },
    },
    invite_members: {
      title: 'Adicionar utilizadores',
      search: {
        placeholder: 'Pesquisar utilizadores',
      },
      empty: {
        title: 'Sem resultados',
        description: 'Não encontrámos esse utilizador.',
      },
      save: 'Guardar',
    },
    join_group: {
      title: 'Aderir ao grupo {0}',
      button: 'Aderir',
    },
    new_message: {
      placeholder: 'Pesquisar grupo ou utilizador',
    },
  },
  teamChat: {
    title: 'Chat da equipa',
    search: {
      image: 'Imagem',
      video: 'Vídeo',
      document: 'Ficheiro',
    },
    overview: {
      unread: 'Não lidas',
      unread_groups: 'Grupos não lidos',
      groups: 'Grupos',
      directs: 'Mensagens diretas',
      search: 'Pesquisar',
    },
    newChatModal: {
      title: 'Nova mensagem',
      users: 'Utilizadores',
      groups: 'Grupos',
      join: 'Aderir',
      empty: {
        category: 'Sem resultados',
        title: 'Sem resultados',
        description: 'Não encontrámos nada. Experimente outra pesquisa.',
      },
    },
    groupInfo: {
      save: 'Guardar',
      cancel: 'Cancelar',
      empty_group_name: 'Introduza um nome para o grupo',
      creationInfo: 'Criado por {0} em {1}',
    },
    messageActionsModal: {
      title: 'Mensagem',
      forward: 'Partilhar mensagem',
      back: 'Voltar',
      copy: 'Copiar',
      download: 'Descarregar',
      shareLink: 'Partilhar ligação',
      openLink: 'Abrir ligação',
      new: {
        edit: 'Editar mensagem',
        thread: 'Responder no tópico',
        copy: 'Copiar mensagem',
        delete: 'Eliminar mensagem',
      },
    },
    direct: {
      actionButton: 'Acerca deste chat',
    },
    deleteGroupModal: {
      title: 'Quer mesmo eliminar este grupo?',
    },
    leaveGroupModal: {
      title: 'Quer mesmo sair deste grupo?',
    },
    deleteMessage: 'Eliminar mensagem',
  },
};
