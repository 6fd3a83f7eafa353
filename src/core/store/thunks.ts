import { isAsyncThunkAction, type ThunkDispatch, type ThunkMiddleware, type UnknownAction } from '@reduxjs/toolkit';
import { logout, reset } from './lifecycle';

const isLifecycleAction = isAsyncThunkAction(logout, reset);

let era = 0;
/** Another one after each sign-out and each switch of the workspace. */
export const getEra = () => era;

type Dispatch = ThunkDispatch<unknown, undefined, UnknownAction>;
type Work = Parameters<Dispatch>[0] & ((...args: unknown[]) => unknown);

/**
 * Lets functions be dispatched. Whatever was started before a sign-out or a workspace switch runs to its end and
 * settles for its caller, but nothing that it dispatches afterwards reaches a slice: the answer belongs to another
 * person or company.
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
    // At the start and at the end: what begins in between still carries the old workspace.
    if (isLifecycleAction(action)) era += 1;
    return next(action);
  };
};
