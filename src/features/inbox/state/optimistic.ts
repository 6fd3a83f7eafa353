import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { createAppThunk } from '@/core/store/store';
import { beginChange, endChange } from '../logic/overlaps';
import type { InboxState } from './inbox';
import { placeConversations } from './tables';
import type { InboxConversation } from './types';

export type Builder = ActionReducerMapBuilder<InboxState>;
export type AppThunk<Result, Argument> = ReturnType<typeof createAppThunk<Result, Argument>>;
type Patch = Partial<InboxConversation>;

/** Changes a stored conversation. Only a new activity moves it, so that everything else is spared the sorting. */
export function patch({ conversations }: InboxState, id: string, changes: Patch) {
  const stored = conversations.entities[id];
  if (!stored) return;
  if ('lastActivity' in changes) placeConversations(conversations, [{ ...stored, ...changes }]);
  else Object.assign(stored, changes);
}

type OptimisticChange<Result, Argument> = {
  /** The fields that it touches. */
  fields: (keyof InboxConversation)[];
  ids: (argument: Argument) => (string | undefined)[];
  apply: (stored: InboxConversation, argument: Argument) => Patch;
  /** What each conversation gets back after a failure. */
  undo: (argument: Argument) => (InboxConversation | undefined)[];
  /** What the platform's answer adds. */
  confirm?: (result: Result, argument: Argument) => InboxConversation;
};

/** Shows the change at once, and takes it back when the platform refuses. */
export function addOptimisticChange<Result, Argument>(
  builder: Builder,
  thunk: AppThunk<Result, Argument>,
  { fields, ids, apply, undo, confirm }: OptimisticChange<Result, Argument>,
) {
  builder
    .addCase(thunk.pending, (state, { meta }) => {
      const touched = ids(meta.arg).filter((id) => id !== undefined);
      beginChange(state.overlaps, meta.requestId, touched, fields);
      for (const id of touched) {
        const stored = state.conversations.entities[id];
        if (stored) patch(state, id, apply(stored, meta.arg));
      }
    })
    .addCase(thunk.fulfilled, (state, { meta, payload }) => {
      endChange(state.overlaps, meta.requestId);
      const confirmed = confirm?.(payload, meta.arg);
      if (confirmed) patch(state, confirmed.id, confirmed);
    })
    .addCase(thunk.rejected, (state, { meta }) => {
      endChange(state.overlaps, meta.requestId);
      for (const before of undo(meta.arg))
        if (before) patch(state, before.id, Object.fromEntries(fields.map((field) => [field, before[field]])));
    });
}
