/*
 * Supplies the texts of a conversation, from its timeline and message field to templates, banners
 * and the reasons for closing. Everything hangs off one function that closes over the lookup `t`,
 * while two constant maps turn codes into keys before `t` is called. Fixed texts come from
 * `texts`; the functions among them choose a key by count, kind or reason and use `format` where a
 * value has to be filled in. Unlisted values are treated differently from place to place: most
 * such functions fall back to a default text, but one returns undefined.
 */
import { ConversationType } from '@/model/conversation';
import { format, isolate } from '../format';
import { texts } from '../texts';
import type { Count, Lookup, TextKey } from '../types';

/**
 * Kinds of media with a text of their own in a quoted message. A kind that is not listed makes
 * `media` below return undefined; a new entry here is all it takes to support one more.
 */
const repliedMedia = new Map<string, TextKey>([
  ['image', 'conversation.timeline.controller_reply_to_message.media.photo'],
  ['video', 'conversation.timeline.controller_reply_to_message.media.video'],
  ['audio', 'conversation.timeline.controller_reply_to_message.media.audio'],
]);

/**
 * Sources are matched exactly, capitals included. `USER` has no entry because `sender` deals with
 * it before looking here. Another source without an entry gets the text for automated messages.
 */
const senders = new Map<string, TextKey>([
  ['CAMPAIGN', 'conversation.timeline.senders.campaign'],
  ['ZAPIER', 'conversation.timeline.senders.zapier'],
  ['WORKFLOWS', 'conversation.timeline.senders.workflow'],
  ['PUBLIC_API', 'conversation.timeline.senders.public_api'],
  ['USER_ECHO', 'conversation.timeline.senders.user_echo'],
  ['MAKE', 'conversation.timeline.senders.make'],
]);

/**
 * In the quick message, `replace` receives a function and not the name itself, because a
 * replacement string has special patterns: a name containing `$&` would otherwise be expanded.
 * Only the first `{0}` in the text is replaced.
 */
