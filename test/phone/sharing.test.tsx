import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sharedSecureStore } from '@/platform/sharedSecureStore';
import { openApp, press, settle } from './openApp';
import { sandbox } from './outside';
import { answers } from './phone';
import { onAndroid, onIOS } from './systemTests';
import { getEnforcing } from './turboModules';

/** Shared files have paths on phones. All of them exist. */
const { stat } = getEnforcing('ReactNativeBlobUtil') as { stat: jest.Mock };
stat.mockImplementation((path: string, tell: (error: null, file: object) => void) =>
  tell(null, { path, filename: path.split('/').at(-1) }),
);

const PATIENCE = { timeout: 20_000 };

/** Stores credentials for the share extension, as the main app does after each renewal. */
async function storeCredentials() {
  const { id_token: idToken } = await sandbox.control.signIn({ clientId: 'corvaline-app' });
  await sharedSecureStore.set('shared-extension-credentials', JSON.stringify({ idToken }));
}

// On Android the share target signs in and renews the session like the main app.

onIOS(
  'the share extension uses the session of the main app, and opens that app if the session has expired',
  async () => {
    const openUrl = jest.fn();
    const close = jest.fn();
    Object.assign(answers, { openUrl, close });
    const plan = { type: 'file', value: '/shared/plan.dwg' };
    Object.assign(answers, { getItems: async () => [{ type: 'text', value: 'Shared text' }, plan] });
    await storeCredentials();
    openApp('CorvalineShare', { presentation: 'ShareExtension' });
    await screen.findByText(/Jana/, undefined, PATIENCE);
    // Only the main app can sign out.
    await press('Logout');
    expect(openUrl).toHaveBeenCalledWith('com.corvaline://');
    openUrl.mockClear();
    await press('Tannhof Möbel');
    const [row] = await screen.findAllByLabelText('Dilara Arslan', undefined, PATIENCE);
    await act(async () => fireEvent.press(row as never));
    fireEvent.changeText(await screen.findByDisplayValue('Shared text'), 'From another app');

    sandbox.control.expireTokens();
    await press('Share');
    await screen.findByText('Message was not sent.', undefined, PATIENCE);
    expect(openUrl).toHaveBeenCalledWith('com.corvaline://');
    expect(close).toHaveBeenCalled();

    await storeCredentials();
    await press('Share');
    await settle();
    expect(sandbox.control.received('POST /v4/messages')).toMatchObject([
      { body: { payload: { payload: 'From another app', fileIds: [expect.any(String)] } } },
    ]);
  },
  60_000,
);

// On iOS each share starts the code anew.
onAndroid(
  'after a change of the workspace a share shows nothing of the one before',
  async () => {
    const { App } = require('@/app/App');
    const { identity } = require('@/platform/identity');
    const { storedWorkspaceId } = require('@/core/session/storedWorkspaceId');
    const { store } = require('@/core/store/store');
    const { getInboxConversationById } = require('@/features/inbox/state/selectors');
    const [first, second] = [...sandbox.control.world.workspaces.values()];
    const countKnown = (workspace = first) =>
      [...(workspace?.conversations.keys() ?? [])].filter((id) => getInboxConversationById(store.getState(), id))
        .length;
    await identity.authorize();
    storedWorkspaceId.set(first?.id);
    openApp('CorvalineShare', { presentation: 'ShareExtension' });
    await waitFor(() => expect(countKnown()).toBeGreaterThan(0), PATIENCE);

    storedWorkspaceId.set(second?.id);
    screen.rerender(<App key="next" presentation="ShareExtension" />);
    await waitFor(() => expect(countKnown(second)).toBeGreaterThan(0), PATIENCE);
    expect(countKnown()).toBe(0);
  },
  60_000,
);
