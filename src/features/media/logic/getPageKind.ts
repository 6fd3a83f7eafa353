import { isImage, isPDF, isVideo } from '@/model/fileKinds';

export type PageKind = 'pdf' | 'image' | 'video' | 'unsupported';

/** How the lightbox shows a file. Its name does not count: the bytes are what the type says. */
export function getPageKind(contentType?: string | null): PageKind {
  const type = contentType ?? '';
  if (isPDF('', type)) return 'pdf';
  if (isImage('', type)) return 'image';
  return isVideo('', type) ? 'video' : 'unsupported';
}
