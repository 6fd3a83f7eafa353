/*
 * Starts chats from various screens and compares the navigation state before and after, to show
 * that `startChat` neither stacks chats nor rebuilds one that is open.
 */
import '@/core/store/account/account';
import { beginAnew } from '@/core/api/testing/platform';
import { navigate, navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { renderScreens } from '../../../../test/renderScreens';
import { getDirects } from '../state/chatActions';
import { startChat } from './startChat';

beginAnew();

test('a chat that is open already is shown again, as it was. Another one replaces it', async () => {
  const { items } = await store.dispatch(getDirects()).unwrap();
  const [ada, bob] = items;
  if (!ada?.participant || !bob?.participant) throw new Error('The demo data has too few direct chats');
  renderScreens();
  const getRoutes = () => navigationRef.getRootState()?.routes.map(({ key, name, params }) => ({ key, name, params }));
  navigate('TeamchatChat', { id: ada.id, type: 'direct', isNestedChat: true });
  // The snapshot includes keys and params, so a chat that was opened anew or had lost
  // `isNestedChat` would not equal it.
  const before = getRoutes();

  await startChat(ada.participant);
  expect(getRoutes()).toEqual(before);
  navigate('Thread', { id: ada.id, threadId: 'm' });
  await startChat(ada.participant);
  expect(getRoutes()).toEqual(before);

  // Two routes must remain: the first person's chat is replaced, not kept underneath.
  await startChat(bob.participant);
  expect(getRoutes()).toMatchObject([{ name: 'Main' }, { name: 'TeamchatChat', params: { id: bob.id } }]);
});
