import { act, waitFor } from '@testing-library/react';
import { searchTokens } from '@/core/api/searchTokens';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getSearchToken } from '../state/actions';
import { getAnsweredSearch, getTypesenseToken } from '../state/search';
import { useSearch } from './useSearch';

beginWithPlatform();

let search: ReturnType<typeof useSearch>;
function Search() {
  search = useSearch('inbox', 'liefer');
  return null;
}
const Chat = () => null;

test('further results load after the return if a result was opened while they were loading', async () => {
  Object.assign(searchTokens, {
    get: () => getTypesenseToken(store.getState()),
    renew: () => store.dispatch(getSearchToken()).unwrap(),
  });
  await store.dispatch(getUserProfile());
  const screens = renderRoutes({ Search, Chat });
  await screens.open('Search');
  await waitFor(() => expect(search.status).toBe('found'));

  platform.control.fault({ request: 'POST /search/multi_search', delay: 300 });
  act(() => void search.next());
  await screens.open('Chat');
  await act(async () => goBack());
  await waitFor(() => expect(getAnsweredSearch(store.getState(), 'inbox')?.page).toBe(2));
});
