/*
 * Provides the texts of the team chat in two sections whose names differ only in one capital, as
 * do their key prefixes `teamchat` and `teamChat`. Small helpers settle the singular and the
 * plural for thread replies, and the sections call them with the lookup `t` and a count. Counts
 * may be strings, so they are shown as given and turned into numbers only for the comparison.
 * Other values go to `format` in a fixed order that the texts rely on.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Count, Lookup } from '../types';

/** Whether the text is singular. A count that is not a number, such as "99+", is plural. */
const isOne = (count: Count) => Number(count) <= 1;

/** The word begins with a capital, which some of the tables lack. */
const answers = (t: Lookup, count: Count) => {
  // 0 counts as singular as well, because `isOne` tests for at most 1.
  const word = t(isOne(count) ? 'teamchat.thread.answer' : 'teamchat.thread.answers');
  // The rest is put in small letters too, so "ANSWERS" and "answers" both become "Answers".
  // `charAt` gives an empty string for an empty word, where an index would give undefined.
  return word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
};

/** In some languages the adjective depends on the number. Their text has both forms, such as "nueva/nuevas". */
const newAnswers = (t: Lookup, count: Count) => {
  // The default for `more` covers tables with a single form: "new" yields "new" for both, while
  // "nueva/nuevas" yields one form each. A slash in the text is therefore reserved for separating
  // the two.
  const [one = '', more = one] = t('teamchat.thread.new').split('/');
  return `${isOne(count) ? one : more} ${answers(t, count)}`;
};

/** The texts of the screens about chats, groups and threads. `teamChat` below is another part of the tables. */
export const teamchat = (t: Lookup) => ({
  directs: {
    ...texts(t, 'teamchat.directs', ['title', 'with_self']),
    empty: texts(t, 'teamchat.directs.empty', ['title', 'description', 'action']),
  },
  threads: {
    ...texts(t, 'teamchat.threads', ['title', 'mark_all_as_read']),
    empty: texts(t, 'teamchat.threads.empty', ['title', 'description']),
    direct: (sender = '') => format(t('teamchat.threads.direct'), [sender]),
    // The chat comes first and the sender second. The texts refer to values by position, so
    // swapping them here would swap them on screen in all languages.
    group: (chat = '', sender = '') => format(t('teamchat.threads.group'), [chat, sender]),
    more: (count: Count) => format(t('teamchat.threads.more'), [count]),
  },
  thread: {
    ...texts(t, 'teamchat.thread', ['title', 'answers', 'answer']),
    // Again the chat leads, followed by the author.
    description: (chat = '', author = '') => format(t('teamchat.thread.description'), [chat, author]),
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
      deletedMember: texts(t, 'teamchat.chat.banners.deletedMember', ['title', 'description']),
      // The singular is a separate key and is returned without a number. 0 and 1 take it, 5 and
      // "99+" take the plural with the count filled in.
      unreadMessages: (count: Count = 1) =>
        isOne(count)
          ? t('teamchat.chat.banners.unreadMessage')
          : format(t('teamchat.chat.banners.unreadMessages'), [count]),
    },
    timeline: {
      logs: {
        // Several people arrive as one string, already joined by the caller; the text has no
        // plural of its own.
        joined: (names: string) => format(t('teamchat.chat.timeline.logs.joined'), [names]),
        left: (names: string) => format(t('teamchat.chat.timeline.logs.left'), [names]),
      },
      ...texts(t, 'teamchat.chat.timeline', ['deletedThreadParent', 'edited']),
      replies: {
        // The count is put in front in code, not by the text. 1 gives "1 Answer", "99+" gives "99+
        // Answers", if the table has those words.
        count: (count: Count = 1) => `${count} ${answers(t, count)}`,
        // The adjective and the noun are chosen by the same test, so they agree in number: with
        // "nueva/nuevas" and "respuestas", 3 becomes "3 nuevas Respuestas".
        new: (count: Count = 1) => `${count} ${newAnswers(t, count)}`,
      },
    },
  },
  overview: {
    title: () => t('teamchat.overview.title'),
    categories: texts(t, 'teamchat.overview.categories', ['directs', 'groups', 'threads', 'unread']),
  },
  about: {
    title: () => t('teamchat.about.title'),
    actions: {
      general: texts(t, 'teamchat.about.actions.general', ['title', 'name', 'members', 'privacy']),
      info: texts(t, 'teamchat.about.actions.info', ['title', 'attachments']),
      actions: texts(t, 'teamchat.about.actions.actions', ['title', 'leave', 'delete', 'mute', 'unmute']),
    },
  },
  transferOwnership: texts(t, 'teamchat.transferOwnership', ['title', 'info']),
  media: {
    title: () => t('teamchat.media.title'),
    empty: texts(t, 'teamchat.media.empty', ['title', 'description']),
  },
  privacy: {
    title: () => t('teamchat.privacy.title'),
    actions: {
      ...texts(t, 'teamchat.privacy.actions', ['title', 'description']),
      alert: texts(t, 'teamchat.privacy.actions.alert', ['title', 'description', 'ok', 'cancel']),
    },
  },
  delete: {
    alert: {
      ...texts(t, 'teamchat.delete.alert', ['title', 'ok', 'cancel']),
      description: (group = '') => format(t('teamchat.delete.alert.description'), [group]),
    },
  },
  leave: {
    alert: {
      ...texts(t, 'teamchat.leave.alert', ['title', 'ok', 'cancel']),
      description: (group = '') => format(t('teamchat.leave.alert.description'), [group]),
    },
  },
  information: {
    ...texts(t, 'teamchat.information', ['title', 'save']),
    actions: {
      name: texts(t, 'teamchat.information.actions.name', ['title', 'helper', 'placeholder', 'empty']),
      description: texts(t, 'teamchat.information.actions.description', ['title', 'helper', 'placeholder', 'empty']),
    },
  },
  members: {
    // Without an argument the title is formatted for one member. The same key is used for larger
    // groups.
    title: (count = 1) => format(t('teamchat.members.title'), [count]),
    actions: {
      add: {
        title: () => t('teamchat.members.actions.add.title'),
      },
    },
  },
  inviteMembers: {
    ...texts(t, 'teamchat.invite_members', ['title', 'save']),
    search: {
      placeholder: () => t('teamchat.invite_members.search.placeholder'),
    },
    empty: texts(t, 'teamchat.invite_members.empty', ['title', 'description']),
  },
  joinGroup: {
    title: (group = '') => format(t('teamchat.join_group.title'), [group]),
    button: () => t('teamchat.join_group.button'),
  },
  newMessage: {
    placeholder: () => t('teamchat.new_message.placeholder'),
  },
});

