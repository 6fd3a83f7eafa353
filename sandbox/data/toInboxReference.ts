import type { InboxReference } from '../../src/model/conversation';
import type { WorkspaceData } from './world';

/** The inbox in the form in which other records contain it. */
export const toInboxReference = ({ inboxes }: WorkspaceData, id: string): InboxReference => ({
  id,
  name: inboxes.get(id)?.name ?? '',
});
