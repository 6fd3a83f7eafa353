/*
 * Registers the HTTP routes of a small OAuth and OpenID Connect service on a Fastify server. A
 * sign-in begins at /authorize, whose page posts its form back to the same URL, so the parameters
 * of the app are still there when the form arrives. The outcome travels to the app's redirect
 * address as a code or an error, and /oauth/token then turns a code or a refresh token into
 * tokens. The routes read requests and shape answers, while issuing and checking codes and tokens
 * is left to identity. They ask getWorld anew for each use instead of keeping a world.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { World } from '../data/world';
import { originOf } from '../server/originOf';
import { Refusal } from '../server/Refusal';
import { Fields, Query } from '../server/reader';
import { drawSignInPage } from './drawSignInPage';
import { getProfile } from './getProfile';
import { type Identity, TokenRefusal } from './Identity';
import { isOwnAddress, readSignInRequest } from './readSignInRequest';

type Options = { identity: Identity; getWorld: () => World; password: string };

/**
 * Scripts stay blocked, as the page has none, while its inline styles, pictures from the same host
 * and the data: icon are let through. default-src does not govern forms, so the form can still be
 * sent.
 */
const POLICY =
  "default-src 'none'; style-src 'unsafe-inline'; img-src 'self' data:; frame-ancestors 'none'; base-uri 'none'";
const queryOf = (request: FastifyRequest) => new Query(request.query as Record<string, string>);
const sendPage = (reply: FastifyReply, page: string) =>
  reply
    .type('text/html; charset=utf-8')
    .headers({ 'content-security-policy': POLICY, 'cache-control': 'no-store', 'referrer-policy': 'no-referrer' })
    .send(page);

/** The routes of the identity service: sign-in page, tokens and keys. */
export function identityRoutes(server: FastifyInstance, { identity, getWorld, password }: Options): void {
  server.get('/authorize', (request, reply) => {
    // Called only for its checks: a bad request throws here, before a page is drawn.
    readSignInRequest(queryOf(request), request.host);
    return sendPage(reply, drawSignInPage({ world: getWorld(), action: request.url, password }));
  });

  server.post('/authorize', (request, reply) => {
    const query = queryOf(request);
    // Checked again, because a POST can arrive without the GET before it, and goBack sends the
    // browser to this address.
    const asked = readSignInRequest(query, request.host);
    const form = new Fields(request.body, 'form');
    // Adds the result to the query of the redirect address and returns state only if the app sent
    // one. Code abc and state s-1 give ?code=abc&state=s-1.
    const goBack = (result: Record<string, string>) => {
      const address = new URL(asked.redirectUri);
      const state = query.text('state');
      for (const [name, value] of Object.entries({ ...result, ...(state && { state }) }))
        address.searchParams.set(name, value);
      // With 303 the browser follows with a GET and does not post the form, with its password, to
      // the app.
      return reply.redirect(address.href, 303);
    };
    // Both are decided before the account is looked up, so they work with empty or wrong fields
    // too.
    if (form.has('cancel')) return goBack({ error: 'access_denied', error_description: 'The sign-in was cancelled' });
    if (form.has('fail')) return goBack({ error: 'server_error', error_description: 'The sign-in service failed' });

    const email = form.textOrNull('email')?.trim() ?? '';
    // A pressed person button names the account and needs no password. A typed address is compared
    // in lower case, so accounts must hold theirs in lower case.
    const account = form.has('account')
      ? getWorld().accounts.get(form.text('account'))
      : [...getWorld().accounts.values()].find((one) => one.email === email.toLowerCase());
    if (!account || (!form.has('account') && form.textOrNull('password') !== password)) {
      // The same message serves an unknown address and a wrong password.
      const problem = 'This e-mail address and password do not belong together.';
      return sendPage(
        reply.status(401),
        drawSignInPage({ world: getWorld(), action: request.url, password, email, problem }),
      );
    }
    // The mfa switch does not stop this sign-in. Its reason is handed over together with the code.
    return goBack({ code: identity.createCode(account.id, asked, form.has('mfa') ? 'mfa_required' : undefined) });
  });

  server.post('/oauth/token', async (request, reply) => {
    const form = new Fields(request.body, 'form');
    // The trailing slash must match the issuer in the discovery document below, because clients
    // compare the two.
    const issuer = `${originOf(request)}/`;
    reply.header('cache-control', 'no-store');
    try {
      const clientId = form.text('client_id');
      // The await matters in these returns: without it a rejected promise would leave the try
      // block, and the catch below would not see it.
      if (form.raw('grant_type') === 'refresh_token')
        return await identity.refresh(form.text('refresh_token'), clientId, issuer);
      if (form.raw('grant_type') !== 'authorization_code')
        throw new TokenRefusal('unsupported_grant_type', 'grant_type: authorization_code or refresh_token');
      const exchange = {
        code: form.text('code'),
        clientId,
        redirectUri: form.text('redirect_uri'),
        verifier: form.text('code_verifier'),
      };
      return await identity.exchangeCode(exchange, issuer);
    } catch (error) {
      // Expected refusals become an OAuth error body. A Refusal, for example from reading a field,
      // is reported as invalid_request with 400, and other errors go on to Fastify.
      if (!(error instanceof TokenRefusal || error instanceof Refusal)) throw error;
      const code = error instanceof TokenRefusal ? error.code : 'invalid_request';
      reply.status(code === 'mfa_required' ? 403 : 400);
      return { error: code, error_description: error.message };
    }
  });

  server.get('/userinfo', (request) => {
    const account = identity.getUser(request.headers.authorization);
    return { sub: `sandbox|${account.id}`, ...getProfile(getWorld(), account, originOf(request)) };
  });

  // There is no session to end, because every sign-in asks for the user again. So only redirect back.
  server.get('/v2/logout', (request, reply) => {
    const address = queryOf(request).text('returnTo');
    if (!address) return reply.type('text/plain').send('You are signed out.');
    // The same check as for the redirect address of a sign-in. Without it this route would forward
    // to any address it is given.
    if (!isOwnAddress(address, request.host)) throw new Refusal(400, `returnTo "${address}" is not allowed here`);
    return reply.redirect(address, 303);
  });

  server.get('/.well-known/jwks.json', () => identity.getKeys());
  server.get('/.well-known/openid-configuration', (request) => {
    const origin = originOf(request);
    return {
      issuer: `${origin}/`,
      authorization_endpoint: `${origin}/authorize`,
      token_endpoint: `${origin}/oauth/token`,
      userinfo_endpoint: `${origin}/userinfo`,
      end_session_endpoint: `${origin}/v2/logout`,
      jwks_uri: `${origin}/.well-known/jwks.json`,
      response_types_supported: ['code'],
      subject_types_supported: ['public'],
      id_token_signing_alg_values_supported: ['RS256'],
      code_challenge_methods_supported: ['S256'],
    };
  });
}
