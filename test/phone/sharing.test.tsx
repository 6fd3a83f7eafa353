import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp, press, settle, takeComplaints } from './openApp';
import { sandbox } from './outside';
import { answers } from './phone';

const isIOS = process.env.EXPO_OS === 'ios';
const sent = () => sandbox.control.received({ request: 'POST /v4/messages' });

/** As the main app does: on iOS in the keychain of both, on Android in the file that they have in common anyway. */
async function leaveCredentials() {
  const tokens = await sandbox.control.signIn({ clientId: 'corvaline-app' });
  const credentials = {
    idToken: tokens.id_token,
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token,
    tokenType: tokens.token_type,
    expiresAt: Date.now() / 1000 + tokens.expires_in,
  };
  const text = JSON.stringify(credentials);
  if (isIOS) await answers.setValueWithKeyAsync?.(text as never, 'shared-extension-credentials' as never);
  else await require('@/platform/credentialStore').credentialStore.set(text);
}

const log = (t: string) => require('fs').appendFileSync('/tmp/phone-native/log', `${Date.now()} ${t}\n`);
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
  log('opened');
  await screen.findByText(/Jana/, undefined, { timeout: 20_000 }).catch((e) => { log(JSON.stringify(screen.toJSON())?.slice(0,3000) ?? 'nothing'); log(takeComplaints().join('\n').slice(0,3000)); throw e; });
  log('jana');
  await press('Tannhof Möbel');
  log('in');
  await press('Georg Mahler');
  log('georg');
  await share('From another app');
  await waitFor(() => expect(sent()).toMatchObject([{ body: { payload: { payload: 'From another app' } } }]));
}, 60_000);
