import { isAction, SHOULD_AUTOBATCH, type UnknownAction } from '@reduxjs/toolkit';
import { forgetAnswers } from '@/core/api/responseCache';
import { type AppDispatch, type RootState, store } from '@/core/store/store';

/**
 * The change that an event makes. It must dispatch at once: after an `await` the next event would be applied first.
 * Events can arrive twice, in the wrong order, and after an answer that already contains their change.
 */
export type LiveChange = (dispatch: AppDispatch, getState: () => RootState) => void;

const inOneFrame = (action: UnknownAction) => ({
  ...action,
  meta: { ...Object(action.meta), [SHOULD_AUTOBATCH]: true },
});

/**
 * All live events about data of the platform must change the store through this function. It applies them at once, in
 * the order of their arrival. The screens render once for all events of a frame. It also clears the cached answers,
 * since they may be older than the event.
 */
export function applyLive(change: LiveChange) {
  forgetAnswers();
  store.dispatch((dispatch, getState) => {
    const dispatchLive = (action: unknown) =>
      dispatch((isAction(action) ? inOneFrame(action) : action) as UnknownAction);
    change(dispatchLive as AppDispatch, getState);
  });
}
