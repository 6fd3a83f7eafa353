import { createNextState, SHOULD_AUTOBATCH, type StoreEnhancer, type UnknownAction } from '@reduxjs/toolkit';
import { Logger } from '../helpers/Logger';

type NewsAction = UnknownAction & { news: UnknownAction[] };

const isNews = ({ meta }: UnknownAction) => Boolean(Object(meta)[SHOULD_AUTOBATCH]);

/**
 * At most this many events are applied at once, so that it never takes long. A smaller number would cost more time in
 * all, since each change copies the tables. It would also often be reached by the events that arrive during a single
 * render, and the next frame would be late too.
 */
const MOST_AT_ONCE = 60;

/**
 * Applies live events together. Hundreds can arrive at once, and each change of a table copies the whole table. So
 * actions that are marked for batching wait until somebody reads the state or dispatches another action, and are then
 * applied as one change. `getState` therefore always includes them. `getSettledState` does not: use it to read what
 * live events never change.
 */
export const mergeNews: StoreEnhancer<{ getSettledState: () => unknown }> = (create) => (reducer, initialState) => {
  const reduceAll = ((state, action) => {
    if (!('news' in action) || !state) return reducer(state, action);
    return createNextState(state, (draft) => {
      for (const one of (action as unknown as NewsAction).news) {
        const next = reducer(draft as typeof state, one as typeof action);
        if (next !== draft) Object.assign(draft as object, next);
      }
    });
  }) as typeof reducer;
  const store = create(reduceAll, initialState);
  const dispatch = store.dispatch as (action: UnknownAction) => unknown;
  let waiting: UnknownAction[] = [];
  let isSettling = false;

  function settle() {
    if (waiting.length === 0) return;
    const news = waiting;
    waiting = [];
    isSettling = true;
    try {
      dispatch({ type: 'store/news', news });
    } catch {
      // Apply them one by one, so that an action that throws loses only
      // itself. `getState` must not throw because of it.
      for (const one of news)
        try {
          dispatch(one);
        } catch (error) {
          Logger.error('STORE', `${one.type} was not applied`, error);
        }
    }
    isSettling = false;
  }

  return {
    ...store,
    getSettledState: store.getState,
    // Do not notify while waiting actions are applied, because a mere `getState` can cause
    // that. Listeners are notified before the next frame.
    subscribe: (listener) => store.subscribe(() => !isSettling && listener()),
    getState() {
      settle();
      return store.getState();
    },
    dispatch: ((action: UnknownAction) => {
      if (isNews(action)) {
        waiting.push(action);
        if (waiting.length === MOST_AT_ONCE) settle();
        return action;
      }
      settle();
      return dispatch(action);
    }) as typeof store.dispatch,
  };
};
