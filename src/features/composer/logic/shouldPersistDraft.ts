/*
 * Compares what a composer holds with the loaded draft of its group: texts and templates with the
 * message draft, notes with the note draft. Optional fields that are missing become null on both
 * sides first, so that they equal a stored null.
 */
import type { WriteDraftDTO } from '@/model/draft';
import { isProsemirrrorNodeEmpty } from '@/model/editorValue';
import type { LatestDraft } from '../queries/drafts';
import { assertUnreachable } from './assertUnreachable';

/** `undefined` while the draft is not loaded, `null` when there is none. */
type Stored = LatestDraft | null | undefined;

const find = <Type extends LatestDraft['type']>(draft: Stored, type: Type) =>
  draft?.type === type ? (draft as Extract<LatestDraft, { type: Type }>) : undefined;

/**
 * The order counts: the same files in another order are a difference.
 */
const isDifferent = (one: unknown, other: unknown) => JSON.stringify(one) !== JSON.stringify(other);

/** Whether the text differs from the platform's draft. Without this check, opening a conversation would save it again. */
export function shouldPersistDraft(body: WriteDraftDTO, latestMessage?: Stored, latestNote?: Stored): boolean {
  switch (body.type) {
    case 'TEXT_MESSAGE': {
      const { fileIds, replyTo = null, subject = null, payload = null } = body;
      // Nothing is stored or loaded yet, so blanks alone are not worth a draft, but a single file
      // is.
      if (!latestMessage) return fileIds.length > 0 || !!payload?.trim();
      const stored = find(latestMessage, 'TEXT_MESSAGE');
      // A template is stored in the place of the text, which has to replace it.
      if (!stored) return true;
      const held = [stored.files.map(({ id }) => id), stored.replyTo ?? null, stored.subject ?? null, stored.payload];
      return isDifferent([fileIds, replyTo, subject, payload ?? ''], held);
    }
    case 'WHATS_APP_TEMPLATE_MESSAGE': {
      // Without a stored template any template is saved, since choosing one is already content.
      const stored = find(latestMessage, 'WHATS_APP_TEMPLATE_MESSAGE');
      const { templateId, headerFileId = null, variableValues, dynamicUrlButtonSuffixes } = body;
      return (
        !stored ||
        stored.template.id !== templateId ||
        (stored.headerFileId ?? null) !== headerFileId ||
        isDifferent(stored.variableValues, variableValues) ||
        isDifferent(stored.dynamicUrlButtonSuffixes, dynamicUrlButtonSuffixes)
      );
    }
    case 'NOTE': {
      // An emptied note is still saved if one is stored, because then the comparison below
      // decides.
      if (!latestNote) return !isProsemirrrorNodeEmpty(body.content);
      return isDifferent(find(latestNote, 'NOTE')?.content, body.content);
    }
    default:
      return assertUnreachable(body);
  }
}
