import { getEntries } from '../../sandbox/data/messages';
import { getCustomerName, getWorkspace, listOpen } from './inbox';

/** A text that no other message has, so that a search finds only this one. */
export const OLD_TEXT = 'Steht die grüne Lampe noch im Schaufenster?';

/** Puts this text into an old message of the longest open chat. */
export function writeOldMessage() {
  const workspace = getWorkspace();
  const { id, contactId } = listOpen()
    .filter(({ type }) => type !== 'MAIL')
    .reduce((a, b) => (getEntries(workspace, b.id).length > getEntries(workspace, a.id).length ? b : a));
  const entries = getEntries(workspace, id);
  const old = entries.slice(entries.length / 4).find((entry) => entry.timelineType === 'MESSAGE');
  if (!old) throw new Error('There is no old message');
  Object.assign(old, { payload: OLD_TEXT });
  return { conversationId: id, customer: getCustomerName(contactId) };
}
