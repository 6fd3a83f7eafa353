/*
 * Serves the timeline of a conversation, the page on which an entry lies, its attachments, and
 * everything the caller has sent. The conversation routes share `getTimeline`, so their order is
 * the same everywhere; that lets an index from `findPage` point to the right page of the timeline
 * route. The list of sent entries instead runs over all conversations and sorts by timestamp.
 */
import type { MessageAttachment, TimelineObject } from '../../src/model/timeline';
import { getEntries, isMessage } from '../data/messages';
import { toRecipient } from '../data/toRecipient';
import type { Call, Endpoints } from '../server/api';
import { paged, pageOf } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { findConversation, findMessage, findNote } from './find';

/** The kinds of entries that can be requested, with the types that they return. */
const kinds = {
  MESSAGE: [
    'MESSAGE',
    'MESSAGE_WHATS_APP_QUICK_REPLY',
    'MESSAGE_WHATS_APP_INTERACTIVE',
    'MESSAGE_WHATS_APP_LIST',
    'UNSUPPORTED_MESSAGE',
    'MAIL',
  ],
  WHATS_APP_AD_MESSAGE: ['MESSAGE_WHATS_APP_AD'],
  NOTE: ['NOTE'],
  INBOX_MAPPING: ['INBOX_UPDATE'],
  LABEL: ['CONVERSATION_LABEL'],
  STATUS: ['CONVERSATION_STATUS'],
  USER_ASSIGNMENT: ['USER_ASSIGNMENT'],
  LIVE_CHAT_SESSION: ['LIVE_CHAT_SESSION'],
  OPT_IN_OUT: ['OPT_IN_OUT'],
  SNOOZE_CREATED: ['SNOOZE_CREATED'],
  SNOOZE_UPDATED: ['SNOOZE_UPDATED'],
  SNOOZE_DELETED_BY_USER: ['SNOOZE_DELETED_BY_USER'],
  SNOOZE_DELETED_BY_NEW_MESSAGE: ['SNOOZE_DELETED_BY_NEW_MESSAGE'],
  SNOOZE_EXPIRED: ['SNOOZE_EXPIRED'],
} as const satisfies Record<string, readonly TimelineObject['timelineType'][]>;
/**
 * `Object.keys` is typed as plain strings. The cast keeps the exact names, with which `kinds` can
 * be indexed later.
 */
const kindNames = Object.keys(kinds) as (keyof typeof kinds)[];

/** Newest first, as in the answers and their pages. */
const getTimeline = ({ workspace }: Call, conversationId: string) => getEntries(workspace, conversationId).toReversed();

function toFileKind({ contentType }: MessageAttachment) {
  // Whatever is neither image nor video counts as a document, so "audio/ogg" and "application/pdf"
  // are both found under DOCUMENT.
  if (contentType.startsWith('image/')) return 'IMAGE';
  return contentType.startsWith('video/') ? 'VIDEO' : 'DOCUMENT';
}

export const timeline: Endpoints = (api) => {
  api.get('/v9/conversations/:id/timeline', (call) => {
    const record = findConversation(call, call.params.id);
    const asked = call.query.listOf('types', kindNames);
    // One requested kind may stand for several entry types: MESSAGE also brings MAIL and
    // UNSUPPORTED_MESSAGE. Each kind has at least one type, so an empty set means that no kind was
    // asked for, and then nothing is filtered out.
    const types = new Set<string>(asked.flatMap((name) => kinds[name]));
    const entries = getTimeline(call, record.id).filter((entry) => types.size === 0 || types.has(entry.timelineType));
    return paged(entries, call.query);
  });

  // Clients always request all kinds of entries, so the index in the whole timeline determines the page.
  const findPage = (find: typeof findMessage | typeof findNote) => (call: Call) => {
    const record = findConversation(call, call.query.needed('conversationId'));
    // Clients name a note in the query as well.
    if ((call.query.text('noteId') ?? call.params.id) !== call.params.id)
      throw new Refusal(400, 'The path names another note than the query');
    const { entry } = find(call, call.params.id);
    // `indexOf` compares by identity, so `find` must return the very object that the timeline
    // holds. Index 0 is the newest entry. An entry of another conversation gives -1 and is refused
    // below.
    const index = getTimeline(call, record.id).indexOf(entry);
    if (index < 0) throw new Refusal(404, `There is no "${call.params.id}" in conversation "${record.id}"`);
    return pageOf(index, call.query);
  };
  api.get('/v1/messages/:id/find-page', findPage(findMessage));
  api.get('/v1/notes/:id/find-page', findPage(findNote));

  api.get('/v2/attachments', (call) => {
    const record = findConversation(call, call.query.needed('conversationId'));
    const asked = call.query.listOf('types', ['IMAGE', 'VIDEO', 'DOCUMENT']);
    const attachments = getTimeline(call, record.id)
      .flatMap((entry) => ('attachments' in entry && entry.attachments) || [])
      .filter((attachment) => asked.length === 0 || asked.includes(toFileKind(attachment)));
    return paged(attachments, call.query);
  });

  api.get('/v1/timeline/sent', ({ workspace, member, query }) => {
    const sent = [...workspace.timelines].flatMap(([conversationId, entries]) =>
      entries
        .filter((entry) => {
          // Notes and messages name their author in different fields. A message must also have the
          // source USER, so one that bears the member's id but another source is left out.
          if (entry.timelineType === 'NOTE') return entry.writtenBy?.id === member.id;
          return isMessage(entry) && entry.sentBySource?.id === member.id && entry.messageSource === 'USER';
        })
        .map((timelineObject) => ({ conversationId, timelineObject })),
    );
    // The entries were gathered conversation by conversation, so they need one common order before
    // they are cut into pages.
    sent.sort((a, b) => b.timelineObject.timestamp.localeCompare(a.timelineObject.timestamp));
    const { items, page } = paged(sent, query);
    // Recipients are worked out for the requested page only.
    return {
      items: items.map(({ conversationId, timelineObject }) => ({
        timelineObject,
        recipient: toRecipient(workspace, { conversationId }),
      })),
      page,
    };
  });
};
