import { onFirstUse } from '@/design/shared/onFirstUse';
import type { SearchResultElement } from '@/model/search';
import { CSAttachment } from './CSAttachment';
import { CSContact } from './CSContact';
import { CSMessage } from './CSMessage';
import { CSNote } from './CSNote';

/** Loaded on first use: these rows import what opens chats and threads, which the search in the inbox does not need. */
const TeamchatCell = onFirstUse(async () => (await import('./TeamchatCell')).TeamchatCell);

/** The row of a result, by its type. */
export function SearchCell({ result }: { result: SearchResultElement }) {
  switch (result.type) {
    case 'CS_MESSAGE':
      return <CSMessage message={result} />;
    case 'CS_ATTACHMENT':
      return <CSAttachment attachment={result} />;
    case 'CS_CONTACT':
      return <CSContact contact={result} />;
    case 'CS_NOTE':
      return <CSNote note={result} />;
    case 'TC_MESSAGE':
    case 'TC_ATTACHMENT':
    case 'TC_GROUP':
    case 'TC_MEMBER':
      return <TeamchatCell result={result} />;
  }
}
