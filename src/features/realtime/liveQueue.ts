import { isAction, SHOULD_AUTOBATCH, type UnknownAction } from '@reduxjs/toolkit';
import { forgetAnswers } from '@/core/api/responseCache';
import { type AppDispatch, type RootState, store } from '@/core/store/store';

/** What an event makes of the state. Nothing may wait in it: the next event would be applied before this one. */
export type LiveChange = (dispatch: AppDispatch, getState: () => RootState) => void;

const inOneFrame = (action: UnknownAction) => ({
  ...action,
  meta: { ...Object(action.meta), [SHOULD_AUTOBATCH]: true },
});

/**
 * The one way by which live events reach the store: at once, and in the order in which they have come. The screens hear
 * of all events of a frame as of one change. What the platform answered before an event is not reused after it.
 */
export function applyLive(change: LiveChange) {
  forgetAnswers();
  store.dispatch((dispatch, getState) => {
    const dispatchLive = (action: unknown) =>
      dispatch((isAction(action) ? inOneFrame(action) : action) as UnknownAction);
    change(dispatchLive as AppDispatch, getState);
  });
}
