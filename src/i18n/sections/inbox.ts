import { format } from '../format';
import type { Lookup } from '../types';

export const inbox = (t: Lookup) => ({
  scrollToTop: {
    title: () => t('inbox.scroll_to_top.title'),
  },
  composeNote: {
    title: () => t('inbox.compose_note.title'),
    placeholder: () => t('inbox.compose_note.placeholder'),
  },
  snooze: {
    title: () => t('inbox.snooze.title'),
    minutes: () => t('inbox.snooze.minutes'),
    hour: () => t('inbox.snooze.hour'),
    day: () => t('inbox.snooze.day'),
    week: () => t('inbox.snooze.week'),
    month: () => t('inbox.snooze.month'),
    year: () => t('inbox.snooze.year'),
    custom: () => t('inbox.snooze.custom'),
    details: {
      title: () => t('inbox.snooze.details.title'),
      hours: (count: number) => format(t('inbox.snooze.details.hours'), [count]),
      minutes: (count: number) => format(t('inbox.snooze.details.minutes'), [count]),
      days: (count: number) => format(t('inbox.snooze.details.days'), [count]),
      edit: () => t('inbox.snooze.details.edit'),
      delete: () => t('inbox.snooze.details.delete'),
      date: (date: string) => format(t('inbox.snooze.details.date'), [date]),
    },
  },
  quickActions: {
    multiselect: {
      title: (count = 1) =>
        format(
          t(count <= 1 ? 'inbox.quick_actions.multiselect.title_single' : 'inbox.quick_actions.multiselect.title'),
          [count],
        ),
      done: () => t('inbox.quick_actions.multiselect.done'),
      open: () => t('inbox.quick_actions.multiselect.open'),
      assign: () => t('inbox.quick_actions.multiselect.assign'),
      labels: () => t('inbox.quick_actions.multiselect.labels'),
      more: () => t('inbox.quick_actions.multiselect.more'),
    },
    horizontal: {
      notes: () => t('inbox.quick_actions.horizontal.notes'),
      assign: () => t('inbox.quick_actions.horizontal.assign'),
      labels: () => t('inbox.quick_actions.horizontal.labels'),
      done: () => t('inbox.quick_actions.horizontal.done'),
      open: () => t('inbox.quick_actions.horizontal.open'),
      move: () => t('inbox.quick_actions.horizontal.move'),
    },
    vertical: {
      exportChat: () => t('inbox.quick_actions.vertical.export_chat'),
      snooze: () => t('inbox.quick_actions.vertical.snooze'),
      snoozed: {
        hours: (count: number) => format(t('inbox.quick_actions.vertical.snoozed.hours'), [count]),
        minutes: (count: number) => format(t('inbox.quick_actions.vertical.snoozed.minutes'), [count]),
        days: (count: number) => format(t('inbox.quick_actions.vertical.snoozed.days'), [count]),
      },
      search: () => t('inbox.quick_actions.vertical.search'),
      highlight: () => t('inbox.quick_actions.vertical.highlight'),
      unhighlight: () => t('inbox.quick_actions.vertical.unhighlight'),
      call: () => t('inbox.quick_actions.vertical.call'),
      move: () => t('inbox.quick_actions.vertical.move'),
      share: () => t('inbox.quick_actions.vertical.share'),
      unread: () => t('inbox.quick_actions.vertical.unread'),
      read: () => t('inbox.quick_actions.vertical.read'),
      restoreFromSpam: () => t('inbox.quick_actions.vertical.restore_from_spam'),
      restore: () => t('inbox.quick_actions.vertical.restore'),
      spam: () => t('inbox.quick_actions.vertical.spam'),
      delete: () => t('inbox.quick_actions.vertical.delete'),
      hardDelete: () => t('inbox.quick_actions.vertical.hard_delete'),
      about: () => t('inbox.quick_actions.vertical.about'),
    },
  },
  assignLabels: {
    title: () => t('inbox.assign_labels.title'),
    clear: () => t('inbox.assign_labels.clear'),
    empty: {
      search: {
        title: () => t('inbox.assign_labels.empty.search.title'),
        description: () => t('inbox.assign_labels.empty.search.description'),
      },
      title: () => t('inbox.assign_labels.empty.title'),
      description: () => t('inbox.assign_labels.empty.description'),
    },
  },
  shareToTeamchat: {
    preview: {
      receivers: () => t('inbox.share_to_teamchat.preview.receivers'),
      message: {
        title: () => t('inbox.share_to_teamchat.preview.message.title'),
        helper: () => t('inbox.share_to_teamchat.preview.message.helper'),
        placeholder: () => t('inbox.share_to_teamchat.preview.message.placeholder'),
      },
    },
    selectReceivers: {
      helper: () => t('inbox.share_to_teamchat.select_receivers.helper'),
      next: () => t('inbox.share_to_teamchat.select_receivers.next'),
      search: () => t('inbox.share_to_teamchat.select_receivers.search'),
    },
    conversation: () => t('inbox.share_to_teamchat.conversation'),
    message: () => t('inbox.share_to_teamchat.message'),
    share: () => t('inbox.share_to_teamchat.share'),
    title: (wholeConversation = false) =>
      t(wholeConversation ? 'inbox.share_to_teamchat.conversation' : 'inbox.share_to_teamchat.message'),
  },
  assignMembers: {
    title: () => t('inbox.assign_members.title'),
    clear: () => t('inbox.assign_members.clear'),
  },
  moveToInbox: {
    title: () => t('inbox.move_to_inbox.title'),
    move: () => t('inbox.move_to_inbox.move'),
    noAccess: () => t('inbox.move_to_inbox.no_access'),
    moveToPrivate: {
      title: (inbox = '') => format(t('inbox.move_to_inbox.move_to_private.title'), [inbox]),
      description: () => t('inbox.move_to_inbox.move_to_private.description'),
    },
    empty: {
      title: () => t('inbox.move_to_inbox.empty.title'),
      description: () => t('inbox.move_to_inbox.empty.description'),
    },
  },
  filters: {
    title: () => t('inbox.filters.title'),
    apply: () => t('inbox.filters.apply'),
    reset: () => t('inbox.filters.reset'),
    sort: {
      title: () => t('inbox.filters.sort.title'),
      newest: () => t('inbox.filters.sort.newest'),
      oldest: () => t('inbox.filters.sort.oldest'),
      longestWaiting: () => t('inbox.filters.sort.longest_waiting'),
      snoozed: () => t('inbox.filters.sort.snoozed'),
      snoozedDesc: () => t('inbox.filters.sort.snoozed_desc'),
    },
    byAssignStatus: {
      title: () => t('inbox.filters.by_assign_status.title'),
      assignedToMe: () => t('inbox.filters.by_assign_status.assigned_to_me'),
      notAssignedToMe: () => t('inbox.filters.by_assign_status.not_assigned_to_me'),
      custom: () => t('inbox.filters.by_assign_status.custom'),
    },
    byReadStatus: {
      title: () => t('inbox.filters.by_read_status.title'),
      read: () => t('inbox.filters.by_read_status.read'),
      unread: () => t('inbox.filters.by_read_status.unread'),
    },
    byChannelType: {
      title: () => t('inbox.filters.by_channel_type.title'),
      channel: () => t('inbox.filters.by_channel_type.channel'),
    },
    byLabel: {
      title: () => t('inbox.filters.by_label.title'),
      labels: () => t('inbox.filters.by_label.labels'),
    },
  },
  drawer: {
    unseen: () => t('inbox.drawer.unseen'),
    seen: () => t('inbox.drawer.seen'),
    highlighted: () => t('inbox.drawer.highlighted'),
    trash: () => t('inbox.drawer.trash'),
    spam: () => t('inbox.drawer.spam'),
    inboxes: () => t('inbox.drawer.inboxes'),
    filters: () => t('inbox.drawer.filters'),
    draftsAndPlanned: () => t('inbox.drawer.drafts_and_planned'),
    all: () => t('inbox.drawer.all_conversations'),
    assigned: () => t('inbox.drawer.assigned_to_me'),
    unassigned: () => t('inbox.drawer.not_assigned_to_me'),
  },
  settings: {
    title: () => t('inbox.settings.title'),
    save: () => t('inbox.settings.save'),
    labels: {
      title: () => t('inbox.settings.labels.title'),
      description: () => t('inbox.settings.labels.description'),
    },
    inbox: {
      title: () => t('inbox.settings.inbox.title'),
      description: () => t('inbox.settings.inbox.description'),
    },
    assignees: {
      title: () => t('inbox.settings.assignees.title'),
      description: () => t('inbox.settings.assignees.description'),
    },
  },
  empty: {
    opened: {
      title: () => t('inbox.empty.opened.title'),
      description: () => t('inbox.empty.opened.description'),
    },
    snoozed: {
      title: () => t('inbox.empty.snoozed.title'),
      description: () => t('inbox.empty.snoozed.description'),
    },
    closed: {
      title: () => t('inbox.empty.closed.title'),
      description: () => t('inbox.empty.closed.description'),
    },
    trash: {
      title: () => t('inbox.empty.trash.title'),
      description: () => t('inbox.empty.trash.description'),
    },
    spam: {
      title: () => t('inbox.empty.spam.title'),
      description: () => t('inbox.empty.spam.description'),
    },
  },
  multipleSelectionCount: (count: number) =>
    format(t(count === 1 ? 'inbox.multiple_selection_count_single' : 'inbox.multiple_selection_count'), [count]),
  title: () => t('inbox.title'),
  openedMessages: () => t('inbox.opened_messages'),
  closedMessages: () => t('inbox.closed_messages'),
  spamMessages: () => t('inbox.spam_messages'),
  trashMessages: () => t('inbox.trash_messages'),
  snoozedMessages: () => t('inbox.snoozed_messages'),
  noConversations: () => t('inbox.no_conversations'),
  lastMessageIsAttachment: () => t('inbox.lastMessageIsAttachment'),
  newNoSearchResultsTitle: () => t('inbox.new_no_search_results_title'),
  newNoSearchResultsDescription: () => t('inbox.new_no_search_results_description'),
  typingUsers: {
    title: (names: string, kind: string) =>
      format(t(kind === 'note' ? 'inbox.typing_users.note' : 'inbox.typing_users.message'), [names]),
  },
});

