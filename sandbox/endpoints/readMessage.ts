/*
 * Turns the fields of a send request into the content of a new message, or refuses the request
 * with a status code. WhatsApp templates take their own path through readTemplate, which fills the
 * placeholders and checks the header file; free text and files are checked against the state of
 * the conversation. Nothing is stored here. The content goes back to the caller, and for a
 * template it includes a function that builds the extras from the message id and the sending time.
 */
import { toAttachment } from '../data/attachments';
import type { MessageContent } from '../data/changes/messageChanges';
import { replyWindowHours } from '../data/replyWindowHours';
import { fillDocument, getFields, toTemplateExtras } from '../data/templates';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';
import type { Fields } from '../server/reader';
import { findFile, findMessage } from './find';
import type { Receiver } from './findReceiver';

/**
 * Content types that a header file may have, by type of header. An empty list means that the
 * header takes no file at all.
 */
const headerTypes: Record<string, string[]> = {
  IMAGE: ['image/jpeg', 'image/png'],
  VIDEO: ['video/mp4'],
  DOCUMENT: ['application/pdf'],
  TEXT: [],
};

function readTemplate(call: Call, payload: Fields, receiver: Receiver): MessageContent {
  const template = call.workspace.templates.get(payload.text('templateId'));
  if (template?.type !== 'WHATS_APP')
    throw new Refusal(404, `There is no WhatsApp template "${payload.text('templateId')}"`);
  if (call.workspace.channels.get(receiver.channelId)?.type !== 'WHATS_APP')
    throw new Refusal(409, 'WhatsApp templates can only be sent on WhatsApp');
  const values = payload.texts('variableValues');
  const bodyFields = getFields(template.body).length;
  // The values arrive as one flat list, those of the body first and those of the header after
  // them. With 2 fields in the body and 1 in the header, 3 values are needed, and slice(2) below
  // gives the one for the header.
  const allFields = bodyFields + getFields(template.header?.headerDocument).length;
  // Blank values are refused too, so ["Jana", " "] fails even if the template has two fields.
  if (values.length !== allFields || values.some((value) => !value.trim()))
    throw new Refusal(400, `"variableValues": this template has ${allFields} fields, got ${JSON.stringify(values)}`);
  const suffixes = payload.texts('dynamicUrlButtonSuffixes', []);
  const dynamic = (template.buttons ?? []).filter((button) => button.type === 'DYNAMIC_URL').length;
  if (suffixes.length !== dynamic)
    throw new Refusal(400, `"dynamicUrlButtonSuffixes": this template has ${dynamic} such buttons`);

  const headerFileId = payload.textOrNull('headerFileId');
  // A template without a header counts as TEXT. Its list is empty, so no file is required, but one
  // that is sent is refused below.
  const allowed = headerTypes[template.header?.type ?? 'TEXT'] ?? [];
  const headerFile = headerFileId ? findFile(call, headerFileId) : null;
  if (allowed.length > 0 && !headerFile) throw new Refusal(409, 'This template needs a file for its header');
  if (headerFile && !allowed.includes(headerFile.contentType))
    throw new Refusal(409, `A ${headerFile.contentType} file does not fit the header of this template`);
  return {
    text: fillDocument(template.body, values),
    files: [],
    // The header attachment needs the message id and the sending time, which are arguments here
    // because this function does not know them.
    toExtras: (messageId, sentAt) => ({
      ...toTemplateExtras(template, values.slice(bodyFields), suffixes),
      headerAttachment: headerFile && toAttachment(headerFile, { messageId, sentAt, sentBy: null }),
    }),
  };
}

/** Reads a message and checks it against the rules of its channel. */
export function readMessage(call: Call, payload: Fields, receiver: Receiver): MessageContent {
  if (payload.oneOf('type', ['TEXT_MESSAGE', 'WHATS_APP_TEMPLATE']) === 'WHATS_APP_TEMPLATE')
    return readTemplate(call, payload, receiver);

  const text = payload.textOrNull('payload') ?? '';
  const files = payload.texts('fileIds').map((id) => findFile(call, id));
  // A text of nothing but spaces counts as none, but it is accepted together with a file.
  if (!text.trim() && files.length === 0) throw new Refusal(409, 'A message needs a text or a file');
  const { conversation } = receiver;
  const type = call.workspace.channels.get(receiver.channelId)?.type;
  if (conversation?.closedForAnswers) throw new Refusal(409, 'This conversation takes no more answers');
  const openUntil = conversation?.openUntil ?? null;
  // Both times are compared as text, which works as long as openUntil has the format of
  // toISOString. Without a conversation, or when openUntil is null, the window counts as closed.
  // Channel types without reply window hours skip the check.
  if (type && replyWindowHours(type) && (!openUntil || openUntil < new Date().toISOString()))
    throw new Refusal(409, 'The customer has not written in the last 24 hours: only templates can be sent now');

  const replyTo = payload.textOrNull('replyTo');
  const repliedTo = replyTo ? findMessage(call, replyTo) : null;
  // Compares the records themselves, not their ids. When the receiver has no conversation yet, any
  // answered message is refused here.
  if (repliedTo && repliedTo.record !== conversation)
    throw new Refusal(409, 'The answered message is in another conversation');
  return {
    text,
    subject: payload.textOrNull('subject'),
    files,
    repliedTo: repliedTo && repliedTo.entry.timelineType !== 'MAIL' ? repliedTo.entry : null,
  };
}
