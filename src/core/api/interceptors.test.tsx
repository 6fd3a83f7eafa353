import { render, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { clearRecordedCalls, getRecordedCalls } from '@/platform/recordedCalls';
import { useWorkspaceContext, WorkspaceContext } from '../session/WorkspaceContext';
import { httpClient } from './clients';
import { InterceptorsGuard } from './InterceptorsGuard';
import { checkHeaders } from './interceptors';
import { beginWithPlatform, platform } from './testing/platform';

beginWithPlatform();
beforeAll(() => platform.leave());

/** Loads its data when it appears and after a change of the workspace, as screens do. */
function App() {
  const { workspaceId } = useWorkspaceContext();
  useEffect(() => {
    if (workspaceId) httpClient.get('/users/me', { cache: false }).catch(() => {});
  }, [workspaceId]);
  return <Text>App</Text>;
}

test('the app is rendered only when requests contain its workspace, also after a change', async () => {
  const [first, second] = platform.workspaceIds;
  const tree = (workspaceId?: string) => (
    <WorkspaceContext value={{ workspaceId, setWorkspaceId: () => {}, switchWorkspace: () => {} }}>
      <InterceptorsGuard fallback={<Text>Loading</Text>}>
        <App />
      </InterceptorsGuard>
    </WorkspaceContext>
  );
  const { rerender } = render(tree());
  for (const workspaceId of [first, second]) {
    rerender(tree(workspaceId));
    // Only a change of the workspace shows the fallback for a moment; the first start does not.
    if (workspaceId === second) screen.getByText('Loading');
    await waitFor(() => screen.getByText('App'));
    await waitFor(() => expect(platform.control.received().at(-1)).toMatchObject({ workspaceId, status: 200 }));
  }
  // None was sent at the moment of the change, when the old workspace was gone and the new one not ready.
  expect(platform.control.received()).toHaveLength(2);
});

test('`threshold` holds a successful answer back, but not a failure', async () => {
  platform.enter(platform.workspaceIds[0]);
  const count = platform.startCounting();
  let start = performance.now();
  await httpClient.get('/users/me', { threshold: 200, cache: false });
  expect(performance.now() - start).toBeGreaterThan(195);
  start = performance.now();
  await httpClient.get('/nothing', { threshold: 1000 }).catch(() => {});
  expect(performance.now() - start).toBeLessThan(900);
  expect(count()).toBe(2);
});

test.each([
  [undefined, ['Request Headers Malformed: no-headers-were-provided']],
  [{}, ['Request Headers Malformed: workspace-id-header-is-missing']],
  [{ 'X-Corvaline-Workspace-Id': 'w' }, []],
])('reports malformed headers %j and lets the request pass', (headers, messages) => {
  clearRecordedCalls();
  const request = { headers } as never;
  expect(checkHeaders(request)).toBe(request);
  expect(getRecordedCalls('crashReporting').map(({ args }) => args[0])).toEqual(messages);
});
