/*
 * Runs the identity client against a sandbox of the identity service, with the browser, the store
 * and the restart replaced. `answerSignIn` decides how the next sign-in pages are answered, and
 * `makeClient` builds a client around a store in memory. The tests then sign in, renew and sign
 * out, partly at the same time, and check which credentials remain and which error code the
 * callers get.
 */
import { waitFor } from '@testing-library/react';
import { openAuthSessionAsync } from 'expo-web-browser';
import { startSandbox } from '../../sandbox/startSandbox';
import { beginWithSandbox, sandbox } from '../../sandbox/testing/sandbox';
import { createIdentityClient } from './identityClient';
import { getUser, toCredentials } from './identityTokens';
import { changeSettings, settings } from './settings';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

beginWithSandbox();
beforeAll(() => changeSettings({ CORVALINE_PLATFORM_ORIGIN: sandbox.origin }));

/** Submits the sign-in page with the given form. */
function answerSignIn(form: Record<string, string>): void {
  // Stands in for the browser: posts the form to the address that the client wanted to open. The
  // redirect is not followed, because its `location` is the result that the app would receive.
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => {
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    const body = new URLSearchParams(form).toString();
    const answer = await fetch(url, { method: 'POST', headers, body, redirect: 'manual' });
    return { type: 'success', url: answer.headers.get('location') ?? '' };
  });
}

/**
 * Clients that get the same `kept` object share one store, like two tabs of a browser.
 */
function makeClient(kept: { text: string | null } = { text: null }) {
  const startAfresh = jest.fn();
  const listeners: (() => unknown)[] = [];
  const client = createIdentityClient({
    store: {
      get: async () => kept.text,
      set: async (text) => {
        kept.text = text;
      },
      watch: (listener) => listeners.push(listener),
    },
    getRedirectUri: () => 'com.corvaline://signin',
    runAlone: (task) => task(),
    startAfresh,
  });
  // Writing to this store calls no listener, so a test must report a change itself. The promise
  // resolves when all listeners have finished.
  const hearOfChange = () => Promise.all(listeners.map((listener) => listener()));
  return { client, kept, startAfresh, hearOfChange };
}

const person = { email: 'jana.petersen@tannhof.example', password: 'corvaline' };

test('simultaneous refreshes share one request, and do not change the user object', async () => {
  answerSignIn(person);
  const { client } = makeClient();
  const first = await client.authorize();
  const { user } = client.getState();
  expect(user).toMatchObject({ email: person.email });
  const [one, two] = await Promise.all([client.getCredentials(true), client.getCredentials(true)]);
  expect(one.idToken).not.toBe(first.idToken);
  // The same object, since both calls wait for one renewal. The next call reads the store again
  // and gets only an equal one.
  expect(two).toBe(one);
  expect(await client.getCredentials()).toEqual(one);
  expect(client.getState().user).toBe(user);
});

test('a new token lasts as long on a device whose clock is an hour fast', async () => {
  const tokens = await sandbox.control.signIn({ clientId: settings.AUTH_CLIENT });
  // The clock also stands still now, so both readings of the time are equal. An expiry taken from
  // the service's clock would come out 3600 seconds too short.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  const { expiresAt } = toCredentials({ idToken: tokens.id_token, accessToken: '', tokenType: 'bearer' });
  expect(expiresAt - Date.now() / 1000).toBeCloseTo(tokens.expires_in);
  clock.mockRestore();
});

test.each([
  [{ cancel: '1' }, 'user_cancelled'],
  [{ fail: '1' }, 'server_error'],
])('a sign-in that ends with %j is rejected with %s', async (form, code) => {
  answerSignIn(form);
  const { client } = makeClient();
  await expect(client.authorize()).rejects.toMatchObject({ code });
  expect(client.getState()).toMatchObject({ user: null, error: { code }, isLoading: false });
  expect(await client.hasValidCredentials()).toBe(false);
});

