/*
 * Holds the English texts of the chat screen: message timeline, input area, template selection and
 * composing, banners, confirmation dialogs and the countdown for replying. Everything sits under
 * the single top-level key conversation, with nested groups for parts of the screen followed by a
 * flat run of older-style single strings at the same level. Several wordings occur in both places,
 * for example "Write a message" under controller.placeholder, placeholder and messagePlaceholder.
 * Editing one leaves the others as they were, so search for the wording before changing it.
 */
import type { conversationTexts as german } from '../de/conversation';

/**
 * Singular handling differs by group: timeline.email.attachments_count has the 1 written in, but
 * email_attachments.one still needs a value, 1 giving "1 Attachment". The reply countdown uses
 * fixed strings for one minute, hour or day and a slot otherwise, so 3 in hoursLeft gives "3 h to
 * reply"; lessThanMinute covers the rest below one minute. The quick message "Hi {0}, " ends in a
 * space that separates the greeting from what follows, so do not trim it. In banners.no_connection
 * both title and description contain {0}, so the channel must be passed for each string. The 30
 * days and 24 hours are wording only and set no period.
 */
export const conversationTexts: typeof german = {
  conversation: {
    timeline: {
      controller_reply_to_message: {
        media: {
          photo: 'Image',
          video: 'Video',
          audio: 'Audio',
        },
      },
      controller_quick_message: {
        trigger: 'Space',
        message: 'Hi {0}, ',
      },
      voice_message: {
        transcription: 'Transcript',
      },
      message_quick_actions: {
        resend: 'Send again',
        delete: 'Delete message',
        copy: 'Copy message',
        share_in_teamchat: 'Share in team chat',
        open_link: 'Open link',
        copy_link: 'Copy link',
        select_text: 'Select text',
        reply: 'Reply',
      },
      email: {
        attachments_count: '1 attachment',
        attachments_count_plural: '{0} Attachments',
        failed_to_send: {
          title: 'Message could not be sent.',
          retry: 'Try again',
        },
      },
      usual: {
        forwarded: 'Forwarded',
        failed_to_send: {
          title: 'Message could not be sent.',
        },
      },
      not_supported: {
        title: 'Message type received is not supported.',
      },
      senders: {
        automated_message: 'Automatic message',
        user_echo: 'External message via Facebook Messenger',
        zapier: 'Zapier integration',
        public_api: 'Corvaline API',
        campaign: 'Campaign',
        workflow: 'Automations',
        make: 'Make',
      },
      template_buttons: {
        title: 'Show all',
        bottom_sheet: {
          title: 'View of the buttons',
          description: 'Here you can see all the buttons in your template',
        },
      },
    },
    whats_app_template_options_preview: {
      title: 'See options',
    },
    controller: {
      placeholder: 'Write a message',
      placeholder_whats_app: 'Choose a WhatsApp template',
      placeholder_note: 'Write a note',
      template: 'WhatsApp template',
      chat: 'Chat',
      note: 'Note',
      quick_actions: {
        quick_commands: 'Quick commands',
        giphy: 'Giphy',
        reviews: 'Reviews',
        workflows: 'Automations',
      },
    },
    corvaline_attachments: {
      title: 'Select file',
      select: 'Select',
      search: 'Search',
      empty: {
        title: 'No search result',
        description: "Sorry, we can't find the file you're looking for. Please try again!",
      },
    },
    manual_workflows: {
      title: 'Automations',
      active: 'Active',
      empty: {
        title: 'No automations found',
        description: 'This contact has not yet gone through an automation.',
      },
    },
    select_template: {
      title: 'Templates',
      search: 'Search',
      whats_app: 'WhatsApp templates',
      empty: {
        title: 'No search result',
        description: "Sorry, we can't find the template you're looking for.",
      },
    },
    compose_template: {
      preview: {
        title: 'Preview',
        select: 'Select',
      },
      compose: {
        title: 'Preview',
        send: 'Send',
        review_config: 'Select review profile',
        media: {
          image: 'Upload an image',
          video: 'Upload a video',
          document: 'Upload a PDF file',
        },
        select_media: {
          images: 'Select from library',
          videos: 'Select from library',
          files: 'Select from files',
          corvaline: 'Select file from Corvaline',
          camera: {
            image: 'Take a picture',
            video: 'Record a video clip',
          },
        },
        errors: {
          not_filled_variables: 'Please fill in the text variables.',
          not_selected_media_file: 'Please select a file.',
        },
      },
    },
    banners: {
      use_template: {
        title: 'Message this contact by using a WhatsApp template',
        description: 'The time window to message the contact without a template has expired.',
      },
      workflow_running: {
        title: 'Automation is currently running here',
        description: 'Click here to find out more',
      },
      no_connection: {
        title: 'Connection to {0} lost',
        description: 'Please reconnect {0} to be able to write.',
      },
      enforce_nylas_migration: {
        title: 'This channel has lost the connection',
        description: 'Please reconnect to this channel to be able to send messages.',
      },
      nylas_v2: {
        title: 'Continue your email history in a conversation',
        description:
          'We have updated your email channel to the latest technical version in the background. Please continue your history in a new conversation in Corvaline.',
      },
    },
    select_gif: {
      title: 'Select',
      search: 'Search',
      empty: {
        title: 'No search result',
        description: "Sorry, we can't find the GIF you're looking for.",
      },
    },
    delete_contact: {
      title: 'Do you really want to delete the contact?',
      description: 'The deletion of a contact cannot be undone.',
      delete: 'Delete',
    },
    move_conversation_to_trash: {
      title: 'Do you really want to move the conversation into the recycling bin?',
      description: 'The conversation will be moved to the recycling bin and then automatically deleted after 30 days.',
      move: 'Move to the recycle bin',
    },
    delete_conversation: {
      title: 'Do you really want to delete the conversation?',
      description: 'The deletion of this conversation cannot be undone.',
      delete: 'Delete conversation',
    },
    placeholder: 'Write a message',
    note_placeholder: 'Write a note',
    note: 'Note',
    closed_reasons: {
      timeout_fb: 'The time window for replies on\nFacebook Messenger has expired.',
      channel_removed: 'This channel has been removed. You can no longer reply here.',
      connection_error: 'Connection error: Please add this channel to Corvaline again.',
    },
    sendAttachment: 'Send attachment',
    mail: 'Email',
    sms: 'SMS',
    messagePlaceholder: 'Write a message',
    closedWhatsAppPlaceholder: 'Choose a WhatsApp template',
    attachment: 'Attachment',
    rate: 'Ask for a review',
    image: 'Image',
    changeSubject: 'Change subject',
    subject: 'Subject',
    noSubject: 'no subject',
    rateContent: 'How did we do? We look forward to your review!',
    emptySubject: "Are you sure you don't want to add a subject?",
    conversationExpired: 'This conversation has expired',
    conversationDetailsHeaderEmail: 'Show details',
    actionButton: 'Action',
    reply: 'Reply',
    minuteLeft: '1 minute left to reply',
    minutesLeft: '{0} min to reply',
    hourLeft: '1 hour left to reply',
    hoursLeft: '{0} h to reply',
    dayLeft: '1 day left to reply',
    daysLeft: '{0} d to reply',
    closedConversation: 'Conversation closed',
    lessThanMinute: 'Less than 1 minute left to reply',
    messageTimeoutTitle: '24 hour limit reached at {0}.',
    providerPrefix: 'via',
    closedConversationPageDeletedTitle: 'Facebook page removed',
    closedConversationPageDeletedDesc:
      'The Facebook page used for this conversation has been removed by Corvaline. Please re-add it.',
    typingSingle: 'is writing ...',
    typingMultiple: 'are writing ...',
    jumpToConversation: 'To the conversation',
    email_attachments: {
      one: '{0} Attachment',
      multiple: '{0} Attachments',
    },
    sending_error: 'Message could not be sent.',
    send_again: 'Send again',
  },
};
