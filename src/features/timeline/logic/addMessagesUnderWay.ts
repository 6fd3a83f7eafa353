import type { SignedInUser } from '@/core/store/account/account';
import { getUnderWay } from '@/features/composer/logic/matchArrivals';
import { toArrival } from '@/features/composer/logic/toArrival';
import type { Sending } from '@/features/composer/state/composer';
import type { ConversationTypeValue } from '@/model/conversation';
import { toLightText } from '@/model/richText';
import type { TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from './getIdFromTimelineObject';
import { isChatMessage } from './isChatMessage';
import { toTimelineMessage } from './toTimelineMessage';
import { toTimelineNote } from './toTimelineNote';

/**
 * The entries that a message will become. A mail is one entry; on other channels each file and the text have their own.
 */
function toParts({ id, text, files, ...rest }: Sending, type?: ConversationTypeValue) {
  const contents =
    type === 'MAIL'
      ? [{ id, text, files }]
      : // By place, because the same file can be picked twice.
        [...files.map((file, place) => ({ id: `${id} ${place}`, text: '', files: [file] })), { id, text, files: [] }];
  return contents.filter((one) => one.text || one.files.length > 0).map((one) => ({ ...rest, ...one }));
}

type Context = { type?: ConversationTypeValue; user?: SignedInUser };

type Part = ReturnType<typeof toParts>[number];

const isNotePart = ({ target }: Part) => target.type === 'NOTE';
const isNote = ({ timelineType }: TimelineObject) => timelineType === 'NOTE';

function toEntry(
  { id, at, text, subject, files, replyTo, template, target }: Part,
  entries: TimelineObject[],
  context: Context,
) {
  const timestamp = new Date(at).toISOString();
  const { type, user } = context;
  if (template) return { ...template, id };
  if (target.type === 'NOTE')
    return toTimelineNote({ id, conversationId: target.conversationId, content: toLightText(text), timestamp, user });
  const answered = entries.find((entry) => replyTo && getIdFromTimelineObject(entry) === replyTo);
  return toTimelineMessage({
    id,
    type,
    timestamp,
    user,
    text,
    subject,
    attachments: files,
    answered: isChatMessage(answered) ? answered : undefined,
  });
}

/**
 * Adds the messages and notes being sent to the entries of a conversation (newest first). If the platform's entry of a
 * message has already arrived, before the answer to sending it, only that entry is shown.
 */
export function addMessagesUnderWay(
  entries: TimelineObject[],
  sendings: readonly Sending[],
  context: Context,
): TimelineObject[] {
  const parts = sendings.flatMap((sending) => toParts(sending, context.type));
  const toArrivals = (arrived: TimelineObject[]) => arrived.flatMap((entry) => toArrival(entry, context.user) ?? []);
  // Match notes and messages separately: both can have the same text.
  const shown = [
    ...getUnderWay(parts.filter(isNotePart), () => toArrivals(entries.filter(isNote))),
    ...getUnderWay(
      parts.filter((part) => !isNotePart(part)),
      () => toArrivals(entries.filter((entry) => !isNote(entry))),
    ),
  ];
  if (shown.length === 0) return entries;
  const news = shown.toSorted((a, b) => a.at - b.at).map((part) => toEntry(part, entries, context));
  return [...news.reverse(), ...entries];
}