// Text that is cut off, an object without a token, and a token that cannot be decoded.
test.each(['{"idToken"', '{}', '{"idToken":"a.b.c"}'])(
  'nobody is signed in if the stored credentials are %s',
  async (text) => {
    const { client } = makeClient({ text });
    await waitFor(() => expect(client.getState()).toEqual({ user: null, error: null, isLoading: false }));
    expect(await client.hasValidCredentials()).toBe(false);
  },
);

test('a refused refresh keeps the credentials, but a sign-out during a refresh removes them', async () => {
  answerSignIn({ ...person, mfa: '1' });
  const { client, kept } = makeClient();
  const credentials = await client.authorize();
  // The client looks into the store once more before it gives up. It finds the same token there,
  // so it passes on the refusal and leaves the store alone.
  await expect(client.getCredentials(true)).rejects.toMatchObject({ code: 'mfa_required' });
  expect(await client.getCredentials()).toEqual(credentials);

  answerSignIn(person);
  await client.authorize();
  // Not awaited, so that `clear` aborts the session while this call is still reading the store.
  // The call then fails with the reason of that abort.
  const refresh = client.getCredentials(true);
  await client.clear();
  await expect(refresh).rejects.toMatchObject({ code: 'no_credentials' });
  expect(kept.text).toBeNull();
});

test('if the service never answers, a refresh ends with an error and does not block the next sign-in', async () => {
  answerSignIn(person);
  const { client } = makeClient();
  await client.authorize();
  // Two requests are held: the one that both calls in `waiting` share, and later that of `left`.
  sandbox.control.fault({ request: 'POST /oauth/token', hold: true, times: 2 });
  jest.useFakeTimers();
  const waiting = [client.getCredentials(true), client.getCredentials(true)].map((one) =>
    one.catch(({ code }) => code),
  );
  // Longer than the renewal limit of 10 seconds.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await Promise.all(waiting)).toEqual(['no_answer', 'no_answer']);
  jest.useRealTimers();

  const countRenewals = () => sandbox.control.received('POST /oauth/token').length;
  const before = countRenewals();
  const left = client.getCredentials(true).catch(({ code }) => code);
  // The sign-out must come while the request is under way, not before it was sent.
  await waitFor(() => expect(countRenewals()).toBe(before + 1));
  await client.clear();
  answerSignIn({ ...person, email: 'lena.vogt@tannhof.example' });
  await client.authorize();
  // The old call must not continue with the new user's credentials, although these are in the
  // store by now.
  expect(await left).toBe('no_credentials');
  expect(getUser(await client.getCredentials(true)).email).toBe('lena.vogt@tannhof.example');
});

test('credentials renewed in another tab are used, but not those of another user', async () => {
  answerSignIn(person);
  const one = makeClient();
  await one.client.authorize();
  const otherTab = makeClient(one.kept);
  const renewed = await otherTab.client.getCredentials(true);
  await one.hearOfChange();
  expect(one.startAfresh).not.toHaveBeenCalled();
  expect(await one.client.getCredentials()).toEqual(renewed);

  answerSignIn({ ...person, email: 'lena.vogt@tannhof.example' });
  await otherTab.client.authorize();
  await expect(one.client.getCredentials()).rejects.toMatchObject({ code: 'no_credentials' });
  await one.hearOfChange();
  // Once when `getCredentials` found the other user in the store, and once when the listener did.
  expect(one.startAfresh).toHaveBeenCalledTimes(2);
});

test('a token for another client id, or of another identity service, is refused', async () => {
  answerSignIn(person);
  const { client } = makeClient();
  await client.authorize();
  const elsewhere = await startSandbox();
  // The first has the right service but another client id, the second comes from another service.
  const foreign = [
    await sandbox.control.signIn({ email: person.email, clientId: 'another-app' }),
    await elsewhere.control.signIn({ email: person.email, clientId: 'corvaline-app' }),
  ];
  await elsewhere.stop();
  for (const tokens of foreign) {
    // Replaces only the next answer, which is that of the renewal. Its refusal keeps the stored
    // credentials, so the second round can renew again.
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(tokens));
    await expect(client.getCredentials(true)).rejects.toMatchObject({ code: 'invalid_id_token' });
  }
  jest.restoreAllMocks();
});