/** The texts around those screens: the tab, the menu of a message, new chats, sharing and search results. */
export const teamChat = (t: Lookup) => ({
  ...texts(t, 'teamChat', ['title', 'deleteMessage']),
  overview: texts(t, 'teamChat.overview', ['unread', 'groups', 'directs', 'search']),
  newChatModal: {
    ...texts(t, 'teamChat.newChatModal', ['title', 'users', 'groups', 'join']),
    empty: texts(t, 'teamChat.newChatModal.empty', ['category', 'title', 'description']),
  },
  groupInfo: {
    ...texts(t, 'teamChat.groupInfo', ['save', 'cancel']),
    // The name fills the first position and the date the second; the date must already be readable
    // text.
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
  search: {
    // Chooses a word for an attachment by searching its media type, so `image/png` and a bare
    // `image` both match. The comparison respects capitals.
    getAttachmentType: (mediaType?: string | null) => {
      if (mediaType?.includes('image')) return t('teamChat.search.image');
      // Whatever is neither image nor video counts as a document. That includes `application/pdf`
      // and also null or undefined, for which the optional call yields undefined and the test
      // fails.
      return t(mediaType?.includes('video') ? 'teamChat.search.video' : 'teamChat.search.document');
    },
  },
  messageActions: {
    ...texts(t, 'teamChat.messageActionsModal', [
      'title',
      'forward',
      'back',
      'copy',
      'download',
      'shareLink',
      'openLink',
    ]),
    new: texts(t, 'teamChat.messageActionsModal.new', ['edit', 'thread', 'copy', 'delete']),
  },
  shareMessageModal: {
    // The title is made of two texts: the inner lookup gives the word for the conversation or the
    // message, and `format` inserts it into the outer one. Both texts have to fit together in each
    // language.
    initialTitle: (wholeConversation = false) =>
      format(t('teamChat.shareMessageModal.initialTitle'), [
        t(wholeConversation ? 'teamChat.shareMessageModal.conversation' : 'teamChat.shareMessageModal.message'),
      ]),
    // Nothing here decides between this title and the next. The caller picks `titleSingle` or
    // `title`, and `value` is inserted unchanged in either case.
    titleSingle: (value: Count) => format(t('teamChat.shareMessageModal.titleSingle'), [value]),
    title: (value: Count) => format(t('teamChat.shareMessageModal.title'), [value]),
    ...texts(t, 'teamChat.shareMessageModal', [
      'search',
      'next',
      'self',
      'shareWith',
      'share',
      'shareChat',
      'addMessage',
    ]),
    empty: {
      category: () => t('teamChat.shareMessageModal.empty.category'),
      title: () => t('teamChat.shareMessageModal.empty.title'),
      description: () => t('teamChat.shareMessageModal.empty.description'),
    },
  },
});
