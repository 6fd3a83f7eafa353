/*
 * Provides the English texts of the team chat: direct messages, groups, threads, group settings,
 * membership and message actions. They sit under two top-level keys, teamchat and teamChat, which
 * differ only in the case of one letter and hold different entries. The German module contributes
 * just its type, which fixes the key structure that this table has to follow. Texts that depend on
 * a name, a count or a date contain numbered slots, so the table stays constant while the code
 * that displays a text supplies the values.
 */
import type { teamChatTexts as german } from '../de/teamChat';

/**
 * Property names are case-sensitive, so teamchat.overview and teamChat.overview are two objects;
 * merging them or correcting the case would break lookups. Slot numbers start again in each
 * string: creationInfo with "Mia" and "3 May" reads "Created by Mia on 3 May", and members.title
 * with 12 reads "User (12)". unreadMessage has its 1 written in, while unreadMessages needs a
 * count, so the choice between them is made before the lookup. The joined and left logs end in a
 * line break that belongs to the text. Both delete.alert and deleteGroupModal ask about deleting a
 * group, so reword them together.
 */
export const teamChatTexts: typeof german = {
  teamchat: {
    directs: {
      title: 'Direct messages',
      empty: {
        title: "There aren't any direct messages yet",
        description: "You didn't start any chats with your colleagues yet.",
        action: 'New message',
      },
      with_self: '(You)',
    },
    threads: {
      title: 'All threads',
      empty: {
        title: "You don't have any threads yet",
        description: 'As soon as a thread is opened, it will be displayed here.',
      },
      direct: 'Direct conversation with {0}',
      group: '{0} - {1}',
      more: 'Show {0} more answers',
      mark_all_as_read: 'Mark all as read',
    },
    thread: {
      title: 'Thread',
      description: '{0} - {1}',
      answers: 'Answers',
      answer: 'Answer',
      new: 'new',
    },
    chat: {
      controller: {
        placeholder: 'Message to {0}',
        threadPlaceholder: 'Answer in the thread ...',
      },
      direct: {
        placeholder: 'Start a conversation with {0} by writing a message.',
      },
      banners: {
        deletedMember: {
          title: 'The user is no longer part of this workspace',
          description: "You can't send messages to this user, because he is no longer part of your workspace.",
        },
        unreadMessage: '1 unread message',
        unreadMessages: '{0} unread messages',
      },
      timeline: {
        logs: {
          joined: '{0} has joined the group\n',
          left: '{0} has left the group\n',
        },
        deletedThreadParent: 'This message was deleted',
        edited: '(Edited)',
      },
    },
    overview: {
      title: 'Team Chat',
      categories: {
        directs: 'Direct messages',
        groups: 'Groups',
        threads: 'Threads',
        unread: 'Unread messages',
      },
    },
    about: {
      title: 'About this group',
      actions: {
        general: {
          title: 'General',
          name: 'Name & description',
          members: 'Users',
          privacy: 'Privacy',
        },
        info: {
          title: 'Shared',
          attachments: 'Photos, videos & files',
        },
        actions: {
          title: 'Actions',
          leave: 'Leave group',
          delete: 'Delete group',
          mute: 'Mute notifications',
          unmute: 'Turn on notifications',
        },
      },
    },
    transferOwnership: {
      title: 'Choose a new owner',
      info: 'Every group needs an owner. Choose who should take over from you before you leave.',
    },
    media: {
      title: 'Photos, videos & files',
      empty: {
        title: 'Nothing shared yet',
        description: 'As soon as someone shares a photo, video or file here, you will find it in this list.',
      },
    },
    privacy: {
      title: 'Privacy',
      actions: {
        title: 'Closed group',
        description: 'Only users who have been invited can join this group.',
        alert: {
          title: 'Do you want to change who can join?',
          description: 'The change applies to everyone right away.',
          ok: 'Change',
          cancel: 'Cancel',
        },
      },
    },
    delete: {
      alert: {
        title: 'Delete group',
        description: 'Are you sure you want to delete the group "{0}"? This step cannot be undone.',
        ok: 'Delete group',
        cancel: 'Cancel',
      },
    },
    leave: {
      alert: {
        title: 'Leave group',
        description:
          'Are you sure you want to leave the group "{0}"? For closed groups, a new invitation is required to regain access.',
        ok: 'Leave group',
        cancel: 'Cancel',
      },
    },
    information: {
      title: 'Name & description',
      save: 'Save',
      actions: {
        name: {
          title: 'Name',
          helper: '',
          placeholder: '',
          empty: 'Please enter a name',
        },
        description: {
          title: 'Description',
          helper: '(optional)',
          placeholder: 'What is this group about?',
          empty: '',
        },
      },
    },
    members: {
      title: 'User ({0})',
      actions: {
        add: {
          title: 'Add',
        },
      },
    },
    invite_members: {
      title: 'Add users',
      search: {
        placeholder: 'Search for users',
      },
      empty: {
        title: 'No search result',
        description: "Sorry, we can't find the user you are looking for.",
      },
      save: 'Save',
    },
    join_group: {
      title: 'Join now: {0}',
      button: 'Join',
    },
    new_message: {
      placeholder: 'Search group or user',
    },
  },
  teamChat: {
    title: 'Team Chat',
    search: {
      image: 'Image',
      video: 'Video',
      document: 'File',
    },
    overview: {
      unread: 'Unread',
      unread_groups: 'Unread groups',
      groups: 'Groups',
      directs: 'Direct messages',
      search: 'Search',
    },
    newChatModal: {
      title: 'New message',
      users: 'Users',
      groups: 'Groups',
      join: 'Join',
      empty: {
        category: 'Nothing found',
        title: 'No search result',
        description: "Sorry, we can't find what you're looking for. Try again!",
      },
    },
    groupInfo: {
      save: 'Save',
      cancel: 'Cancel',
      empty_group_name: 'Please enter a group name',
      creationInfo: 'Created by {0} on {1}',
    },
    messageActionsModal: {
      title: 'Message',
      forward: 'Share message',
      back: 'Back',
      copy: 'Copy',
      download: 'Download',
      shareLink: 'Share link',
      openLink: 'Open link',
      new: {
        edit: 'Edit message',
        thread: 'Reply in the thread',
        copy: 'Copy message',
        delete: 'Delete message',
      },
    },
    direct: {
      actionButton: 'About this chat',
    },
    deleteGroupModal: {
      title: 'Do you really want to delete this group?',
    },
    leaveGroupModal: {
      title: 'Do you really want to leave this group?',
    },
    deleteMessage: 'Delete message',
  },
};
