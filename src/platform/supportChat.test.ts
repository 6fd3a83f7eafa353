import { changeSettings } from './settings';

const calls: string[] = [];
jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: {
    loginUserWithUserAttributes: async ({ userId }: { userId: string }) => void calls.push(`login ${userId}`),
    logout: async () => void calls.push('logout'),
  },
}));
// In the tests "./supportChat" would be the browser's version.
const { supportChat } = jest.requireActual<typeof import('./supportChat')>('./supportChat.ts');

test('after a change of the workspace the chat belongs to the user of the new one', async () => {
  changeSettings({ INTERCOM_APP_ID: 'app' });
  for (const userId of ['jana in A', 'jana in A', 'jana in B']) await supportChat.signIn({ userId });
  expect(calls).toEqual(['login jana in A', 'login jana in A', 'logout', 'login jana in B']);
});
