import { getKind } from './AttachmentFile';
import type { AttachmentsVariant } from './types';

const page = 'https://files.test/page.png';

test.each<
  [name: string, type: string | undefined, variant: AttachmentsVariant, thumbnail: string | null, kind: string]
>([
  ['plan.pdf', 'application/pdf', 'default', page, 'pdf'],
  ['plan.pdf', 'application/pdf', 'reply', page, 'pdf'],
  ['plan.pdf', 'application/pdf', 'email', page, 'document'],
  ['plan.pdf', 'application/pdf', 'template', page, 'document'],
  ['plan.pdf', 'application/pdf', 'default', null, 'document'],
  ['plan.pdf', 'image/png', 'default', page, 'image'],
  ['plan.PDF', undefined, 'default', page, 'pdf'],
  ['film.mp4', undefined, 'email', null, 'video'],
  ['voice', 'audio/aac', 'default', null, 'audio'],
  ['notes', undefined, 'default', null, 'document'],
])('%s of type %s in "%s" with the preview %s is drawn as %s', (fileName, contentType, variant, thumbnailUrl, kind) => {
  expect(getKind({ fileName, contentType, thumbnailUrl }, variant)).toBe(kind);
});
