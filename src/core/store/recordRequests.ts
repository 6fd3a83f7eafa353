import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';
import { isOutcomeUnknown } from '../api/errors';
import { type Change, plain, type Records, type RecordTable } from './recordTable';
import type { createAppThunk } from './store';

export type Thunk<Result, Argument> = ReturnType<typeof createAppThunk<Result, Argument>>;

/** Follows the requests of a table: loads, and the changes that the user makes. */
export function createRecordRequests<Row extends object>({
  steps,
  take,
  getChanges,
  getTold,
  setTold,
  happen,
}: RecordTable<Row>) {
  type Table = Records<Row>;

  /**
   * Whether an earlier change that is still running would hide this one if this
   * one were now applied to the platform's state.
   */
  function isOvertaking(table: Table, { requestId, ...change }: Change, id: string) {
    const others = getChanges(table, id).filter((one) => one.requestId !== requestId);
    const shown = plain(table.entities[id]);
    return replaceEqualDeep(shown, others.reduce(take, take(getTold(table, id), change))) !== shown;
  }

  /**
   * Ends a change. If it is unclear what the platform now has, the change stays
   * visible until the record has been loaded again.
   */
  function endChange(
    table: Table | undefined,
    requestId: string,
    outcome: 'done' | 'refused' | 'unknown',
    answer: object = {},
  ) {
    const changes = plain(table?.changes ?? []);
    const change = changes.find((one) => one.requestId === requestId);
    if (!table || !change) return;
    const isUnsure = (id: string) =>
      outcome === 'unknown' ||
      (outcome === 'done' && (change.disputed?.includes(id) || isOvertaking(table, change, id)));
    const unsure = change.ids.filter(isUnsure);
    const isUnknownTo = table.loads.map((load) => load.requestId);
    const left = unsure.length > 0 ? [{ ...change, ...answer, ids: unsure, isUnknownTo }] : [];
    table.changes = changes.flatMap((one) => (one === change ? left : one));

    const { type, argument } = change;
    for (const id of change.ids.filter((one) => !unsure.includes(one)))
      if (outcome === 'done') happen(table, id, { type, argument, ...answer });
      else setTold(table, id, getTold(table, id));
  }

  /** Whether the answer of the given load may be older than the change's end. */
  const isOpenTo =
    (requestId: string) =>
    ({ isUnknownTo }: Change) =>
      !isUnknownTo || isUnknownTo.includes(requestId);

  /** Removes changes with an unknown outcome from a record that was loaded after them: the answer shows the outcome. */
  function settle(table: Table, id: string, requestId = '') {
    const isOpen = isOpenTo(requestId);
    if (getChanges(table, id).every(isOpen)) return;
    table.changes = plain(table.changes)
      .map((change) => (isOpen(change) ? change : { ...change, ids: change.ids.filter((one) => one !== id) }))
      .filter(({ ids }) => ids.length > 0);
  }

  return {
    settle,

    /**
     * Whether the record was changed since the load began. If so, the answer may lack the record although it exists.
     */
    isNews: (table: Table, requestId: string, id: string) =>
      getChanges(table, id).some(isOpenTo(requestId)) ||
      table.loads.some((load) => load.requestId === requestId && id in load.since),

    /** The shown record without the changes whose outcome is unknown: what the user may have to change again. */
    getWithoutUnsure(table: Table, id: string): Row | undefined {
      const changes = getChanges(table, id);
      const certain = changes.filter(({ isUnknownTo }) => !isUnknownTo);
      return certain.length < changes.length ? certain.reduce(take, getTold(table, id)) : table.entities[id];
    },

    /** Changes with an unknown outcome. Their records have to be loaded again, see `askAgain`. */
    getUnsure: ({ changes }: Table) => changes.filter(({ isUnknownTo }) => isUnknownTo),

    /**
     * Records when the load begins and ends. The slice itself calls `answer` in its `fulfilled` case, because one
     * answer can contain records of several tables.
     */
    addLoad<State, Result, Argument>(
      builder: ActionReducerMapBuilder<State>,
      load: Thunk<Result, Argument>,
      getTables: (state: Draft<State>, argument: Argument) => Table | Table[],
    ) {
      type Action = { meta: { arg: Argument; requestId: string } };
      const end = (state: Draft<State>, { meta }: Action) => {
        for (const table of [getTables(state, meta.arg)].flat())
          table.loads = table.loads.filter(({ requestId }) => requestId !== meta.requestId);
      };
      builder
        .addMatcher(load.pending.match, (state, { meta }) => {
          for (const table of [getTables(state, meta.arg)].flat())
            table.loads.push({ requestId: meta.requestId, since: {} });
        })
        .addMatcher(load.fulfilled.match, end)
        .addMatcher(load.rejected.match, end);
    },

    /**
     * Shows a change at once and ends it with the thunk. `apply` must return the wanted values ("highlighted: true")
     * and never toggle the current ones, because it runs again after news and may meet a record that already has the
     * change. It returns null to remove the record. `confirm` gets the record without the change, and adds values
     * from the platform's answer. If `getTable` returns undefined, nothing happens.
     * The slice also has to call `askAgain`: a change whose answer was lost would otherwise stay on screen for ever.
     */
    addChange<State, Result, Argument>(
      builder: ActionReducerMapBuilder<State>,
      thunk: Thunk<Result, Argument>,
      getTable: (state: Draft<State>, argument: Argument) => Table | undefined,
      change: {
        getIds: (argument: Argument, table: Table) => string[];
        apply: (row: Row, argument: Argument) => Partial<Row> | null;
        confirm?: (row: Row, result: Result, argument: Argument) => Partial<Row> | undefined;
      },
    ) {
      const type = thunk.typePrefix;
      steps[type] = (row, step) => {
        const argument = step.argument as Argument;
        const facts = row && change.apply(row, argument);
        if (!facts) return undefined;
        const confirmed = 'result' in step && change.confirm?.(row, step.result as Result, argument);
        return { ...row, ...facts, ...confirmed };
      };
      builder
        .addMatcher(thunk.pending.match, (state, { meta: { arg, requestId } }) => {
          const table = getTable(state, arg);
          if (!table) return;
          const ids = change.getIds(arg, table);
          table.changes.push({ type, requestId, ids, argument: arg });
          for (const id of ids) setTold(table, id, getTold(table, id));
        })
        .addMatcher(thunk.fulfilled.match, (state, { payload, meta: { arg, requestId } }) =>
          endChange(getTable(state, arg), requestId, 'done', { result: payload }),
        )
        .addMatcher(thunk.rejected.match, (state, { payload, meta: { arg, requestId } }) =>
          endChange(getTable(state, arg), requestId, isOutcomeUnknown(payload) ? 'unknown' : 'refused'),
        );
    },
  };
}
