import { format } from '../format';
import type { Count, Lookup } from '../types';

/** A count that is no number, as "99+", is several. */
const isSeveral = (count?: Count): count is Count => Boolean(count) && !(Number(count) <= 1);

const isOne = (count: Count) => Number(count) <= 1;

const answers = (t: Lookup, count: Count) => {
  const word = t(isOne(count) ? 'teamchat.thread.answer' : 'teamchat.thread.answers');
  return word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
};

/** Where the adjective follows the number, its text holds both forms, as "nueva/nuevas". */
const newAnswers = (t: Lookup, count: Count) => {
  const [one = '', more = one] = t('teamchat.thread.new').split('/');
  return `${isOne(count) ? one : more} ${answers(t, count)}`;
};

export const teamchat = (t: Lookup) => ({
  directs: {
    title: () => t('teamchat.directs.title'),
    empty: {
      title: () => t('teamchat.directs.empty.title'),
      description: () => t('teamchat.directs.empty.description'),
      action: () => t('teamchat.directs.empty.action'),
    },
    withSelf: () => t('teamchat.directs.with_self'),
  },
  threads: {
    title: () => t('teamchat.threads.title'),
    empty: {
      title: () => t('teamchat.threads.empty.title'),
      description: () => t('teamchat.threads.empty.description'),
    },
    direct: (sender = '') => format(t('teamchat.threads.direct'), [sender]),
    group: (chat = '', sender = '') => format(t('teamchat.threads.group'), [chat, sender]),
    more: (count: Count) => format(t('teamchat.threads.more'), [count]),
    markAllAsRead: () => t('teamchat.threads.mark_all_as_read'),
  },
  thread: {
    title: () => t('teamchat.thread.title'),
    description: (chat = '', author = '') => format(t('teamchat.thread.description'), [chat, author]),
    answers: () => t('teamchat.thread.answers'),
    answer: () => t('teamchat.thread.answer'),
  },
  chat: {
    controller: {
      placeholder: (chat = '') => format(t('teamchat.chat.controller.placeholder'), [chat]),
      threadPlaceholder: () => t('teamchat.chat.controller.threadPlaceholder'),
    },
    direct: {
      placeholder: (name = '') => format(t('teamchat.chat.direct.placeholder'), [name]),
    },
    banners: {
      deletedMember: {
        title: () => t('teamchat.chat.banners.deletedMember.title'),
        description: () => t('teamchat.chat.banners.deletedMember.description'),
      },
      unreadMessages: (count?: Count) =>
        isSeveral(count)
          ? format(t('teamchat.chat.banners.unreadMessages'), [count])
          : t('teamchat.chat.banners.unreadMessage'),
    },
    timeline: {
      logs: {
        joined: (names: string) => format(t('teamchat.chat.timeline.logs.joined'), [names]),
        left: (names: string) => format(t('teamchat.chat.timeline.logs.left'), [names]),
      },
      deletedThreadParent: () => t('teamchat.chat.timeline.deletedThreadParent'),
      edited: () => t('teamchat.chat.timeline.edited'),
      replies: {
        count: (count: Count = 1) => `${count} ${answers(t, count)}`,
        new: (count: Count = 1) => `${count} ${newAnswers(t, count)}`,
      },
    },
  },
  overview: {
    title: () => t('teamchat.overview.title'),
    categories: {
      directs: () => t('teamchat.overview.categories.directs'),
      groups: () => t('teamchat.overview.categories.groups'),
      threads: () => t('teamchat.overview.categories.threads'),
      unread: () => t('teamchat.overview.categories.unread'),
    },
  },
  about: {
    title: () => t('teamchat.about.title'),
    actions: {
      general: {
        title: () => t('teamchat.about.actions.general.title'),
        name: () => t('teamchat.about.actions.general.name'),
        members: () => t('teamchat.about.actions.general.members'),
        privacy: () => t('teamchat.about.actions.general.privacy'),
      },
      info: {
        title: () => t('teamchat.about.actions.info.title'),
        attachments: () => t('teamchat.about.actions.info.attachments'),
      },
      actions: {
        title: () => t('teamchat.about.actions.actions.title'),
        leave: () => t('teamchat.about.actions.actions.leave'),
        delete: () => t('teamchat.about.actions.actions.delete'),
        mute: () => t('teamchat.about.actions.actions.mute'),
        unmute: () => t('teamchat.about.actions.actions.unmute'),
      },
    },
  },
  transferOwnership: {
    title: () => t('teamchat.transferOwnership.title'),
    info: () => t('teamchat.transferOwnership.info'),
  },
  media: {
    title: () => t('teamchat.media.title'),
    empty: {
      title: () => t('teamchat.media.empty.title'),
      description: () => t('teamchat.media.empty.description'),
    },
  },
  privacy: {
    title: () => t('teamchat.privacy.title'),
    actions: {
      title: () => t('teamchat.privacy.actions.title'),
      description: () => t('teamchat.privacy.actions.description'),
      alert: {
        title: () => t('teamchat.privacy.actions.alert.title'),
        description: () => t('teamchat.privacy.actions.alert.description'),
        ok: () => t('teamchat.privacy.actions.alert.ok'),
        cancel: () => t('teamchat.privacy.actions.alert.cancel'),
      },
    },
  },
  delete: {
    alert: {
      title: () => t('teamchat.delete.alert.title'),
      description: (group = '') => format(t('teamchat.delete.alert.description'), [group]),
      ok: () => t('teamchat.delete.alert.ok'),
      cancel: () => t('teamchat.delete.alert.cancel'),
    },
  },
  leave: {
    alert: {
      title: () => t('teamchat.leave.alert.title'),
      description: (group = '') => format(t('teamchat.leave.alert.description'), [group]),
      ok: () => t('teamchat.leave.alert.ok'),
      cancel: () => t('teamchat.leave.alert.cancel'),
    },
  },
  information: {
    title: () => t('teamchat.information.title'),
    save: () => t('teamchat.information.save'),
    actions: {
      name: {
        title: () => t('teamchat.information.actions.name.title'),
        helper: () => t('teamchat.information.actions.name.helper'),
        placeholder: () => t('teamchat.information.actions.name.placeholder'),
        empty: () => t('teamchat.information.actions.name.empty'),
      },
      description: {
        title: () => t('teamchat.information.actions.description.title'),
        helper: () => t('teamchat.information.actions.description.helper'),
        placeholder: () => t('teamchat.information.actions.description.placeholder'),
        empty: () => t('teamchat.information.actions.description.empty'),
      },
    },
  },
  members: {
    title: (count = 1) => format(t('teamchat.members.title'), [count]),
    actions: {
      add: {
        title: () => t('teamchat.members.actions.add.title'),
      },
    },
  },
  inviteMembers: {
    title: () => t('teamchat.invite_members.title'),
    search: {
      placeholder: () => t('teamchat.invite_members.search.placeholder'),
    },
    empty: {
      title: () => t('teamchat.invite_members.empty.title'),
      description: () => t('teamchat.invite_members.empty.description'),
    },
    save: () => t('teamchat.invite_members.save'),
  },
  joinGroup: {
    title: (group = '') => format(t('teamchat.join_group.title'), [group]),
    button: () => t('teamchat.join_group.button'),
  },
  newMessage: {
    placeholder: () => t('teamchat.new_message.placeholder'),
  },
});

