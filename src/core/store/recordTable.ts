import { type Comparer, current, type Draft, type EntityState, isDraft } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';

/**
 * Something that happens to a record: news from the platform or a change by the user. `type` selects the function in
 * `steps` that applies it. `result` is the platform's answer to a change, once there is one.
 */
type Step = { type: string; argument: unknown; result?: unknown };

/** A change that the user has made and whose outcome is not known yet. */
export type Change = Step & {
  requestId: string;
  ids: string[];
  /** Ids of records for which different news arrived while the change was being sent. */
  disputed?: string[];
  /**
   * Set when the request ended without a clear outcome, such as a time-out: the ids of the loads that ran at that
   * moment. Their answers may be older than the change, so only a later load can tell the outcome.
   */
  isUnknownTo?: string[];
};

/**
 * A table of records as the user sees them: the platform's state with the user's running changes applied to it.
 *
 * - A shown record is the latest known state on the platform, plus the changes in the order in which the user made them.
 *   If the platform refuses a change, it is no longer applied. So nothing has to be undone, and no older value stored.
 * - An answer is as old as its request. Everything that has happened since then is applied to the answer again.
 *
 * `ids` and `entities` contain the shown records.
 */
export type Records<Row> = EntityState<Row, string> & {
  /**
   * The latest state on the platform of records that the user is changing. Null: the platform does not have the record.
   */
  told: Record<string, Row | null>;
  /** In the order in which the user made them. */
  changes: Change[];
  /** The running loads in their order, each with everything that has happened to records since it began. */
  loads: { requestId: string; since: Record<string, Step[]> }[];
};

// Converts an Immer draft into a plain value. Drafts are slow to read, and a
// draft must not be stored inside another record.
export const plain = <Value>(value: Value): Value =>
  isDraft(value) ? (current(value as Draft<Value>) as Value) : value;

type Options<Row> = { sortComparer?: Comparer<Row>; comesWhole: boolean; merge: (known: Row, news: Row) => Row };

/** Keeps the shown records: after each step it applies the user's running changes to the platform's state again. */
export function createRecordTable<Row extends object>({ sortComparer, comesWhole, merge }: Options<Row>) {
  type Table = Records<Row>;

  /** How each type of step changes a record. `addChange` and `defineNews` add further types. */
  const steps: Record<string, (row: Row | undefined, step: Step) => Row | undefined> = {
    tell: (row, { argument }) => row && { ...row, ...(argument as Partial<Row>) },
    add: (row, { argument }) => (row ? merge(row, argument as Row) : (argument as Row)),
    addNew: (row, { argument }) => row ?? (argument as Row),
    // Not `merge`, which keeps what looks newer: the record can have become older, as when its latest note was deleted.
    answer: (row, { argument }) => (comesWhole ? (argument as Row) : { ...row, ...(argument as Row) }),
    remove: () => undefined,
  };
  const take = (row: Row | undefined, step: Step) => steps[step.type]?.(row, step);

  /** The index at which the row belongs. A binary search, because sorting thousands of rows again takes too long. */
  function getPlace(table: Table, ids: string[], row: Row) {
    let [low, high] = [0, ids.length];
    while (sortComparer && low < high) {
      const middle = (low + high) >> 1;
      if (sortComparer(row, plain(table.entities[ids[middle] ?? '']) as Row) < 0) high = middle;
      else low = middle + 1;
    }
    return high;
  }

  function insertId(table: Table, id: string, row: Row) {
    const ids = [...plain(table.ids)];
    ids.splice(getPlace(table, ids, row), 0, id);
    table.ids = ids;
  }

  function removeId(table: Table, id: string) {
    const ids = [...plain(table.ids)];
    ids.splice(ids.indexOf(id), 1);
    table.ids = ids;
  }

  /** Unchanged parts stay the same objects, so that components do not render again. */
  function update(table: Table, id: string, shown: Row, row: Row) {
    const before = plain(shown);
    const next = replaceEqualDeep(before, row);
    if (next === before) return;
    if (sortComparer?.(before, next)) {
      removeId(table, id);
      insertId(table, id, next);
    }
    // Assign the fields one by one. If the record were replaced by a new object, Immer would search the whole table at
    // the end of the reducer.
    for (const field of Object.keys(shown)) if (!(field in next)) delete shown[field as keyof Row];
    Object.assign(shown, next);
  }

  /** Adds, updates or removes a shown record. */
  function show(table: Table, id: string, row: Row | undefined) {
    const shown = table.entities[id];
    if (shown && row) update(table, id, shown, row);
    else if (shown) {
      removeId(table, id);
      delete table.entities[id];
    } else if (row) {
      insertId(table, id, row);
      table.entities[id] = row;
    }
  }

  const getChanges = (table: Table, id: string) => plain(table.changes).filter(({ ids }) => ids.includes(id));

  const getTold = (table: Table, id: string): Row | undefined =>
    plain(id in table.told ? (table.told[id] ?? undefined) : table.entities[id]);

  function setTold(table: Table, id: string, told: Row | undefined) {
    const changes = getChanges(table, id);
    if (changes.length > 0) table.told[id] = told ?? null;
    else delete table.told[id];
    show(table, id, changes.reduce(take, told));
  }

  const note = ({ since }: Table['loads'][number], id: string, step: Step) => {
    since[id] ??= [];
    since[id].push(step);
  };

  function happen(table: Table, id: string, step: Step) {
    for (const load of table.loads) note(load, id, step);
    setTold(table, id, take(getTold(table, id), step));
  }

  return { steps, take, getChanges, getTold, setTold, note, happen };
}

export type RecordTable<Row extends object> = ReturnType<typeof createRecordTable<Row>>;
