import { format } from '../format';
import type { Lookup } from '../types';

export const campaigns = (t: Lookup) => ({
  title: () => t('campaigns.title'),
  empty: {
    title: () => t('campaigns.empty.title'),
    description: () => t('campaigns.empty.description'),
  },
  creator: (name: string) => format(t('campaigns.creator'), [name]),
  receivers: (count = 1) => format(t('campaigns.receivers'), [count]),
  timestamp: (date: string) => format(t('campaigns.timestamp'), [date]),
  actions: {
    changeTime: () => t('campaigns.actions.change_time'),
    send: () => t('campaigns.actions.send'),
    delete: () => t('campaigns.actions.delete'),
  },
  confirmSend: {
    title: () => t('campaigns.confirm_send.title'),
    description: () => t('campaigns.confirm_send.description'),
    send: () => t('campaigns.confirm_send.send'),
    cancel: () => t('campaigns.confirm_send.cancel'),
  },
});

export const campaignsTimePicker = (t: Lookup) => ({
  title: () => t('campaigns_time_picker.title'),
  date: () => t('campaigns_time_picker.date'),
  time: () => t('campaigns_time_picker.time'),
  save: () => t('campaigns_time_picker.save'),
});

export const templates = (t: Lookup) => ({
  title: () => t('templates.title'),
  allTemplates: () => t('templates.allTemplates'),
  groups: () => t('templates.groups'),
  whatsAppGroup: () => t('templates.whatsAppGroup'),
  search: {
    title: () => t('templates.search.title'),
    description: () => t('templates.search.description'),
  },
  emptyTitle: () => t('templates.empty.title'),
  emptyDescription: () => t('templates.empty.description'),
});

export const drafts = (t: Lookup) => ({
  title: () => t('drafts.title'),
  tabs: {
    drafts: () => t('drafts.tabs.drafts'),
    scheduled: () => t('drafts.tabs.scheduled'),
    sent: () => t('drafts.tabs.sent'),
  },
  draftListItem: {
    attachments: (count: number) => format(t('drafts.draft_list_item.attachments'), [count]),
    timestamps: {
      today: (time: string) => format(t('drafts.draft_list_item.timestamps.today'), [time]),
      yesterday: (time: string) => format(t('drafts.draft_list_item.timestamps.yesterday'), [time]),
      inThisWeek: (weekday: string, time: string) =>
        format(t('drafts.draft_list_item.timestamps.in_this_week'), [weekday, time]),
      before: (date: string, time: string) => format(t('drafts.draft_list_item.timestamps.before'), [date, time]),
    },
    quickActions: {
      edit: () => t('drafts.draft_list_item.quick_actions.edit'),
      delete: () => t('drafts.draft_list_item.quick_actions.delete'),
    },
    confirmDeleteDraft: {
      title: () => t('drafts.draft_list_item.confirm_delete_draft.title'),
      description: () => t('drafts.draft_list_item.confirm_delete_draft.description'),
      cta: () => t('drafts.draft_list_item.confirm_delete_draft.cta'),
    },
  },
  sentMessagesList: {
    dateDividerOlder: () => t('drafts.sent_messages_list.date_divider_older'),
  },
  sentListItem: {
    unsupported: () => t('drafts.sent_list_item.unsupported'),
    files: (count: number) => format(t('drafts.sent_list_item.files'), [count]),
    html: () => t('drafts.sent_list_item.html'),
    timestamps: {
      today: (time: string) => format(t('drafts.sent_list_item.timestamps.today'), [time]),
      yesterday: (time: string) => format(t('drafts.sent_list_item.timestamps.yesterday'), [time]),
      inThisWeek: (weekday: string, time: string) =>
        format(t('drafts.sent_list_item.timestamps.in_this_week'), [weekday, time]),
      before: (date: string, time: string) => format(t('drafts.sent_list_item.timestamps.before'), [date, time]),
    },
  },
  emptyStates: {
    drafts: {
      title: () => t('drafts.empty_states.drafts.title'),
      description: () => t('drafts.empty_states.drafts.description'),
      cta: () => t('drafts.empty_states.drafts.cta'),
    },
    scheduled: {
      title: () => t('drafts.empty_states.scheduled.title'),
      description: () => t('drafts.empty_states.scheduled.description'),
      cta: () => t('drafts.empty_states.scheduled.cta'),
    },
    sent: {
      title: () => t('drafts.empty_states.sent.title'),
      description: () => t('drafts.empty_states.sent.description'),
      cta: () => t('drafts.empty_states.sent.cta'),
    },
  },
});
