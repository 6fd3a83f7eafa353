import type { LocalAttachment } from '@/model/files';
import { mergeDraft } from '../logic/mergeDraft';
import { mergeFiles } from '../logic/mergeFiles';
import { type Composer, type Content, isOnItsWay, type Sending } from './composer';

// Changes of a single composer, from which the actions in `composers.ts` are made.

export type PlatformDraft = {
  id: string;
  text: string;
  /** Missing for notes. */
  files?: LocalAttachment[];
  subject?: string | null;
  replyTo?: string | null;
  after?: string;
};

export type SavedDraft = Omit<NonNullable<Composer['stored']>, 'slot' | 'draftId' | 'fileIds'> & {
  id: string;
  fileIds?: string[];
};

/** Whether a composer has nothing that must be kept. */
export function isEmpty(composer: Partial<Composer> = {}) {
  const { value, files, subject, replyTo, mode, sending, stored, beginning, camera, original } = composer;
  if (value || files?.length || subject || replyTo || mode || stored || beginning || camera) return false;
  // A refused message cannot arrive any more. What the user has left of it is in the fields above.
  if (sending?.some(({ status }) => status !== 'refused')) return false;
  // An entry is still being edited after all its text was deleted.
  return original === undefined;
}

export function setContent(composer: Composer, { text, files, subject, replyTo }: Partial<Content>) {
  if (text !== undefined) composer.value = text;
  if (files) composer.files = files;
  if (subject !== undefined) composer.subject = subject;
  if (replyTo !== undefined) composer.replyTo = replyTo;
}

/**
 * Removes a message that was sent. `rest` is the text without it, `undefined` if the user has changed it since: then all
 * stays. If no other text is left, its subject and the message it answers go too.
 */
export function removeSent(composer: Composer, rest: string | undefined, fileIds: string[]) {
  if (rest === undefined) return;
  const sent = [...fileIds];
  const files = composer.files?.filter(({ id, fileId = id }) => {
    // The same photo can be in another message too, which may not have arrived: each id removes only one file.
    const index = sent.findIndex((one) => one === id || one === fileId);
    if (index >= 0) sent.splice(index, 1);
    return index < 0;
  });
  setContent(composer, { text: rest, files, ...(!rest && { subject: '', replyTo: '' }) });
}

/** The contents after merging the platform's draft into them. `known` is the draft as this device last knew it. */
export function withDraft(content: Content, known?: Composer['stored'], draft?: PlatformDraft): Partial<Content> {
  const text = mergeDraft(content.text, known?.text ?? '', draft?.text ?? '');
  const files = mergeFiles(content.files, known?.fileIds ?? [], draft?.files ?? []);
  // Subject and answered message come and go with text and files: those of a message that was just sent must not return
  // with the answer to its last save.
  const wasFilled = !!content.text || content.files.length > 0;
  const isFilled = !!text || files.length > 0;
  if (isFilled === wasFilled) return { text, files };
  if (!isFilled) return { text, files, subject: '', replyTo: '' };
  const subject = content.subject || draft?.subject || '';
  return { text, files, subject, replyTo: content.replyTo || draft?.replyTo || '' };
}

/** Puts the files of a failed message behind those of earlier ones. */
export function insertReturnedFiles({ files = [], sending = [] }: Composer, one: Sending) {
  const earlier = sending.slice(0, sending.indexOf(one)).filter((other) => !isOnItsWay(other));
  const ids = earlier.flatMap((other) => other.files.map(({ id }) => id));
  const start = 1 + files.findLastIndex(({ id }) => ids.includes(id));
  return [...files.slice(0, start), ...one.files, ...files.slice(start)];
}

/** For a restart or a sign-out while messages are being sent: nobody knows whether they have arrived. */
export const markAsUnsure = (composer: Composer) => {
  for (const one of composer.sending ?? []) if (one.status === 'underWay') one.status = 'unsure';
};

/** Ends the editing of an entry. Without a difference to the original there is nothing to keep. */
export function endEdit(composer: Composer) {
  if (composer.value === composer.original) composer.value = '';
  delete composer.original;
}

export function keepStored(composer: Composer, slot: string, draft?: SavedDraft) {
  if (!draft) delete composer.stored;
  else {
    const { id: draftId, text, fileIds = [], after, savedAt, mayBeGone } = draft;
    composer.stored = { slot, draftId, text, fileIds, after, savedAt };
    if (mayBeGone) composer.stored.mayBeGone = true;
  }
}
