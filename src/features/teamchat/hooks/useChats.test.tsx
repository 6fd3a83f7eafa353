import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import { store } from '@/core/store/store';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getOverviewChats } from '../state/chatActions';
import { useChats } from './useChats';

beginAnew();

function Chats() {
  useChats();
  return null;
}
const Overview = () => (
  <GlobalAppContextProvider>
    <Chats />
  </GlobalAppContextProvider>
);

test.each([
  ['leads away from an overview without chats', false, ['Main']],
  ['leaves the chats of an earlier load on screen', true, ['Main', 'Overview']],
])('cancelling the error of a load %s', async (_, isLoaded, left) => {
  if (isLoaded) await store.dispatch(getOverviewChats());
  platform.control.fault({ request: 'GET /teamchat/v1/chats', status: 500, times: 9 });
  const { open, routes } = renderRoutes({ Overview });
  await open('Overview');
  await answerAlert('first');
  expect(routes()).toEqual(left);
});
