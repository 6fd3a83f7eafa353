import { useSyncExternalStore } from 'react';
import type { TabRoute } from '@/core/navigation/types';
import { createListeners } from '@/platform/createListeners';

type Presses = Record<TabRoute, number>;

let state: Presses = { Home: 0, 'Team Chat': 0, Reviews: 0, Profile: 0 };
const { subscribe, notify } = createListeners();

/** Counts one press. */
function toggle(route: TabRoute) {
  state = { ...state, [route]: state[route] + 1 };
  notify();
}

/** The number of times that a tab was pressed. Its icon is animated whenever this changes. */
export const useTabPressLogger = Object.assign(
  (route: TabRoute) => useSyncExternalStore(subscribe, () => state[route]),
  { toggle },
);
