import type { InboxConversation } from '../state/types';

type Field = keyof InboxConversation;
/** Fields by conversation; "id" stands for the record as such, which was added or removed. */
export type Touched = Record<string, Field[]>;

/**
 * Which changes and loads overlap. An answer can be older than a change that it arrives after, so a load leaves alone
 * whatever was changed while it was under way. Both are kept under the id of their request.
 */
export type Overlaps = {
  /** What the changes under way have touched. */
  changes: Record<string, Touched>;
  /** What was touched while a load was under way. */
  loads: Record<string, Touched>;
};

export const NO_OVERLAPS: Overlaps = { changes: {}, loads: {} };

function add(touched: Touched, more: Touched) {
  for (const [id, fields] of Object.entries(more)) touched[id] = [...(touched[id] ?? []), ...fields];
}

/** For changes that are complete at once. */
export function noteTouch({ loads }: Overlaps, ids: string[], fields: Field[]) {
  for (const load of Object.values(loads)) add(load, Object.fromEntries(ids.map((id) => [id, fields])));
}

export function beginChange(overlaps: Overlaps, requestId: string, ids: string[], fields: Field[]) {
  overlaps.changes[requestId] = Object.fromEntries(ids.map((id) => [id, fields]));
  noteTouch(overlaps, ids, fields);
}

export function endChange({ changes }: Overlaps, requestId: string) {
  delete changes[requestId];
}

export function beginLoad({ changes, loads }: Overlaps, requestId: string) {
  const touched: Touched = {};
  for (const change of Object.values(changes)) add(touched, change);
  loads[requestId] = touched;
}

/** Tells what the load's answer must leave alone. */
export function endLoad({ loads }: Overlaps, requestId: string): Touched {
  const touched = loads[requestId] ?? {};
  delete loads[requestId];
  return touched;
}
