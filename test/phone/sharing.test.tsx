import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp, press, settle } from './openApp';
import { sandbox } from './outside';
import { answers } from './phone';

const isIOS = process.env.EXPO_OS === 'ios';
const sent = () => sandbox.control.received({ request: 'POST /v4/messages' });

/** As the main app does: on iOS in the keychain of both, on Android in the one that they have in common anyway. */
async function leaveCredentials() {
  const tokens = await sandbox.control.signIn({ clientId: 'corvaline-app' });
  const credentials = {
    idToken: tokens.id_token,
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token,
    tokenType: tokens.token_type,
    expiresAt: Date.now() / 1000 + tokens.expires_in,
  };
  const key = isIOS ? 'shared-extension-credentials' : 'identity';
  await answers.setValueWithKeyAsync?.(JSON.stringify(credentials) as never, key as never);
}

async function share(text: string) {
  fireEvent.changeText(await screen.findByDisplayValue('Shared text'), text);
  await press('Share');
  await settle();
}

test('the share target knows who shares, and lives on what the main app has renewed', async () => {
  const hands = { openUrl: jest.fn(), close: jest.fn() };
  Object.assign(answers, hands);
  await leaveCredentials();
  openApp('CorvalineShare', { presentation: 'ShareExtension' });
  await screen.findByText(/Jana/, undefined, { timeout: 20_000 });
  await press('Tannhof Möbel');
  await press('Georg Mahler');
  await share('From another app');
  await waitFor(() => expect(sent()).toMatchObject([{ body: { payload: { payload: 'From another app' } } }]));
}, 60_000);
