import { useAppSelector } from '@/core/store/store';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { useClosableSearch } from '../hooks/useClosableSearch';
import { getSearchText } from '../state/search';
import { SearchTabs } from './SearchTabs';

/** The results of the inbox search. */
export function InboxSearch() {
  useClosableSearch();
  return (
    <FocusReturn>
      <SearchTabs text={useAppSelector(getSearchText)} />
    </FocusReturn>
  );
}
