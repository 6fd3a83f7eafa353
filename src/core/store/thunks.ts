import { isAsyncThunkAction, type ThunkDispatch, type ThunkMiddleware, type UnknownAction } from '@reduxjs/toolkit';
import { logout, reset } from './lifecycle';

const isLifecycleAction = isAsyncThunkAction(logout, reset);

let era = 0;
/** Changes with each sign-out and each change of the workspace. */
export const getEra = () => era;

type Dispatch = ThunkDispatch<unknown, undefined, UnknownAction>;
type Work = Parameters<Dispatch>[0] & ((...args: unknown[]) => unknown);

/**
 * Lets functions be dispatched. Work that began before a sign-out or a change of the workspace
 * still runs to its end, and its caller gets the result. But the actions that it dispatches
 * are dropped: they hold data of another user or workspace.
 */
export const thunks: ThunkMiddleware = ({ dispatch, getState }) => {
  const run = (work: Work, startedIn: number): unknown => {
    const dispatchFromWork = (action: unknown) => {
      if (typeof action === 'function') return run(action as Work, startedIn);
      if (startedIn !== era && !isLifecycleAction(action)) return action;
      return dispatch(action as UnknownAction);
    };
    return work(dispatchFromWork, getState, undefined);
  };

  return (next) => (action) => {
    if (typeof action === 'function') return run(action as Work, era);
    // Count at the start of `logout` and `reset` and again at their end, because requests
    // that begin in between still use the old workspace.
    if (isLifecycleAction(action)) era += 1;
    return next(action);
  };
};
