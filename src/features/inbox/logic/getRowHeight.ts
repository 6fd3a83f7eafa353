import type { PresentationOptions } from '@/core/session/GlobalAppContext';
import type { InboxConversation } from '../state/types';

/** Of the pieces of a row, in points. The row draws itself by them. */
export const ROW = {
  padding: 14,
  icon: 32,
  face: 20,
  top: 22,
  line: 20,
  gap: 5,
  faceGap: 8,
  leastDetails: 40,
};

/**
 * A list that knows its heights need not measure every row that comes into view. It holds for texts in their normal size:
 * a phone can enlarge them.
 */
export function getRowHeight({ labels, assignedUsers }: InboxConversation, options: PresentationOptions) {
  const { showAssigneesInConversationList: withUsers, showInboxesInConversationList: withInbox } = options;
  const hasFaces = withUsers && Boolean(assignedUsers?.length);
  const hasLabels = options.showLabelsInConversationList && Boolean(labels?.length);
  const lines = 1 + Number(Boolean(withInbox)) + Number(Boolean(hasLabels));
  const details = lines * ROW.line + (lines - 1) * ROW.gap;
  const main = ROW.top + ROW.gap + (hasFaces && !withInbox ? Math.max(details, ROW.leastDetails) : details);
  const side = ROW.icon + (hasFaces ? ROW.faceGap + ROW.face : 0);
  return 2 * ROW.padding + Math.max(main, side);
}
