import { useBackKey } from '@/core/helpers/useBackKey';
import { useBrowserBack } from '@/core/helpers/useBrowserBack';
import { store } from '@/core/store/store';
import { setIsSearchActive } from '../state/search';

const close = () => {
  store.dispatch(setIsSearchActive(false));
  return true;
};

/** Closes the open search with the phone's back key and the browser's back button. Returns the function that does so. */
export function useClosableSearch() {
  useBackKey(close);
  useBrowserBack(true, close);
  return close;
}
