import type { LocalAttachment } from '@/model/files';
import { toLightText } from '@/model/richText';
import type { TimelineObject } from '@/model/timeline';
import { isOnItsWay, type Sending } from '../state/composer';

/** In ms. The clocks of the phone and the platform may differ by this much. */
export const CLOCK_TOLERANCE = 60_000;

/** An entry that the signed-in user has written, as the platform has stored it. */
export type Arrival = {
  id: string;
  text: string;
  fileNames: readonly string[];
  at: string;
  /** The conversation of the entry. A first message learns its conversation from it. */
  conversationId?: string;
  /** The whole entry, to be added to a timeline that does not have it yet. */
  entry?: TimelineObject;
};

type SentFile = Pick<LocalAttachment, 'name' | 'variant'>;

type Sent = {
  id: string;
  text: string;
  files: readonly SentFile[];
  after: string;
  /** Ids of entries that are known to be other messages. */
  claimed?: readonly string[];
};

/**
 * Whether the entry has this file. The platform can keep names as uploads encode them: browsers encode only the `"`,
 * phones nearly everything. It chooses the names of GIFs itself.
 */
export const hasFile = ({ fileNames }: Pick<Arrival, 'fileNames'>, { name, variant }: SentFile) =>
  variant === 'giphy'
    ? fileNames.some((stored) => stored.endsWith('.gif'))
    : [name, name.replaceAll('"', '%22'), encodeURIComponent(name)].some((sent) => fileNames.includes(sent));

const isSame = ({ text, files }: Sent, arrival: Arrival) =>
  text.trim()
    ? toLightText(arrival.text) === toLightText(text)
    : !arrival.text && files.some((file) => hasFile(arrival, file));

/**
 * Finds the messages being sent that the platform already has. Returns their ids with those of the entries. The same
 * text can be sent twice, so entries from before Send was pressed do not count, and each entry matches only one
 * message.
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

/** The messages being sent that are not among the arrivals yet. */
export function getUnderWay<One extends Sent & Pick<Sending, 'status'>>(
  sendings: readonly One[],
  getArrivals: () => readonly Arrival[],
): One[] {
  const open = sendings.filter(isOnItsWay);
  if (open.length === 0) return open;
  const there = matchArrivals(open, getArrivals());
  return open.filter(({ id }) => !there.has(id));
}
