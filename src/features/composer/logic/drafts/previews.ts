import type { Translator } from '@/i18n/Translator';
import type { Draft, SentTimelineItem } from '@/model/draft';

/** The name of a single file, or the number of several. */
const getFilesText = (names: string[], getCount: (count: number) => string) =>
  names.length > 1 ? getCount(names.length) : (names[0] ?? '');

type Files = { files?: { name: string }[] };

/** A draft as one line of text. */
export function getPreviewForDraftsListItem({ drafts }: Translator, draft: Pick<Draft, 'type' | 'payload'> & Files) {
  const { type, payload = '', files = [] } = draft;
  if (type !== 'TEXT_MESSAGE' || payload.trim()) return payload;
  return getFilesText(
    files.map(({ name }) => name),
    drafts.draftListItem.attachments,
  );
}

/** A sent entry as one line of text. */
export function getPreviewForSentMessage({ drafts }: Translator, entry: SentTimelineItem['timelineObject']): string {
  const { unsupported, html, files } = drafts.sentListItem;
  const getFiles = () =>
    getFilesText(
      (('attachments' in entry && entry.attachments) || []).map(({ fileName }) => fileName),
      files,
    );
  switch (entry.timelineType) {
    case 'NOTE':
      return entry.content;
    case 'UNSUPPORTED_MESSAGE':
      return unsupported();
    case 'MAIL':
      return entry.text || getFiles() || html();
    case 'MESSAGE':
      return entry.payload || getFiles();
    default:
      return entry.payload ?? '';
  }
}
