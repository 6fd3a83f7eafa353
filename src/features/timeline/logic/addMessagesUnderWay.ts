import { matchArrivals } from '@/features/composer/logic/matchArrivals';
import { toArrival } from '@/features/composer/logic/toArrival';
import type { Sending } from '@/features/composer/state/composers';
import type { ConversationTypeValue } from '@/model/conversation';
import type { CurrentUser } from '@/model/people';
import type { TimelineMessage, TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from './getIdFromTimelineObject';
import { toTimelineMessage } from './toTimelineMessage';

/** Each file is an entry of its own, and so is the text; a mail is one entry with everything. */
function toParts({ id, text, files, ...rest }: Sending, type?: ConversationTypeValue) {
  const contents =
    type === 'MAIL'
      ? [{ id, text, files }]
      : [...files.map((file) => ({ id: `${id} ${file.id}`, text: '', files: [file] })), { id, text, files: [] }];
  return contents.filter((one) => one.text || one.files.length > 0).map((one) => ({ ...rest, ...one }));
}

type Context = { type?: ConversationTypeValue; user?: CurrentUser | null };

/**
 * The entries of a conversation, newest first, with what the signed-in person is sending. The platform can have stored a
 * message before its answer is here: then its own entry shows.
 */
export function addMessagesUnderWay(
  entries: TimelineObject[],
  sendings: readonly Sending[],
  { type, user }: Context,
): TimelineObject[] {
  const parts = sendings
    .filter(({ status }) => status === 'underWay' || status === 'unsure')
    .flatMap((sending) => toParts(sending, type));
  if (parts.length === 0) return entries;
  const there = matchArrivals(
    parts,
    entries.flatMap((entry) => toArrival(entry, user) ?? []),
  );
  const shown = parts
    .filter(({ id }) => !there.has(id))
    .map(({ id, at, text, subject, files, replyTo, template }) => {
      if (template) return { ...template, id };
      const answered = entries.find((entry) => replyTo && getIdFromTimelineObject(entry) === replyTo);
      return toTimelineMessage({
        id,
        type,
        timestamp: new Date(at).toISOString(),
        user,
        text,
        subject,
        attachments: files,
        answered: answered?.timelineType === 'MESSAGE' ? (answered as TimelineMessage) : undefined,
      });
    });
  return [...shown.reverse(), ...entries];
}
