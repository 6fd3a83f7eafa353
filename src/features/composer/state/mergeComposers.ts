import { isEqual } from '@/core/helpers/isEqual';
import { logout } from '@/core/store/lifecycle';
import { mergeDraft } from '../logic/mergeDraft';
import type { Composer, Sending } from './composer';
import { isEmpty } from './composerChanges';
import { composers, ownerChanged } from './composers';
import type { ComposersState } from './shelves';

type Shelf = Record<string, Composer>;

const isNothing = (value: unknown) => value === undefined || value === '' || isEqual(value, []);
const isSame = (a: unknown, b: unknown) => isEqual(a, b) || (isNothing(a) && isNothing(b));

/** Keeps the messages that only other tabs know. */
function mergeSending(mine: Sending[] = [], base: Sending[] = [], stored: Sending[] = []) {
  const known = new Set([...mine, ...base].map(({ id }) => id));
  return [...stored.filter(({ id }) => !known.has(id)), ...mine];
}

/**
 * Takes only the fields that have changed here: a conversation that is merely open in this tab changes too, while its
 * text is typed in another one.
 */
function mergeComposer(id: string, mine?: Composer, base?: Composer, stored?: Composer): Composer {
  const removed = Object.fromEntries(Object.keys(base ?? {}).map((name) => [name, undefined]));
  const changed = Object.entries({ ...removed, ...mine }).filter(
    ([name, value]) => !isSame(value, base?.[name as keyof Composer]),
  );
  const merged: Partial<Composer> = { ...stored, ...Object.fromEntries(changed) };
  if (merged.sending !== stored?.sending) merged.sending = mergeSending(mine?.sending, base?.sending, stored?.sending);
  const value = mergeDraft(mine?.value ?? '', base?.value ?? '', stored?.value ?? '');
  // Closing an empty composer removes its subject and its new conversation. A text typed in another tab still needs them.
  if (!mine && stored && value) Object.assign(merged, { subject: stored.subject, beginning: stored.beginning });
  return { ...merged, id, value };
}

function mergeShelves(mine: Shelf = {}, base: Shelf = {}, stored: Shelf = {}): Shelf {
  const merged = Object.keys({ ...stored, ...mine }).map((id) =>
    mine[id] === base[id] ? stored[id] : mergeComposer(id, mine[id], base[id], stored[id]),
  );
  return Object.fromEntries(merged.flatMap((one) => (one && !isEmpty(one) ? [[one.id, one]] : [])));
}

/** The composers as they are once this user has signed in, or after the sign-out. */
const passTo = (owner: string | undefined, state: ComposersState) =>
  composers.reducer(state, owner ? ownerChanged(owner) : logout.pending('', undefined));

/** Adds what was written in this browser tab since `base` to what all tabs have `stored`. */
export function mergeComposers(mine: ComposersState, base: ComposersState, stored: ComposersState): ComposersState {
  // One of the tabs may have signed out already. Nobody else may get the texts that the other one still writes.
  const [before, latest] = [passTo(mine.owner, base), passTo(mine.owner, stored)];
  const entities = mergeShelves(mine.entities, before.entities, latest.entities);
  const owners = Object.keys({ ...latest.others, ...mine.others });
  const others = owners.map((owner) => [
    owner,
    mergeShelves(mine.others?.[owner], before.others?.[owner], latest.others?.[owner]),
  ]);
  return { ...mine, ids: Object.keys(entities), entities, others: Object.fromEntries(others) };
}
