/*
 * Runs `UserLoginGuard` with its real providers against a simulated platform, to check which
 * workspace opens as links, choices and memberships change. The component inside the guard prints
 * the active workspace, so the tests wait for its text. `follow` and `choose` hand the app's own
 * functions out to the tests and are set only once the components that own them are mounted. The
 * sign-in is done once for all tests, while cached answers and the stored workspace are cleared
 * before each.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ApiClientProvider } from '@/core/api/query/ApiClientProvider';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { WorkspaceApiClientProvider } from '@/core/api/query/WorkspaceApiClientProvider';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { AuthProvider } from '@/core/session/AuthProvider';
import { storedWorkspaceId } from '@/core/session/storedWorkspaceId';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { crashReporting } from '@/platform/crashReporting';
import { identity } from '@/platform/identity';
import { signInOnPage } from '@/platform/signInPage';
import { AuthProtectedDeepLinkingProvider, useAuthProtectedDeepLinkingContext } from '../links/DeepLinkContext';
import { StoreProvider } from '../providers/StoreProvider';
import { UserLoginGuard } from './UserLoginGuard';
import { WorkspaceUserGuard } from './WorkspaceUserGuard';

jest.mock('@/platform/signInPage', () => ({ signInOnPage: jest.fn() }));

beginWithPlatform();
beforeAll(async () => {
  jest.mocked(signInOnPage).mockResolvedValue(JSON.parse(localStorage.getItem('corvaline.identity') ?? ''));
  await identity.authorize();
});
beforeEach(() => {
  QUERY_CLIENT.clear();
  platform.control.reset();
  storedWorkspaceId.clear();
});

let follow: (link: string) => void;

/** Receives a link before the guard appears, as at a start by a link, and can receive others later. */
function Links({ first, children }: PropsWithChildren<{ first?: string }>) {
  const { setCurrentLink } = useAuthProtectedDeepLinkingContext();
  const begin = useEffectEvent(() => {
    follow = setCurrentLink;
    if (first) follow(first);
  });
  useEffect(() => begin(), []);
  return children;
}

let choose: (workspaceId: string) => unknown;

function Active() {
  const { workspaceId, switchWorkspace } = useWorkspaceContext();
  // Follows each new `switchWorkspace`, because an old one would still see the list of workspaces
  // of its own rendering.
  useEffect(() => {
    choose = switchWorkspace;
  }, [switchWorkspace]);
  return <Text>{`In ${workspaceId}`}</Text>;
}

const open = (link?: string, content = <Active />) =>
  render(
    <QueryClientProvider>
      <StoreProvider>
        <AuthProtectedDeepLinkingProvider>
          <AuthProvider>
            <ApiClientProvider baseUrl={platform.origin}>
              <Links first={link}>
                <UserLoginGuard>{content}</UserLoginGuard>
              </Links>
            </ApiClientProvider>
          </AuthProvider>
        </AuthProtectedDeepLinkingProvider>
      </StoreProvider>
    </QueryClientProvider>,
  );

/** Removes the user from a workspace. Returns a function that brings them back. */
function leave(workspaceId = '') {
  const members = platform.control.world.workspaces.get(workspaceId)?.members;
  // Stays undefined if the signed-in user is not in the workspace. Then both leaving and coming
  // back do nothing.
  const member = [...(members?.values() ?? [])].find(({ email }) => email === identity.getState().user?.email);
  members?.delete(member?.id ?? '');
  return () => member && members?.set(member.id, member);
}

test('a link opens its workspace, even if the user has just joined it on another device', async () => {
  const [first, second, third] = platform.workspaceIds;
  const getLink = (id = '') => `${window.location.origin}/reviews?workspaceId=${id}`;
  const joinSecond = leave(second);
  const joinThird = leave(third);
  open();
  await screen.findByText(`In ${first}`);

  joinSecond();
  // The list that is loaded for the link no longer has the present workspace.
  leave(first);
  await act(async () => follow(getLink(second)));
  await screen.findByText(`In ${second}`);

  joinThird();
  cleanup();
  // The second workspace is stored by now, and the link has to win over it at the start.
  open(getLink(third));
  await screen.findByText(`In ${third}`);
});

test.each([
  ['link', (id = '') => follow(`${window.location.origin}/reviews?workspaceId=${id}`)],
  ['choice', (id = '') => choose(id)],
])('the latest choice counts, although the list of workspaces is still loading for an earlier %s', async (_, ask) => {
  const [first, second, third] = platform.workspaceIds;
  const request = 'GET /v1/users/workspaces';
  storedWorkspaceId.set(first);
  // This list lacks the third workspace, so asking for it makes the app load the list again. The
  // delay set below keeps that reload under way while the second one is chosen.
  platform.control.fault({ request, status: 200, body: [{ workspaceId: first }, { workspaceId: second }] });
  open();
  await screen.findByText(`In ${first}`);
  platform.control.fault({ request, delay: 100, times: 2 });
  // `void` keeps `act` from waiting for the choice, which would end only after the list has
  // loaded.
  await act(async () => void ask(third));
  // If the third workspace was asked for by choice, the counter in `useActiveWorkspace` went from
  // 0 to 1 for it and goes to 2 here, so the late answer for 1 is dropped. If it was asked for by
  // link, the waiting link is cleared.
  await act(async () => choose(second));
  // Before the delayed answer is in, the check below would prove nothing.
  await waitFor(() => expect(QUERY_CLIENT.isFetching()).toBe(0));
  screen.getByText(`In ${second}`);
});

test('a user who was removed from the workspace gets into another one, without an error on the way', async () => {
  const [first, second, third] = platform.workspaceIds;
  const report = jest.spyOn(crashReporting, 'captureMessage');
  storedWorkspaceId.set(first);
  leave(third);
  // Removed just after the list of workspaces was loaded.
  platform.control.fault({ request: 'GET /v1/users/workspaces', status: 200, body: [{ workspaceId: first }] });
  // Now only the second workspace is left: the forbidden user record makes `WorkspaceUserGuard`
  // load the list again, and its single entry is opened.
  leave(first);
  open(
    undefined,
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <WorkspaceApiClientProvider>
        <WorkspaceUserGuard onUserChange={() => {}}>
          <Active />
        </WorkspaceUserGuard>
      </WorkspaceApiClientProvider>
    </SafeAreaInsetsContext>,
  );
  await screen.findByText(`In ${second}`);
  // `AuthError` reports through `captureMessage` when it mounts, so no call means that it did not
  // appear even briefly.
  expect(report).not.toHaveBeenCalled();
});
