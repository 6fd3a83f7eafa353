import { changeSettings } from './settings';

const calls: string[] = [];
/** The chat's own memory, which outlives the app. */
let mockUserId: string | undefined = 'jana in A';
jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: {
    isUserLoggedIn: async () => mockUserId !== undefined,
    fetchLoggedInUserAttributes: async () => ({ userId: mockUserId }),
    loginUserWithUserAttributes: async ({ userId }: { userId: string }) => {
      mockUserId = userId;
      calls.push(`login ${userId}`);
    },
    logout: async () => {
      mockUserId = undefined;
      calls.push('logout');
    },
  },
}));
// In the tests "./supportChat" would be the browser's version.
const { supportChat } = jest.requireActual<typeof import('./supportChat')>('./supportChat.ts');

test('after a change of the workspace the chat belongs to the user of the new one, also after a restart', async () => {
  changeSettings({ INTERCOM_APP_ID: 'app' });
  for (const userId of ['jana in B', 'jana in B', 'jana in A']) await supportChat.signIn({ userId });
  expect(calls).toEqual(['logout', 'login jana in B', 'login jana in B', 'logout', 'login jana in A']);
});
