/*
 * Tests the sign-in over HTTP against a running sandbox. The helpers are the steps of the flow:
 * post the sign-in form, read the code from the redirect, exchange it for tokens, and use or
 * refresh these. They share one verifier and one redirect address, because the exchange has to
 * match the sign-in it belongs to. Through sandbox.control the tests bring about states that a
 * client cannot cause itself, such as expired or revoked tokens.
 */
import { createHash, randomUUID } from 'node:crypto';
import { beginWithSandbox, sandbox } from '../testing/sandbox';
import type { Tokens } from './Identity';

beginWithSandbox();

const REDIRECT = 'http://localhost:8081/';
/**
 * Two UUIDs make 72 characters, which is within the 43 to 128 that PKCE allows for a verifier.
 */
const verifier = randomUUID() + randomUUID();

/**
 * The entries of changes come last and so replace the defaults. The challenge is the hash of the
 * shared verifier, so a code from here can be exchanged only with that verifier.
 */
function signIn(form: Record<string, string>, changes: Record<string, string> = {}) {
  const query = new URLSearchParams({
    response_type: 'code',
    client_id: 'app',
    redirect_uri: REDIRECT,
    scope: 'offline_access openid profile email',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    nonce: 'n-1',
    state: 's-1',
    ...changes,
  });
  const body = new URLSearchParams(form);
  // Without the manual mode, fetch would follow the redirect, and getResult could not read the
  // location header.
  return fetch(`${sandbox.origin}/authorize?${query}`, { method: 'POST', body, redirect: 'manual' });
}
const getResult = (response: Response) =>
  Object.fromEntries(new URL(response.headers.get('location') ?? '').searchParams);

async function askToken(form: Record<string, string>) {
  const body = new URLSearchParams({ client_id: 'app', ...form });
  const response = await fetch(`${sandbox.origin}/oauth/token`, { method: 'POST', body });
  return { status: response.status, body: (await response.json()) as Tokens & { error?: string } };
}
const exchange = (code = '', changes = {}) =>
  askToken({ grant_type: 'authorization_code', code, redirect_uri: REDIRECT, code_verifier: verifier, ...changes });
const refresh = (token = '') => askToken({ grant_type: 'refresh_token', refresh_token: token });
const getWorkspaces = (token: string) =>
  fetch(`${sandbox.origin}/v1/users/workspaces`, { headers: { authorization: `Bearer ${token}` } });

const person = { email: 'jana.petersen@tannhof.example', password: 'corvaline' };

test('a user signs in, and refreshes the tokens after they have expired', async () => {
  const { code, state } = getResult(await signIn(person));
  expect(state).toBe('s-1');
  const { body: tokens } = await exchange(code);
  // The second of the three parts of a JWT holds the claims, as JSON in base64url.
  const claims = JSON.parse(Buffer.from(tokens.id_token.split('.')[1] ?? '', 'base64url').toString());
  expect(claims).toMatchObject({
    iss: `${sandbox.origin}/`,
    aud: 'app',
    nonce: 'n-1',
    email: person.email,
    'https://corvaline.test/publicUserLoginId': expect.stringMatching(/./),
  });
  // A code is good for one exchange only.
  expect((await exchange(code)).body.error).toBe('invalid_grant');
  // The API accepts the ID token as bearer token and refuses the access token.
  expect((await getWorkspaces(tokens.id_token)).status).toBe(200);
  expect((await getWorkspaces(tokens.access_token)).status).toBe(401);

  sandbox.control.expireTokens();
  expect((await getWorkspaces(tokens.id_token)).status).toBe(401);
  // Two browser tabs use the same refresh token at the same moment.
  const [one, other] = await Promise.all([refresh(tokens.refresh_token), refresh(tokens.refresh_token)]);
  // A refresh hands out a new token, yet the old one still works for the second tab, so both
  // answers must bring a usable ID token.
  expect(one.body.refresh_token).not.toBe(tokens.refresh_token);
  for (const { body } of [one, other]) expect((await getWorkspaces(body.id_token)).status).toBe(200);

  // The refusal applies to one refresh and does not use up the token: the same token gets 403
  // first and 200 after that.
  sandbox.control.refuseNextRefresh();
  expect(await refresh(one.body.refresh_token)).toMatchObject({ status: 403, body: { error: 'mfa_required' } });
  expect((await refresh(one.body.refresh_token)).status).toBe(200);
  // The token was used only a moment ago, which alone would still be accepted. So the refusal
  // below comes from the revocation.
  sandbox.control.revokeRefreshTokens();
  expect((await refresh(one.body.refresh_token)).body.error).toBe('invalid_grant');
});

test('a refresh token that was used more than ten seconds ago is refused', async () => {
  const { refresh_token } = await sandbox.control.signIn({ clientId: 'app' });
  expect((await refresh(refresh_token)).status).toBe(200);
  // One second more than the ten that are allowed. The clock is restored before the expectation,
  // so that a failing one does not leave it mocked for later tests.
  const later = Date.now() + 11_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  const answer = await refresh(refresh_token);
  clock.mockRestore();
  expect(answer.body.error).toBe('invalid_grant');
});

test('a sign-in with a wrong password, verifier or redirect address is refused', async () => {
  // The three refusals differ: a wrong password shows the page again with 401, a cancelled sign-in
  // redirects with an error, and a foreign redirect address gets 400 and no redirect.
  expect((await signIn({ ...person, password: 'wrong' })).status).toBe(401);
  expect(getResult(await signIn({ cancel: '1' })).error).toBe('access_denied');
  expect((await signIn(person, { redirect_uri: 'https://elsewhere.example/' })).status).toBe(400);
  const { code } = getResult(await signIn(person));
  expect((await exchange(code, { code_verifier: 'another' })).body.error).toBe('invalid_grant');
});
