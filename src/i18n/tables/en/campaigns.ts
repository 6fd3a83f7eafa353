/*
 * Provides the English texts for planned campaigns, the dialog that changes their sending time,
 * message templates, and the lists of drafts, scheduled and sent messages. These areas are sibling
 * top-level groups, so templates and drafts are not reached through campaigns. Date-dependent rows
 * offer four wordings by age, and the caller has to choose one and supply the values that this
 * wording expects.
 */
import type { campaignsTexts as german } from '../de/campaigns';

/**
 * In draft_list_item the timestamps for today and yesterday take just a time, while in_this_week
 * and before take two values: Monday and 14:30 give "Last edited, Monday 14:30 o'clock". The
 * o'clock is part of the text, so the time must come without it. The sent_list_item versions have
 * no such suffix and give "Monday, 14:30" for the same input. The confirm_send description quotes
 * its button by name, so renaming "Send now" means changing that sentence, confirm_send.send and,
 * to stay consistent, actions.send. Strings containing an apostrophe use double quotes, which
 * saves escaping it.
 */
export const campaignsTexts: typeof german = {
  campaigns: {
    title: 'Planned campaigns',
    empty: {
      title: "You don't currently have a planned campaign",
      description: 'If you plan a campaign in the desktop app, it will appear here.',
    },
    creator: 'Created by {0}',
    receivers: '{0} recipients',
    timestamp: 'Planned for {0}',
    actions: {
      change_time: 'Change sending time',
      send: 'Send now',
      delete: 'Delete campaign',
    },
    confirm_send: {
      title: 'Would you like to send this campaign now?',
      description:
        'If you click on Send now, this campaign will be sent immediately to all selected recipients who have been added to the campaign.',
      send: 'Send now',
      cancel: 'Cancel',
    },
  },
  campaigns_time_picker: {
    title: 'Change sending time',
    date: 'Date',
    time: 'Time',
    save: 'Save',
  },
  templates: {
    title: 'Templates',
    allTemplates: 'All templates',
    groups: 'Folders',
    whatsAppGroup: 'WhatsApp templates',
    search_placeholder: 'Search for templates',
    empty: {
      title: 'Template not yet created',
      description: 'In our Webapp you can create templates for messages that you write often.',
    },
    search: {
      title: 'No search result',
      description: "Sorry, we can't find the template you're looking for.",
    },
  },
  drafts: {
    title: 'Designs & Planned',
    tabs: {
      drafts: 'Drafts',
      scheduled: 'Scheduled',
      sent: 'Sent',
    },
    draft_list_item: {
      attachments: '{0} Files',
      timestamps: {
        today: "Last edited, {0} o'clock",
        yesterday: "Last edited, yesterday {0} o'clock",
        in_this_week: "Last edited, {0} {1} o'clock",
        before: "Last edited, {0} {1} o'clock",
      },
      quick_actions: {
        edit: 'Edit',
        delete: 'Delete',
      },
      confirm_delete_draft: {
        title: 'Do you really want to delete this draft?',
        description: 'Deleting a draft cannot be undone.',
        cta: 'Delete',
      },
    },
    sent_messages_list: {
      date_divider_older: 'Older sent messages',
    },
    sent_list_item: {
      unsupported: 'Message not supported',
      files: '{0} Files',
      html: 'HTML e-mail',
      timestamps: {
        today: '{0}',
        yesterday: 'Yesterday, {0}',
        in_this_week: '{0}, {1}',
        before: '{0}, {1}',
      },
    },
    empty_states: {
      drafts: {
        title: 'Create a message and send it when you are ready',
        description: 'You can find all your drafts here. Revise, edit and send them whenever you want.',
        cta: 'New message',
      },
      scheduled: {
        title: 'Available soon: Schedule messages precisely',
        description:
          'Schedule and send messages exactly when they fit best. Our new function makes it possible - stay tuned!',
        cta: 'New message',
      },
      sent: {
        title: 'You have not sent any messages yet',
        description: 'As soon as you start sending messages, you will find them here for later viewing.',
        cta: 'New message',
      },
    },
  },
};