export const teamChat = (t: Lookup) => ({
  title: () => t('teamChat.title'),
  overview: {
    unread: () => t('teamChat.overview.unread'),
    groups: () => t('teamChat.overview.groups'),
    directs: () => t('teamChat.overview.directs'),
    search: () => t('teamChat.overview.search'),
  },
  newChatModal: {
    title: () => t('teamChat.newChatModal.title'),
    users: () => t('teamChat.newChatModal.users'),
    groups: () => t('teamChat.newChatModal.groups'),
    join: () => t('teamChat.newChatModal.join'),
    empty: {
      category: () => t('teamChat.newChatModal.empty.category'),
      title: () => t('teamChat.newChatModal.empty.title'),
      description: () => t('teamChat.newChatModal.empty.description'),
    },
  },
  groupInfo: {
    save: () => t('teamChat.groupInfo.save'),
    cancel: () => t('teamChat.groupInfo.cancel'),
    creationInfo: (name: string, date: string) => format(t('teamChat.groupInfo.creationInfo'), [name, date]),
  },
  direct: {
    actionButton: () => t('teamChat.direct.actionButton'),
  },
  deleteGroupModal: {
    title: () => t('teamChat.deleteGroupModal.title'),
  },
  leaveGroupModal: {
    title: () => t('teamChat.leaveGroupModal.title'),
  },
  deleteMessage: () => t('teamChat.deleteMessage'),
  search: {
    getAttachmentType: (mediaType?: string | null) => {
      if (mediaType?.includes('image')) return t('teamChat.search.image');
      return t(mediaType?.includes('video') ? 'teamChat.search.video' : 'teamChat.search.document');
    },
  },
  messageActions: {
    title: () => t('teamChat.messageActionsModal.title'),
    forward: () => t('teamChat.messageActionsModal.forward'),
    back: () => t('teamChat.messageActionsModal.back'),
    copy: () => t('teamChat.messageActionsModal.copy'),
    download: () => t('teamChat.messageActionsModal.download'),
    shareLink: () => t('teamChat.messageActionsModal.shareLink'),
    openLink: () => t('teamChat.messageActionsModal.openLink'),
    new: {
      edit: () => t('teamChat.messageActionsModal.new.edit'),
      thread: () => t('teamChat.messageActionsModal.new.thread'),
      copy: () => t('teamChat.messageActionsModal.new.copy'),
      delete: () => t('teamChat.messageActionsModal.new.delete'),
    },
  },
  shareMessageModal: {
    initialTitle: (wholeConversation = false) =>
      format(t('teamChat.shareMessageModal.initialTitle'), [
        t(wholeConversation ? 'teamChat.shareMessageModal.conversation' : 'teamChat.shareMessageModal.message'),
      ]),
    titleSingle: (value: Count) => format(t('teamChat.shareMessageModal.titleSingle'), [value]),
    title: (value: Count) => format(t('teamChat.shareMessageModal.title'), [value]),
    search: () => t('teamChat.shareMessageModal.search'),
    next: () => t('teamChat.shareMessageModal.next'),
    self: () => t('teamChat.shareMessageModal.self'),
    shareWith: () => t('teamChat.shareMessageModal.shareWith'),
    share: () => t('teamChat.shareMessageModal.share'),
    shareChat: () => t('teamChat.shareMessageModal.shareChat'),
    addMessage: () => t('teamChat.shareMessageModal.addMessage'),
    empty: {
      category: () => t('teamChat.shareMessageModal.empty.category'),
      title: () => t('teamChat.shareMessageModal.empty.title'),
      description: () => t('teamChat.shareMessageModal.empty.description'),
    },
  },
});
