/*
 * Provides the texts of the inbox: the list with its quick actions, snoozing, filters, drawer,
 * settings and empty states, along with the search tabs. The functions take the lookup `t` and
 * return nested objects whose groups largely mirror the dotted keys. Where a number, date or name
 * belongs in a text, a small function picks the key if there is a choice and passes the value to
 * `format`. The sections are independent of each other, although one of them also reads keys that
 * start with `inbox`.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

/**
 * Flat texts and groups are mixed on several levels, and a spread may stand before or after its
 * neighbours. The later property wins on a clash, so check the whole level before adding a name to
 * a list.
 */
export const inbox = (t: Lookup) => ({
  scrollToTop: {
    title: () => t('inbox.scroll_to_top.title'),
  },
  composeNote: texts(t, 'inbox.compose_note', ['title', 'placeholder']),
  snooze: {
    ...texts(t, 'inbox.snooze', ['title', 'minutes', 'hour', 'day', 'week', 'month', 'year', 'custom']),
    details: {
      ...texts(t, 'inbox.snooze.details', ['title', 'edit', 'delete']),
      // The unit is chosen by the caller, who picks `hours`, `minutes` or `days`. The count is
      // inserted as given, without conversion, so 90 minutes stay 90.
      hours: (count: number) => format(t('inbox.snooze.details.hours'), [count]),
      minutes: (count: number) => format(t('inbox.snooze.details.minutes'), [count]),
      days: (count: number) => format(t('inbox.snooze.details.days'), [count]),
      // Takes a date that is already written out, since `format` receives it as a string and no
      // locale is applied here.
      date: (date: string) => format(t('inbox.snooze.details.date'), [date]),
    },
  },
  quickActions: {
    multiselect: {
      // 0 and 1 select the single title, 2 and above the other one. Both pass through `format`, so
      // the number is available to either text. Without an argument the title is that for one
      // conversation.
      title: (count = 1) =>
        format(
          t(count <= 1 ? 'inbox.quick_actions.multiselect.title_single' : 'inbox.quick_actions.multiselect.title'),
          [count],
        ),
      ...texts(t, 'inbox.quick_actions.multiselect', ['done', 'open', 'assign', 'labels', 'more']),
    },
    horizontal: texts(t, 'inbox.quick_actions.horizontal', ['notes', 'assign', 'labels', 'done', 'open', 'move']),
    vertical: {
      ...texts(t, 'inbox.quick_actions.vertical', [
        'export_chat',
        'snooze',
        'search',
        'highlight',
        'unhighlight',
        'call',
        'move',
        'share',
        'unread',
        'read',
        'restore_from_spam',
        'restore',
        'spam',
        'delete',
        'hard_delete',
        'about',
      ]),
      snoozed: {
        // These have their own keys under the vertical actions. Changing the texts in
        // `snooze.details` above does not affect them, even though the members have the same
        // names.
        hours: (count: number) => format(t('inbox.quick_actions.vertical.snoozed.hours'), [count]),
        minutes: (count: number) => format(t('inbox.quick_actions.vertical.snoozed.minutes'), [count]),
        days: (count: number) => format(t('inbox.quick_actions.vertical.snoozed.days'), [count]),
      },
    },
  },
  assignLabels: {
    ...texts(t, 'inbox.assign_labels', ['title', 'clear']),
    empty: {
      search: texts(t, 'inbox.assign_labels.empty.search', ['title', 'description']),
      ...texts(t, 'inbox.assign_labels.empty', ['title', 'description']),
    },
  },
  shareToTeamchat: {
    preview: {
      receivers: () => t('inbox.share_to_teamchat.preview.receivers'),
      message: texts(t, 'inbox.share_to_teamchat.preview.message', ['title', 'helper', 'placeholder']),
    },
    selectReceivers: texts(t, 'inbox.share_to_teamchat.select_receivers', ['helper', 'next', 'search']),
    ...texts(t, 'inbox.share_to_teamchat', ['conversation', 'message', 'share']),
    // Chooses between two keys that the spread above also offers as `conversation` and `message`.
    // A title and a plain label thus read the same text, and editing one in the tables changes
    // both. Without an argument it is the title for a message.
    title: (wholeConversation = false) =>
      t(wholeConversation ? 'inbox.share_to_teamchat.conversation' : 'inbox.share_to_teamchat.message'),
  },
  assignMembers: texts(t, 'inbox.assign_members', ['title', 'clear']),
  moveToInbox: {
    ...texts(t, 'inbox.move_to_inbox', ['title', 'move', 'no_access']),
    moveToPrivate: {
      // Inside this arrow `inbox` is the name passed in, hiding the exported function called
      // `inbox`.
      title: (inbox = '') => format(t('inbox.move_to_inbox.move_to_private.title'), [inbox]),
      description: () => t('inbox.move_to_inbox.move_to_private.description'),
    },
    empty: texts(t, 'inbox.move_to_inbox.empty', ['title', 'description']),
  },
  filters: {
    ...texts(t, 'inbox.filters', ['title', 'apply', 'reset']),
    sort: texts(t, 'inbox.filters.sort', ['title', 'newest', 'oldest', 'longest_waiting', 'snoozed', 'snoozed_desc']),
    byAssignStatus: texts(t, 'inbox.filters.by_assign_status', [
      'title',
      'assigned_to_me',
      'not_assigned_to_me',
      'custom',
    ]),
    byReadStatus: texts(t, 'inbox.filters.by_read_status', ['title', 'read', 'unread']),
    byChannelType: texts(t, 'inbox.filters.by_channel_type', ['title', 'channel']),
    byLabel: texts(t, 'inbox.filters.by_label', ['title', 'labels']),
  },
  drawer: {
    ...texts(t, 'inbox.drawer', [
      'unseen',
      'seen',
      'highlighted',
      'trash',
      'spam',
      'inboxes',
      'filters',
      'drafts_and_planned',
    ]),
    // The drawer's short names stand for longer keys: `unassigned` reads `not_assigned_to_me`,
    // which covers more than conversations without an assignee if taken literally.
    all: () => t('inbox.drawer.all_conversations'),
    assigned: () => t('inbox.drawer.assigned_to_me'),
    unassigned: () => t('inbox.drawer.not_assigned_to_me'),
  },
  settings: {
    ...texts(t, 'inbox.settings', ['title', 'save']),
    labels: texts(t, 'inbox.settings.labels', ['title', 'description']),
    inbox: texts(t, 'inbox.settings.inbox', ['title', 'description']),
    assignees: texts(t, 'inbox.settings.assignees', ['title', 'description']),
  },
  empty: {
    opened: texts(t, 'inbox.empty.opened', ['title', 'description']),
    snoozed: texts(t, 'inbox.empty.snoozed', ['title', 'description']),
    closed: texts(t, 'inbox.empty.closed', ['title', 'description']),
    trash: texts(t, 'inbox.empty.trash', ['title', 'description']),
    spam: texts(t, 'inbox.empty.spam', ['title', 'description']),
  },
  // Only exactly 1 is singular here, so 0 takes the plural key. The title of `multiselect` above
  // tests `<= 1` instead and treats 0 as single; the two are not interchangeable.
  multipleSelectionCount: (count: number) =>
    format(t(count === 1 ? 'inbox.multiple_selection_count_single' : 'inbox.multiple_selection_count'), [count]),
  ...texts(t, 'inbox', [
    'title',
    'opened_messages',
    'closed_messages',
    'spam_messages',
    'trash_messages',
    'snoozed_messages',
    'no_conversations',
    'lastMessageIsAttachment',
    'new_no_search_results_title',
    'new_no_search_results_description',
  ]),
  typingUsers: {
    // `names` is one string, so several people must be joined by the caller. Only `note` selects
    // the text about notes; every other kind is treated as a message.
    title: (names: string, kind: string) =>
      format(t(kind === 'note' ? 'inbox.typing_users.note' : 'inbox.typing_users.message'), [names]),
  },
});

