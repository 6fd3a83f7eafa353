import { settings } from '@/platform/settings';
import { getLinkedWorkspaceId, isAppLink } from './linking';

test.each([
  [`${settings.WEB_APP_URL}/inbox/1?workspaceId=acme`, true, 'acme'],
  [settings.WEB_APP_URL, true, null],
  [`${window.location.origin}/reviews`, true, null],
  [`${settings.WEB_APP_URL}site/inbox/1`, false, null],
  ['https://example.com/inbox/1?workspaceId=acme', false, 'acme'],
  // How a sign-in comes back to a phone.
  ['com.corvaline://signin?code=secret&state=1', false, null],
  ['no address', false, null],
])('%s leads into the app: %s, to the workspace %s', (url, isLeading, workspaceId) => {
  expect(isAppLink(url)).toBe(isLeading);
  expect(getLinkedWorkspaceId(url)).toBe(workspaceId);
});
