import { combineReducers } from '@reduxjs/toolkit';
import { root } from '@/core/store/store';
import { type ManualState, manual } from './manual';
import { type PendingState, pending } from './pending';
import { type RunsState, runs } from './runs';

/** Automations: three tables under one key of the store. */
export const workflows = {
  reducerPath: 'workflows' as const,
  reducer: combineReducers({ runs: runs.reducer, pending: pending.reducer, manual: manual.reducer }),
  injectInto: (store: typeof root) => store.inject(workflows),
};

workflows.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    workflows: { runs: RunsState; pending: PendingState; manual: ManualState };
  }
}