export const conversation = (t: Lookup) => ({
  timeline: {
    controllerQuickMessage: {
      trigger: () => t('conversation.timeline.controller_quick_message.trigger'),
      // Without `format`: this text is sent to the customer.
      message: (firstName: string) =>
        t('conversation.timeline.controller_quick_message.message').replace('{0}', () => firstName),
    },
    voiceMessage: {
      transcription: () => t('conversation.timeline.voice_message.transcription'),
    },
    messageQuickActions: texts(t, 'conversation.timeline.message_quick_actions', [
      'resend',
      'delete',
      'copy',
      'share_in_teamchat',
      'open_link',
      'copy_link',
      'select_text',
      'reply',
    ]),
    email: {
      // `Number` lets a count given as a string be compared: "1" and 0 take the singular, 2 the
      // plural. "99+" becomes NaN, for which `<= 1` is false, so it is plural too and keeps its
      // plus sign in the text. The singular is returned without `format`, so the number is not
      // filled in there.
      attachmentsCount: (count: Count = 0) =>
        Number(count) <= 1
          ? t('conversation.timeline.email.attachments_count')
          : format(t('conversation.timeline.email.attachments_count_plural'), [count]),
      failedToSend: texts(t, 'conversation.timeline.email.failed_to_send', ['title', 'retry']),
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
      bottomSheet: texts(t, 'conversation.timeline.template_buttons.bottom_sheet', ['title', 'description']),
    },
    controllerReplyToMessage: {
      // Only `self` adds the word for "you" in parentheses after the name. The name goes through
      // `isolate` when it is joined with that text; on its own it is returned unchanged.
      author: (name: string, variant: string = 'default') =>
        variant === 'self' ? `${isolate(name)} (${t('common.you')})` : name,
      media: (kind: string) => {
        const key = repliedMedia.get(kind);
        // An unknown kind leaves `key` undefined, and `&&` returns that without calling `t`.
        // Callers therefore have to cope with a missing text: `image` gives the photo text,
        // `sticker` gives undefined.
        return key && t(key);
      },
    },
    senders: {
      // `USER` is settled first, as it gets no sender text. A null or undefined source is turned
      // into a string before the lookup, since the map takes only strings. `ZAPIER` finds its own
      // key, while `zapier` in small letters ends at the automated message.
      sender: (source?: string | null) =>
        source === 'USER' ? '' : t(senders.get(source ?? '') ?? 'conversation.timeline.senders.automated_message'),
    },
  },
  whatsAppTemplateOptionsPreview: {
    title: () => t('conversation.whats_app_template_options_preview.title'),
  },
  controller: {
    ...texts(t, 'conversation.controller', [
      'placeholder',
      'placeholder_whats_app',
      'placeholder_note',
      'template',
      'chat',
      'note',
    ]),
    quickActions: texts(t, 'conversation.controller.quick_actions', [
      'quick_commands',
      'giphy',
      'reviews',
      'workflows',
    ]),
  },
  corvalineAttachments: {
    ...texts(t, 'conversation.corvaline_attachments', ['title', 'select', 'search']),
    empty: texts(t, 'conversation.corvaline_attachments.empty', ['title', 'description']),
  },
  manualWorkflows: {
    ...texts(t, 'conversation.manual_workflows', ['title', 'active']),
    empty: texts(t, 'conversation.manual_workflows.empty', ['title', 'description']),
  },
  selectTemplate: {
    ...texts(t, 'conversation.select_template', ['title', 'search', 'whats_app']),
    empty: texts(t, 'conversation.select_template.empty', ['title', 'description']),
  },
  composeTemplate: {
    preview: texts(t, 'conversation.compose_template.preview', ['title', 'select']),
    compose: {
      ...texts(t, 'conversation.compose_template.compose', ['title', 'send', 'review_config']),
      media: texts(t, 'conversation.compose_template.compose.media', ['image', 'video', 'document']),
      selectMedia: {
        ...texts(t, 'conversation.compose_template.compose.select_media', ['images', 'videos', 'files', 'corvaline']),
        // Anything but `video` gives the text for taking a picture, including a call without an
        // argument.
        camera: (kind: string = 'image') =>
          t(
            kind === 'video'
              ? 'conversation.compose_template.compose.select_media.camera.video'
              : 'conversation.compose_template.compose.select_media.camera.image',
          ),
      },
      errors: texts(t, 'conversation.compose_template.compose.errors', [
        'not_filled_variables',
        'not_selected_media_file',
      ]),
    },
  },
  banners: {
    useTemplate: texts(t, 'conversation.banners.use_template', ['title', 'description']),
    workflowRunning: texts(t, 'conversation.banners.workflow_running', ['title', 'description']),
    noConnection: {
      // The default keeps the list for `format` at one string when the caller has no channel to
      // name.
      title: (channel = '') => format(t('conversation.banners.no_connection.title'), [channel]),
      description: (channel = '') => format(t('conversation.banners.no_connection.description'), [channel]),
    },
    enforceNylasMigration: texts(t, 'conversation.banners.enforce_nylas_migration', ['title', 'description']),
    nylasV2: texts(t, 'conversation.banners.nylas_v2', ['title', 'description']),
  },
  selectGif: {
    ...texts(t, 'conversation.select_gif', ['title', 'search']),
    empty: texts(t, 'conversation.select_gif.empty', ['title', 'description']),
  },
  deleteContact: texts(t, 'conversation.delete_contact', ['title', 'description', 'delete']),
  moveConversationToTrash: texts(t, 'conversation.move_conversation_to_trash', ['title', 'description', 'move']),
  deleteConversation: texts(t, 'conversation.delete_conversation', ['title', 'description', 'delete']),
  ...texts(t, 'conversation', [
    'placeholder',
    'note_placeholder',
    'note',
    'sendAttachment',
    'mail',
    'sms',
    'messagePlaceholder',
    'closedWhatsAppPlaceholder',
    'attachment',
    'rate',
    'image',
    'subject',
    'noSubject',
    'conversationExpired',
    'reply',
    'closedConversation',
    'lessThanMinute',
    'providerPrefix',
    'closedConversationPageDeletedTitle',
    'closedConversationPageDeletedDesc',
    'typingSingle',
    'typingMultiple',
    'jumpToConversation',
    'sending_error',
    'send_again',
  ]),
  // The singular applies to exactly 1 and is returned without `format`. 0 goes to the plural,
  // unlike in `attachmentsCount`, where 0 counts as singular.
  minutesLeft: (count: number) =>
    count === 1 ? t('conversation.minuteLeft') : format(t('conversation.minutesLeft'), [count]),
  hoursLeft: (count: number) =>
    count === 1 ? t('conversation.hourLeft') : format(t('conversation.hoursLeft'), [count]),
  // One key serves all counts of days, without the singular branch that minutes and hours have.
  daysLeft: (count: number) => format(t('conversation.daysLeft'), [count]),
  sendMessageWithoutSubject: () => t('conversation.emptySubject'),
  emailDetailHeader: () => t('conversation.conversationDetailsHeaderEmail'),
  actionBtn: () => t('conversation.actionButton'),
  // Here 0 and 1 both take the `one` text, and both forms pass through `format`, so either of them
  // may show the number.
  emailAttachments: (count: number) =>
    format(t(count <= 1 ? 'conversation.email_attachments.one' : 'conversation.email_attachments.multiple'), [count]),
  // Chooses the explanation for a conversation that can't be continued. The reason decides first;
  // the type of the conversation matters for one reason only.
  getConversationError: (type: string, reason: string) => {
    if (reason === 'CHANNEL_UNAUTHORIZED') return t('conversation.closed_reasons.connection_error');
    // Both conditions are needed. An expired time window has its own text for Facebook Messenger
    // alone; with another type the same reason ends at `channel_removed`, as does a reason not
    // named here.
    const ended = reason === 'TIME_WINDOW_ENDED' && type === ConversationType.FacebookMessenger;
    return t(ended ? 'conversation.closed_reasons.timeout_fb' : 'conversation.closed_reasons.channel_removed');
  },
});
