/*
 * Picks and sorts the conversations for a list request. All filters are read and checked first, so
 * an unknown id or a forbidden inbox refuses the request before any record is looked at. One pass
 * then keeps the records that match every given filter and that the member may see. A filter that
 * is not given lets all records through.
 */
import { ConversationStatus, ConversationType } from '../../src/model/conversation';
import { SortByFilter, type SortByFilterValue } from '../../src/model/filters';
import { maySeeConversation } from '../data/access';
import { getActivityMoment } from '../data/lastActivity';
import type { ConversationRecord } from '../data/world';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';
import { find, findInbox, findMember } from './find';

const words = ['OWN', 'UNASSIGNED', 'ALL'] as const;

/** Values such as "OWN" are one filter, ids of colleagues another. Both have to match. */
function toAssignmentTest(call: Call): (record: ConversationRecord) => boolean {
  const { query, member } = call;
  const asked = query.list('assigned');
  // Splits the list in two: "OWN" and a colleague's id give chosen = ["OWN"] and memberIds with
  // that id. Such a request finds only conversations that are assigned to both the member and the
  // colleague.
  const chosen = words.filter((word) => asked.includes(word));
  const memberIds = asked.filter((one) => !words.some((word) => word === one));
  for (const id of memberIds) findMember(call, id);
  // Several words widen the result: "OWN" with "UNASSIGNED" finds the member's conversations and
  // those of nobody.
  const isChosen = ({ assignedUserIds }: ConversationRecord) =>
    chosen.length === 0 ||
    chosen.includes('ALL') ||
    (chosen.includes('OWN') && assignedUserIds.includes(member.id)) ||
    (chosen.includes('UNASSIGNED') && assignedUserIds.length === 0);
  // One of the colleagues is enough; the conversation need not be assigned to all of them.
  const isTheirs = ({ assignedUserIds }: ConversationRecord) =>
    memberIds.length === 0 || memberIds.some((id) => assignedUserIds.includes(id));
  return (record) => isChosen(record) && isTheirs(record);
}

/** Compares two times for sorting. Conversations without one are last in both directions. */
const byTime = (a: string | null, b: string | null, isLatestFirst = false) => {
  if (a === b) return 0;
  // Missing times are handled before the direction is looked at, so isLatestFirst has no effect on
  // them.
  if (!a) return 1;
  if (!b) return -1;
  // Reads as (a < b) === isLatestFirst. If a is 09:00 and b is 10:00, the result is -1 by default,
  // which puts a first, and 1 with isLatestFirst, which puts b first.
  return a < b === isLatestFirst ? 1 : -1;
};
const newest = (a: ConversationRecord, b: ConversationRecord) =>
  byTime(getActivityMoment(a.lastActivity), getActivityMoment(b.lastActivity), true);

const orders: Record<SortByFilterValue, (a: ConversationRecord, b: ConversationRecord) => number> = {
  NEWEST: newest,
  OLDEST: (a, b) => newest(b, a),
  // byTime gives 0 for equal times and for two missing ones, and then the latest activity decides.
  LONGEST_WAITING: (a, b) => byTime(a.waitingSince, b.waitingSince) || newest(a, b),
  SNOOZED_UNTIL: (a, b) => byTime(a.snoozedUntil, b.snoozedUntil) || newest(a, b),
  SNOOZED_UNTIL_DESC: (a, b) => byTime(a.snoozedUntil, b.snoozedUntil, true) || newest(a, b),
};

/** The conversations that match the query, in its order. */
export function selectConversations(call: Call): ConversationRecord[] {
  const { query, workspace, member } = call;
  const inboxId = query.text('inboxId');
  if (inboxId && !member.inboxIds.includes(findInbox(call, inboxId).id))
    throw new Refusal(403, `You have no access to inbox "${inboxId}"`);
  const labels = query.list('labels');
  for (const id of labels) find(workspace.labels, id, 'label');
  // Three cases: undefined means no filter, while false keeps only conversations that are not
  // highlighted.
  const isHighlighted = query.flag('highlighted');
  const readStatus = query.oneOf('readStatus', ['READ', 'UNREAD']);
  const status = query.oneOf('status', Object.values(ConversationStatus));
  const types = query.listOf('types', Object.values(ConversationType));
  const order = orders[query.oneOf('sorting', Object.values(SortByFilter)) ?? 'NEWEST'];
  const isAssigned = toAssignmentTest(call);

  // The spread makes a new array, so the sort does not touch the stored map. One shared label is
  // enough for a match. For READ the test becomes "unreadCount > 0 is false", so it keeps the
  // records with a count of 0.
  return [...workspace.conversations.values()]
    .filter(
      (record) =>
        (!status || record.status === status) &&
        (!inboxId || record.inboxId === inboxId) &&
        (types.length === 0 || types.includes(record.type)) &&
        (labels.length === 0 || labels.some((id) => record.labelIds.includes(id))) &&
        (isHighlighted === undefined || record.highlighted === isHighlighted) &&
        (!readStatus || record.unreadCount > 0 === (readStatus === 'UNREAD')) &&
        isAssigned(record) &&
        maySeeConversation(member, record),
    )
    .sort(order);
}
