import { createNextState, SHOULD_AUTOBATCH, type StoreEnhancer, type UnknownAction } from '@reduxjs/toolkit';
import { Logger } from '../helpers/Logger';

type NewsAction = UnknownAction & { news: UnknownAction[] };

const isNews = ({ meta }: UnknownAction) => Boolean(Object(meta)[SHOULD_AUTOBATCH]);

/** So many are applied in a few milliseconds. */
const MOST = 24;

/**
 * Live events can come by the hundred, and each change of a table copies the table. So actions that are marked for
 * batching wait until somebody looks at the state or changes it, and are one change then. Nobody can tell the difference;
 * `getSettledState` is for those who look at what live events never change, and need not end the waiting.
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
      // One that cannot be applied must not take the others with it, nor whoever has only looked.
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
    // Whoever listens hears of news before the next drawing, and never because somebody has looked.
    subscribe: (listener) => store.subscribe(() => !isSettling && listener()),
    getState() {
      settle();
      return store.getState();
    },
    dispatch: ((action: UnknownAction) => {
      if (isNews(action)) {
        waiting.push(action);
        if (waiting.length === MOST) settle();
        return action;
      }
      settle();
      return dispatch(action);
    }) as typeof store.dispatch,
  };
};
