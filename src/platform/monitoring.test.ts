/*
 * Puts the view calls of the mocked library into one list, so that the order of starts and stops
 * across several calls can be compared.
 */
import { changeSettings } from './settings';

const calls: string[] = [];
jest.mock('@datadog/mobile-react-native', () => ({
  DdRum: {
    startView: async (key: string) => void calls.push(`start ${key}`),
    stopView: async (key: string) => void calls.push(`stop ${key}`),
  },
}));
// In the tests "./monitoring" would be the browser's version.
const { monitoring } = jest.requireActual<typeof import('./monitoring')>('./monitoring.ts');

test('each view starts and ends once, even if several get the focus at the same time', async () => {
  changeSettings({ DATA_DOG_CLIENT_TOKEN: 'token' });
  // Each call sets the current view before it waits, so the second "chat" finds its own key there
  // and returns without a report.
  await Promise.all(['inbox', 'chat', 'chat', 'profile'].map((key) => monitoring.trackView(key, key)));
  expect(calls).toEqual(['start inbox', 'stop inbox', 'start chat', 'stop chat', 'start profile']);
});
