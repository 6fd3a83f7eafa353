/*
 * Checks how addresses turn into app links, workspace ids and navigation states, without drawing a
 * navigator. The route tests go through `linking.getStateFromPath`, and the last one replaces
 * methods of `navigationRef` to imitate a running app.
 */
import { navigationRef } from '@/core/navigation/navigationService';
import { settings } from '@/platform/settings';
import { getLinkedWorkspaceId, isAppLink, linking } from './linking';

test.each([
  [`${settings.WEB_APP_URL}/inbox/1?workspaceId=acme`, true, 'acme'],
  [settings.WEB_APP_URL, true, null],
  [`${window.location.origin}/reviews`, true, null],
  [`${settings.WEB_APP_URL}site/inbox/1`, false, null],
  ['https://example.com/inbox/1?workspaceId=acme', false, 'acme'],
  // The address that returns to the app after a sign-in on a phone.
  ['com.corvaline://signin?code=secret&state=1', false, null],
  ['no address', false, null],
])('%s opens the app: %s, with the workspace %s', (url, isLeading, workspaceId) => {
  // A matching beginning is not enough: after the prefix must come "/", "?", "#" or nothing, so
  // the address that continues with "site" is refused.
  expect(isAppLink(url)).toBe(isLeading);
  // Independent of the check above: the example.com address is no app link, yet its workspace is
  // still read from the query.
  expect(getLinkedWorkspaceId(url)).toBe(workspaceId);
});

function open(path: string) {
  let state = linking.getStateFromPath?.(path, linking.config);
  // Descends through the last route of each level, so that `open` returns the innermost one, such
  // as "Chat" inside "Authorized".
  while (state?.routes.at(-1)?.state) state = state.routes.at(-1)?.state;
  return state?.routes.at(-1);
}

test('a link can set the conversation, but no other parameter of its screen', () => {
  const route = open('/inbox/7?subject=Refund&page=3&isFromSearch=1');
  expect(route).toMatchObject({ name: 'Chat', params: { conversationId: '7' } });
  // `toMatchObject` accepts additional keys, so only this exact list proves that the query's
  // parameters were dropped.
  expect(Object.keys(route?.params ?? {})).toEqual(['conversationId']);
});

test('after a reload with two open sheets the conversation has its own address again', () => {
  expect(open('/inbox/7?workspaceId=acme&&')?.path).toBe('/inbox/7?workspaceId=acme');
});

test('after a reload "back" to the inbox selects its tab, closes what covers it, and mounts no tab again', () => {
  const inbox = { name: 'Home', key: 'inbox' };
  const reviews = { name: 'Reviews', key: 'reviews' };
  const tabs = { type: 'tab', index: 1, routes: [inbox, reviews], history: [inbox, reviews] };
  const inside = { routes: [{ name: 'Main', key: 'tabs', state: tabs }, { name: 'Chat' }] };
  const root = { routes: [{ name: 'AuthorizedParent', state: { routes: [{ name: 'Authorized', state: inside }] } }] };
  // Only a ready container makes "/" reuse the current state; before that the path is parsed like
  // any other.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(root as ReturnType<typeof navigationRef.getRootState>);
  const state = linking.getStateFromPath?.('/?&', linking.config);
  expect(state?.routes[0]?.state?.routes[0]?.state?.routes).toEqual([
    { name: 'Main', key: 'tabs', state: { type: 'tab', index: 0, routes: [inbox, reviews], history: [inbox] } },
  ]);
  jest.restoreAllMocks();
});
