import { toLightText } from '@/model/richText';
import type { TimelineObject } from '@/model/timeline';

/** An entry of the signed-in person, as the platform has it. */
export type Arrival = {
  id: string;
  text: string;
  fileNames: readonly string[];
  at: string;
  /** Where it was found: a message may have begun a conversation. */
  conversationId?: string;
  /** For the timeline, which may not know it yet. */
  entry?: TimelineObject;
};

type Sent = {
  id: string;
  text: string;
  files: readonly { name: string }[];
  after: string;
  /** Entries that belong to others. */
  claimed?: readonly string[];
};

const isSame = ({ text, files }: Sent, arrival: Arrival) =>
  text.trim()
    ? toLightText(arrival.text) === toLightText(text)
    : !arrival.text && files.some(({ name }) => arrival.fileNames.includes(name));

/**
 * Which of the messages on their way are there by now: the id of each with that of its entry. An entry that was there
 * before the press is another one, and each counts for one message: the same words can be sent twice.
 */
export function matchArrivals(sendings: readonly Sent[], arrivals: readonly Arrival[]): Map<string, string> {
  const left = [...arrivals].sort((a, b) => Date.parse(a.at) - Date.parse(b.at));
  const found = new Map<string, string>();
  for (const sending of sendings) {
    const isFree = ({ id, at }: Arrival) =>
      Date.parse(at) > Date.parse(sending.after) && !sending.claimed?.includes(id);
    const index = left.findIndex((one) => isFree(one) && isSame(sending, one));
    const [arrival] = index < 0 ? [] : left.splice(index, 1);
    if (arrival) found.set(sending.id, arrival.id);
  }
  return found;
}

/** Those of a composer's messages that are on their way, and not yet among the entries that the platform has told. */
export function getUnderWay<One extends Sent & { status: string }>(
  sendings: readonly One[],
  getArrivals: () => readonly Arrival[],
): One[] {
  const open = sendings.filter(({ status }) => status === 'underWay' || status === 'unsure');
  if (open.length === 0) return open;
  const there = matchArrivals(open, getArrivals());
  return open.filter(({ id }) => !there.has(id));
}
