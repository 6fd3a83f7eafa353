import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { clearRecordedCalls, getRecordedCalls } from '@/platform/recordedCalls';
import { WorkspaceContext } from '../session/WorkspaceContext';
import { httpClient } from './clients';
import { InterceptorsGuard } from './InterceptorsGuard';
import { checkHeaders } from './interceptors';
import { beginWithPlatform, platform } from './testing/platform';

beginWithPlatform();
beforeAll(() => platform.leave());

test('the app is rendered only when requests contain its workspace, also after a change', async () => {
  const [first, second] = platform.workspaceIds;
  const tree = (workspaceId?: string) => (
    <WorkspaceContext value={{ workspaceId, setWorkspaceId: () => {}, switchWorkspace: () => {} }}>
      <InterceptorsGuard fallback={<Text>Loading</Text>}>
        <Text>App</Text>
      </InterceptorsGuard>
    </WorkspaceContext>
  );
  const { rerender } = render(tree());
  for (const workspaceId of [first, second]) {
    rerender(tree(workspaceId));
    // Only a change of the workspace shows the fallback for a moment; the first start does not.
    if (workspaceId === second) screen.getByText('Loading');
    await waitFor(() => screen.getByText('App'));
    const { data } = await httpClient.get('/users/me');
    expect(data.workspace.id).toBe(workspaceId);
  }
});

test('`threshold` holds a successful answer back, but not a failure', async () => {
  platform.enter(platform.workspaceIds[0]);
  const { length } = platform.control.received();
  let start = performance.now();
  await httpClient.get('/users/me', { threshold: 200, cache: false });
  expect(performance.now() - start).toBeGreaterThan(195);
  start = performance.now();
  await httpClient.get('/nothing', { threshold: 1000 }).catch(() => {});
  expect(performance.now() - start).toBeLessThan(900);
  expect(platform.control.received()).toHaveLength(length + 2);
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