export const searchTabs = (t: Lookup) =>
  texts(t, 'searchTabs', [
    'all',
    'contacts',
    'contact',
    'messages',
    'attachments',
    'members',
    'groups',
    'group',
    'notes',
  ]);

/** Hardly used: the filters of the inbox have their texts in `inbox.filters`. */
export const filters = (t: Lookup) => ({
  ...texts(t, 'filters', [
    'screenName',
    'clear',
    'statusTitle',
    'statusAssigned',
    'statusNotAssigned',
    'statusAll',
    'categoriesTitle',
    'filter',
    'search',
    'search_inbox',
    'label',
    'filterLabel',
    'conversationType',
    'whatsApp',
    'mail',
    'fb',
    'sms',
    'instagram',
    'telegram',
    'google',
    'live_chat',
    'readStatus',
    'read',
    'unread',
    'showAll',
    'showLess',
  ]),
  // The member drops the `_search` of its key, which is why it is not in the list.
  emoji: () => t('filters.emoji_search'),
});

/** The drawer of the inbox has its texts not here but in `inbox.drawer`. */
export const inboxDrawer = (t: Lookup) => ({
  ...texts(t, 'inboxDrawer', ['title', 'all', 'notAssigned', 'marked']),
  // From here on the keys belong to `inbox.additionalCategories`, not to `inboxDrawer`. The
  // `inbox` section has no group for them, so a search for their users has to start from these
  // members.
  additionalInfoTitle: () => t('inbox.additionalCategories.title'),
  additionalInfoAllMessages: () => t('inbox.additionalCategories.all'),
  additionalInfoUnseenMessages: () => t('inbox.additionalCategories.unseen_messages'),
  additionalInfoAssignedMessages: () => t('inbox.additionalCategories.assigned_messages'),
});
