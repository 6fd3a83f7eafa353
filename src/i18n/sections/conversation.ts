import { ConversationType } from '@/model/conversation';
import { format } from '../format';
import type { Count, Lookup, TextKey } from '../types';

const repliedMedia = new Map<string, TextKey>([
  ['image', 'conversation.timeline.controller_reply_to_message.media.photo'],
  ['video', 'conversation.timeline.controller_reply_to_message.media.video'],
  ['audio', 'conversation.timeline.controller_reply_to_message.media.audio'],
]);

const senders = new Map<string, TextKey>([
  ['CAMPAIGN', 'conversation.timeline.senders.campaign'],
  ['ZAPIER', 'conversation.timeline.senders.zapier'],
  ['WORKFLOWS', 'conversation.timeline.senders.workflow'],
  ['PUBLIC_API', 'conversation.timeline.senders.public_api'],
  ['USER_ECHO', 'conversation.timeline.senders.user_echo'],
  ['MAKE', 'conversation.timeline.senders.make'],
]);

export const conversation = (t: Lookup) => ({
  timeline: {
    controllerQuickMessage: {
      trigger: () => t('conversation.timeline.controller_quick_message.trigger'),
      message: (firstName: string) => format(t('conversation.timeline.controller_quick_message.message'), [firstName]),
    },
    voiceMessage: {
      transcription: () => t('conversation.timeline.voice_message.transcription'),
    },
    messageQuickActions: {
      resend: () => t('conversation.timeline.message_quick_actions.resend'),
      delete: () => t('conversation.timeline.message_quick_actions.delete'),
      copy: () => t('conversation.timeline.message_quick_actions.copy'),
      shareInTeamchat: () => t('conversation.timeline.message_quick_actions.share_in_teamchat'),
      openLink: () => t('conversation.timeline.message_quick_actions.open_link'),
      copyLink: () => t('conversation.timeline.message_quick_actions.copy_link'),
      selectText: () => t('conversation.timeline.message_quick_actions.select_text'),
      reply: () => t('conversation.timeline.message_quick_actions.reply'),
    },
    email: {
      attachmentsCount: (count: Count = 0) =>
        Number(count) <= 1
          ? t('conversation.timeline.email.attachments_count')
          : format(t('conversation.timeline.email.attachments_count_plural'), [count]),
      failedToSend: {
        title: () => t('conversation.timeline.email.failed_to_send.title'),
        retry: () => t('conversation.timeline.email.failed_to_send.retry'),
      },
    },
    usual: {
      forwarded: () => t('conversation.timeline.usual.forwarded'),
      failedToSend: {
        title: () => t('conversation.timeline.usual.failed_to_send.title'),
      },
    },
    notSupported: {
      title: () => t('conversation.timeline.not_supported.title'),
    },
    templateButtons: {
      title: () => t('conversation.timeline.template_buttons.title'),
      bottomSheet: {
        title: () => t('conversation.timeline.template_buttons.bottom_sheet.title'),
        description: () => t('conversation.timeline.template_buttons.bottom_sheet.description'),
      },
    },
    controllerReplyToMessage: {
      author: (name: string, variant: string = 'default') =>
        variant === 'self' ? `${name} (${t('common.you')})` : name,
      media: (kind: string) => {
        const key = repliedMedia.get(kind);
        return key && t(key);
      },
    },
    senders: {
      sender: (source?: string | null) =>
        source === 'USER' ? '' : t(senders.get(source ?? '') ?? 'conversation.timeline.senders.automated_message'),
    },
  },
  whatsAppTemplateOptionsPreview: {
    title: () => t('conversation.whats_app_template_options_preview.title'),
  },
  controller: {
    placeholder: () => t('conversation.controller.placeholder'),
    placeholderWhatsApp: () => t('conversation.controller.placeholder_whats_app'),
    placeholderNote: () => t('conversation.controller.placeholder_note'),
    template: () => t('conversation.controller.template'),
    chat: () => t('conversation.controller.chat'),
    note: () => t('conversation.controller.note'),
    quickActions: {
      quickCommands: () => t('conversation.controller.quick_actions.quick_commands'),
      giphy: () => t('conversation.controller.quick_actions.giphy'),
      reviews: () => t('conversation.controller.quick_actions.reviews'),
      workflows: () => t('conversation.controller.quick_actions.workflows'),
    },
  },
  corvalineAttachments: {
    title: () => t('conversation.corvaline_attachments.title'),
    select: () => t('conversation.corvaline_attachments.select'),
    search: () => t('conversation.corvaline_attachments.search'),
    empty: {
      title: () => t('conversation.corvaline_attachments.empty.title'),
      description: () => t('conversation.corvaline_attachments.empty.description'),
    },
  },
  manualWorkflows: {
    title: () => t('conversation.manual_workflows.title'),
    active: () => t('conversation.manual_workflows.active'),
    empty: {
      title: () => t('conversation.manual_workflows.empty.title'),
      description: () => t('conversation.manual_workflows.empty.description'),
    },
  },
  selectTemplate: {
    title: () => t('conversation.select_template.title'),
    search: () => t('conversation.select_template.search'),
    whatsApp: () => t('conversation.select_template.whats_app'),
    empty: {
      title: () => t('conversation.select_template.empty.title'),
      description: () => t('conversation.select_template.empty.description'),
    },
  },
  composeTemplate: {
    preview: {
      title: () => t('conversation.compose_template.preview.title'),
      select: () => t('conversation.compose_template.preview.select'),
    },
    compose: {
      title: () => t('conversation.compose_template.compose.title'),
      send: () => t('conversation.compose_template.compose.send'),
      reviewConfig: () => t('conversation.compose_template.compose.review_config'),
      media: {
        image: () => t('conversation.compose_template.compose.media.image'),
        video: () => t('conversation.compose_template.compose.media.video'),
        document: () => t('conversation.compose_template.compose.media.document'),
      },
      selectMedia: {
        images: () => t('conversation.compose_template.compose.select_media.images'),
        videos: () => t('conversation.compose_template.compose.select_media.videos'),
        files: () => t('conversation.compose_template.compose.select_media.files'),
        corvaline: () => t('conversation.compose_template.compose.select_media.corvaline'),
        camera: (kind: string = 'image') =>
          t(
            kind === 'video'
              ? 'conversation.compose_template.compose.select_media.camera.video'
              : 'conversation.compose_template.compose.select_media.camera.image',
          ),
      },
      errors: {
        notFilledVariables: () => t('conversation.compose_template.compose.errors.not_filled_variables'),
        notSelectedMediaFile: () => t('conversation.compose_template.compose.errors.not_selected_media_file'),
      },
    },
  },
  banners: {
    useTemplate: {
      title: () => t('conversation.banners.use_template.title'),
      description: () => t('conversation.banners.use_template.description'),
    },
    workflowRunning: {
      title: () => t('conversation.banners.workflow_running.title'),
      description: () => t('conversation.banners.workflow_running.description'),
    },
    noConnection: {
      title: (channel = '') => format(t('conversation.banners.no_connection.title'), [channel]),
      description: (channel = '') => format(t('conversation.banners.no_connection.description'), [channel]),
    },
    enforceNylasMigration: {
      title: () => t('conversation.banners.enforce_nylas_migration.title'),
      description: () => t('conversation.banners.enforce_nylas_migration.description'),
    },
    nylasV2: {
      title: () => t('conversation.banners.nylas_v2.title'),
      description: () => t('conversation.banners.nylas_v2.description'),
    },
  },
  selectGif: {
    title: () => t('conversation.select_gif.title'),
    search: () => t('conversation.select_gif.search'),
    empty: {
      title: () => t('conversation.select_gif.empty.title'),
      description: () => t('conversation.select_gif.empty.description'),
    },
  },
  deleteContact: {
    title: () => t('conversation.delete_contact.title'),
    description: () => t('conversation.delete_contact.description'),
    delete: () => t('conversation.delete_contact.delete'),
  },
  moveConversationToTrash: {
    title: () => t('conversation.move_conversation_to_trash.title'),
    description: () => t('conversation.move_conversation_to_trash.description'),
    move: () => t('conversation.move_conversation_to_trash.move'),
  },
  deleteConversation: {
    title: () => t('conversation.delete_conversation.title'),
    description: () => t('conversation.delete_conversation.description'),
    delete: () => t('conversation.delete_conversation.delete'),
  },
  placeholder: (value = '') => format(t('conversation.placeholder'), [value]),
  notePlaceholder: () => t('conversation.note_placeholder'),
  note: () => t('conversation.note'),
  sendAttachment: () => t('conversation.sendAttachment'),
  mail: () => t('conversation.mail'),
  sms: () => t('conversation.sms'),
  messagePlaceholder: () => t('conversation.messagePlaceholder'),
  closedWhatsAppPlaceholder: () => t('conversation.closedWhatsAppPlaceholder'),
  attachment: () => t('conversation.attachment'),
  rate: () => t('conversation.rate'),
  image: () => t('conversation.image'),
  subject: () => t('conversation.subject'),
  noSubject: () => t('conversation.noSubject'),
  conversationExpired: () => t('conversation.conversationExpired'),
  reply: () => t('conversation.reply'),
  minutesLeft: (count: number) =>
    count === 1 ? t('conversation.minuteLeft') : format(t('conversation.minutesLeft'), [count]),
  hoursLeft: (count: number) =>
    count === 1 ? t('conversation.hourLeft') : format(t('conversation.hoursLeft'), [count]),
  daysLeft: (count: number) => format(t('conversation.daysLeft'), [count]),
  closedConversation: () => t('conversation.closedConversation'),
  lessThanMinute: () => t('conversation.lessThanMinute'),
  providerPrefix: () => t('conversation.providerPrefix'),
  closedConversationPageDeletedTitle: () => t('conversation.closedConversationPageDeletedTitle'),
  closedConversationPageDeletedDesc: () => t('conversation.closedConversationPageDeletedDesc'),
  typingSingle: () => t('conversation.typingSingle'),
  typingMultiple: () => t('conversation.typingMultiple'),
  jumpToConversation: () => t('conversation.jumpToConversation'),
  sendingError: () => t('conversation.sending_error'),
  sendAgain: () => t('conversation.send_again'),
  sendMessageWithoutSubject: () => t('conversation.emptySubject'),
  emailDetailHeader: () => t('conversation.conversationDetailsHeaderEmail'),
  actionBtn: () => t('conversation.actionButton'),
  emailAttachments: (count: number) =>
    format(t(count <= 1 ? 'conversation.email_attachments.one' : 'conversation.email_attachments.multiple'), [count]),
  getConversationError: (type: string, reason: string) => {
    if (reason === 'CHANNEL_UNAUTHORIZED') return t('conversation.closed_reasons.connection_error');
    const ended = reason === 'TIME_WINDOW_ENDED' && type === ConversationType.FacebookMessenger;
    return t(ended ? 'conversation.closed_reasons.timeout_fb' : 'conversation.closed_reasons.channel_removed');
  },
});
