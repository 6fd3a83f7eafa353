/*
 * Supplies the texts for campaigns, message templates, and the lists of drafts, scheduled and sent
 * messages. Dates, times and weekdays arrive as finished strings, so their formatting is up to the
 * caller and `format` just puts them in place. Drafts and sent messages share one builder for
 * their timestamps, while each reads its own part of the table.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

export const campaigns = (t: Lookup) => ({
  title: () => t('campaigns.title'),
  empty: texts(t, 'campaigns.empty', ['title', 'description']),
  creator: (name: string) => format(t('campaigns.creator'), [name]),
  // An omitted count is taken as 1; an explicit 0 stays 0.
  receivers: (count = 1) => format(t('campaigns.receivers'), [count]),
  timestamp: (date: string) => format(t('campaigns.timestamp'), [date]),
  actions: texts(t, 'campaigns.actions', ['change_time', 'send', 'delete']),
  confirmSend: texts(t, 'campaigns.confirm_send', ['title', 'description', 'send', 'cancel']),
});

export const campaignsTimePicker = (t: Lookup) => texts(t, 'campaigns_time_picker', ['title', 'date', 'time', 'save']);

export const templates = (t: Lookup) => ({
  ...texts(t, 'templates', ['title', 'allTemplates', 'groups', 'whatsAppGroup']),
  search: texts(t, 'templates.search', ['title', 'description']),
  // These two lie under `templates.empty` in the table but are flat here, unlike the `empty`
  // objects of other sections.
  emptyTitle: () => t('templates.empty.title'),
  emptyDescription: () => t('templates.empty.description'),
});

/**
 * `item` becomes part of the key, so both parts of the table need the same four timestamp keys.
 * With "sent_list_item", `today` reads `drafts.sent_list_item.timestamps.today`.
 */
const itemTimestamps = (t: Lookup, item: 'draft_list_item' | 'sent_list_item') => ({
  today: (time: string) => format(t(`drafts.${item}.timestamps.today`), [time]),
  yesterday: (time: string) => format(t(`drafts.${item}.timestamps.yesterday`), [time]),
  // The weekday is "{0}" and the time "{1}". A translation may place them in another order, but
  // swapping them in this array would mix them up in all languages. The caller decides which of
  // the four forms suits a date.
  inThisWeek: (weekday: string, time: string) => format(t(`drafts.${item}.timestamps.in_this_week`), [weekday, time]),
  before: (date: string, time: string) => format(t(`drafts.${item}.timestamps.before`), [date, time]),
});

export const drafts = (t: Lookup) => ({
  title: () => t('drafts.title'),
  tabs: texts(t, 'drafts.tabs', ['drafts', 'scheduled', 'sent']),
  draftListItem: {
    // There is no separate text for one attachment, so the wording has to suit a count of 1 as
    // well.
    attachments: (count: number) => format(t('drafts.draft_list_item.attachments'), [count]),
    timestamps: itemTimestamps(t, 'draft_list_item'),
    quickActions: texts(t, 'drafts.draft_list_item.quick_actions', ['edit', 'delete']),
    confirmDeleteDraft: texts(t, 'drafts.draft_list_item.confirm_delete_draft', ['title', 'description', 'cta']),
  },
  sentMessagesList: {
    dateDividerOlder: () => t('drafts.sent_messages_list.date_divider_older'),
  },
  sentListItem: {
    ...texts(t, 'drafts.sent_list_item', ['unsupported', 'html']),
    files: (count: number) => format(t('drafts.sent_list_item.files'), [count]),
    timestamps: itemTimestamps(t, 'sent_list_item'),
  },
  emptyStates: {
    drafts: texts(t, 'drafts.empty_states.drafts', ['title', 'description', 'cta']),
    scheduled: texts(t, 'drafts.empty_states.scheduled', ['title', 'description', 'cta']),
    sent: texts(t, 'drafts.empty_states.sent', ['title', 'description', 'cta']),
  },
});
