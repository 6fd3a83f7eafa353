import { act, cleanup, render, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { ApiClientProvider } from '@/core/api/query/ApiClientProvider';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { sleep } from '@/core/helpers/sleep';
import { type AuthContextValue, useAuth } from '@/core/session/AuthProvider';
import { alertQueue } from '@/platform/alert';
import { openUrlOutside } from '@/platform/links';
import { fetchStoreVersion } from '@/platform/storeVersion';
import { answerAlert } from '../../../test/answerAlert';
import { AppUpdateGuard } from './AppUpdateGuard';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: jest.fn() }));
jest.mock('@/platform/storeVersion', () => ({ fetchStoreVersion: jest.fn() }));
jest.mock('@/platform/links', () => ({ canOpenUrl: async () => true, openUrlOutside: jest.fn(async () => {}) }));

const url = 'https://store.example/corvaline';

async function start(isAuthenticated: boolean, version: Awaited<ReturnType<typeof fetchStoreVersion>>) {
  cleanup();
  QUERY_CLIENT.clear();
  jest.mocked(useAuth).mockReturnValue({ isAuthenticated } as AuthContextValue);
  jest.mocked(fetchStoreVersion).mockClear().mockResolvedValue(version);
  const { findByText } = render(
    <QueryClientProvider>
      <ApiClientProvider baseUrl="">
        <AppUpdateGuard>
          <Text>app</Text>
        </AppUpdateGuard>
      </ApiClientProvider>
    </QueryClientProvider>,
  );
  await findByText('app');
  if (isAuthenticated) await waitFor(() => expect(fetchStoreVersion).toHaveBeenCalledWith('DE'));
  // Let the effects of the answer run.
  await act(async () => {});
}

test('no update is offered for a patch, without a store page, or before the sign-in', async () => {
  await start(true, { needsUpdate: true, url, updateType: 'patch' });
  await start(true, { needsUpdate: true, updateType: 'major' });
  await start(true, { needsUpdate: false, url, updateType: null });
  await start(false, { needsUpdate: true, url, updateType: 'minor' });
  expect(fetchStoreVersion).not.toHaveBeenCalled();
  expect(alertQueue.getCurrent()).toBeUndefined();
});

test('a newer version is offered, and the first button opens its store page', async () => {
  await start(true, { needsUpdate: true, url, updateType: 'minor' });
  const { buttons } = await answerAlert('first');
  expect(buttons).toHaveLength(2);
  await waitFor(() => expect(openUrlOutside).toHaveBeenCalledWith(url));
});

test('an update that the user has put off is not offered again after a failed check', async () => {
  await start(true, { needsUpdate: true, url, updateType: 'minor' });
  await answerAlert('last');
  const check = () =>
    act(async () => {
      await QUERY_CLIENT.refetchQueries();
      // The components hear of the result a moment later.
      await sleep(10);
    });
  QUERY_CLIENT.setDefaultOptions({ queries: { retry: false } });
  jest.mocked(fetchStoreVersion).mockRejectedValue(new Error('No answer'));
  await check();
  jest.mocked(fetchStoreVersion).mockResolvedValue({ needsUpdate: true, url, updateType: 'minor' });
  await check();
  expect(alertQueue.getCurrent()).toBeUndefined();
});