export const searchTabs = (t: Lookup) => ({
  all: () => t('searchTabs.all'),
  contacts: () => t('searchTabs.contacts'),
  contact: () => t('searchTabs.contact'),
  messages: () => t('searchTabs.messages'),
  attachments: () => t('searchTabs.attachments'),
  members: () => t('searchTabs.members'),
  groups: () => t('searchTabs.groups'),
  group: () => t('searchTabs.group'),
  notes: () => t('searchTabs.notes'),
});

export const filters = (t: Lookup) => ({
  screenName: () => t('filters.screenName'),
  clear: () => t('filters.clear'),
  statusTitle: () => t('filters.statusTitle'),
  statusAssigned: () => t('filters.statusAssigned'),
  statusNotAssigned: () => t('filters.statusNotAssigned'),
  statusAll: () => t('filters.statusAll'),
  categoriesTitle: () => t('filters.categoriesTitle'),
  filter: () => t('filters.filter'),
  search: () => t('filters.search'),
  searchInbox: () => t('filters.search_inbox'),
  label: () => t('filters.label'),
  filterLabel: () => t('filters.filterLabel'),
  conversationType: () => t('filters.conversationType'),
  whatsApp: () => t('filters.whatsApp'),
  mail: () => t('filters.mail'),
  fb: () => t('filters.fb'),
  sms: () => t('filters.sms'),
  instagram: () => t('filters.instagram'),
  telegram: () => t('filters.telegram'),
  google: () => t('filters.google'),
  liveChat: () => t('filters.live_chat'),
  readStatus: () => t('filters.readStatus'),
  read: () => t('filters.read'),
  unread: () => t('filters.unread'),
  showAll: () => t('filters.showAll'),
  showLess: () => t('filters.showLess'),
  emoji: () => t('filters.emoji_search'),
});

export const inboxDrawer = (t: Lookup) => ({
  title: () => t('inboxDrawer.title'),
  all: () => t('inboxDrawer.all'),
  notAssigned: () => t('inboxDrawer.notAssigned'),
  marked: () => t('inboxDrawer.marked'),
  additionalInfoTitle: () => t('inbox.additionalCategories.title'),
  additionalInfoAllMessages: () => t('inbox.additionalCategories.all'),
  additionalInfoUnseenMessages: () => t('inbox.additionalCategories.unseen_messages'),
  additionalInfoAssignedMessages: () => t('inbox.additionalCategories.assigned_messages'),
});
