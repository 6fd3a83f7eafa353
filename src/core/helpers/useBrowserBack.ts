import { CommonActions, type NavigationState, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { TABS_ID } from '../navigation/navigationService';

const isAdded = ({ history = [] }: NavigationState) => {
  const [below, top] = history.slice(-2) as { key?: string }[];
  return top?.key !== undefined && top.key === below?.key;
};

/**
 * Makes the browser's back button close a search or selection that covers a tab's list, instead of leaving the tab or
 * the app. For this the tab is added to the navigator's history a second time, so that "back" has an entry to remove.
 */
export function useBrowserBack(isOpen: boolean, close: () => void) {
  const tab = useNavigation().getParent(TABS_ID);
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen || !tab || Platform.OS !== 'web') return;
    const setHistory = (change: (history: unknown[]) => unknown[]) =>
      tab.dispatch((state) => CommonActions.reset({ ...state, history: change(state.history ?? []) }));

    setHistory((history) => [...history, ...history.slice(-1)]);
    const stopListening = tab.addListener('state', ({ data: { state } }) => {
      if (tab.isFocused() && !isAdded(state)) closeNow();
    });
    return () => {
      stopListening();
      if (isAdded(tab.getState())) setHistory((history) => history.slice(0, -1));
    };
  }, [isOpen, tab]);
}
