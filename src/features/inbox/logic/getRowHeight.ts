import type { PresentationOptions } from '@/core/session/GlobalAppContext';
import type { InboxConversation } from '../state/types';

/** Heights and paddings of a row's parts, in points. The row's styles use the same values, so that both agree. */
export const ROW = {
  padding: 14,
  icon: 32,
  /** The picture of an assigned user. */
  face: 20,
  top: 22,
  line: 20,
  gap: 5,
  faceGap: 8,
  /** The least height of what is below the name, if there are pictures of assigned users beside it. */
  leastDetails: 40,
};

/** At most about so many rows are visible at a time. */
export const ROWS_IN_SIGHT = 12;

/**
 * The height of a row. Given to the list, it saves measuring each row while scrolling. It is right only because the
 * row's texts ignore the text size that is set on the phone, see `PlainText`.
 */
export function getRowHeight({ labels, assignedUsers }: InboxConversation, options: PresentationOptions) {
  const { showAssigneesInConversationList: withUsers, showInboxesInConversationList: withInbox } = options;
  const hasFaces = withUsers && Boolean(assignedUsers?.length);
  const hasLabels = options.showLabelsInConversationList && Boolean(labels?.length);
  const lines = 1 + Number(Boolean(withInbox)) + Number(hasLabels);
  const details = lines * ROW.line + (lines - 1) * ROW.gap;
  const main = ROW.top + ROW.gap + (hasFaces && !withInbox ? Math.max(details, ROW.leastDetails) : details);
  const side = ROW.icon + (hasFaces ? ROW.faceGap + ROW.face : 0);
  return 2 * ROW.padding + Math.max(main, side);
}
