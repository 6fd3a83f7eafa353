/*
 * Checks how getKind weighs content type, file name and variant against each other.
 */
import { getKind } from './getKind';
import type { AttachmentsVariant } from './types';

// The PNG row shows that a content type beats the extension. Without a type the extension decides,
// in capitals too, and a name without one ends as "document".
test.each<[name: string, type: string | undefined, variant: AttachmentsVariant, kind: string]>([
  ['plan.pdf', 'application/pdf', 'default', 'pdf'],
  ['plan.pdf', 'application/pdf', 'reply', 'pdf'],
  ['plan.pdf', 'application/pdf', 'email', 'document'],
  ['plan.pdf', 'application/pdf', 'template', 'document'],
  ['plan.pdf', 'image/png', 'default', 'image'],
  ['plan.PDF', undefined, 'default', 'pdf'],
  ['film.mp4', undefined, 'email', 'video'],
  ['voice', 'audio/aac', 'default', 'audio'],
  ['notes', undefined, 'default', 'document'],
])('%s of type %s in "%s" is shown as %s', (fileName, contentType, variant, kind) => {
  expect(getKind({ fileName, contentType }, variant)).toBe(kind);
});
