import { isImage, isPDF, isVideo } from '@/model/fileKinds';

type PageKind = 'pdf' | 'image' | 'video' | 'unsupported';

/** How the lightbox shows a file. Only the content type decides, not the extension of the name. */
export function getPageKind(contentType?: string | null): PageKind {
  const type = contentType ?? '';
  if (isPDF('', type)) return 'pdf';
  if (isImage('', type)) return 'image';
  return isVideo('', type) ? 'video' : 'unsupported';
}
