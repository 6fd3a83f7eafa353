import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import './filters';
import './inbox';
import { refreshList } from './refreshList';

beginWithPlatform();

test('all refreshes wanted during a load share a further one, but none follows a change of the workspace', async () => {
  const refresh = () => store.dispatch(refreshList());
  const count = platform.startCounting();
  const first = refresh();
  await Promise.all([refresh(), refresh()]);
  await first;
  expect(count('GET /v6/conversations')).toBe(2);

  const left = refresh();
  void refresh();
  await store.dispatch(reset());
  await left;
  expect(count('GET /v6/conversations')).toBe(3);
});
