/*
 * Checks that cancelling the alert about a failed load of the chats leads back to the main screen.
 */
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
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

test('cancelling the error of a load leads to the inbox', async () => {
  // Several failures in a row, because after a single one a repeated request could succeed and no
  // alert would appear.
  platform.control.fault({ request: 'GET /teamchat/v1/chats', status: 500, times: 9 });
  const { open, routes } = renderRoutes({ Overview });
  await open('Overview');
  await answerAlert('first');
  expect(routes()).toEqual(['Main']);
});
