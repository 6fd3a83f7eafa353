import { useBackKey } from '@/core/helpers/useBackKey';
import { useBrowserBack } from '@/core/helpers/useBrowserBack';
import { store, useAppSelector } from '@/core/store/store';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { getSearchText, setIsSearchActive } from '../state/search';
import { SearchTabs } from './SearchTabs';

const close = () => {
  store.dispatch(setIsSearchActive(false));
  return true;
};

/** The results of the inbox search. */
export function InboxSearch() {
  useBackKey(close);
  useBrowserBack(true, close);
  return (
    <FocusReturn>
      <SearchTabs text={useAppSelector(getSearchText)} />
    </FocusReturn>
  );
}
