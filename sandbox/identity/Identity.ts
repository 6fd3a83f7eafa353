/*
 * Plays the part of an OAuth and OpenID Connect server: it turns a sign-in into a one-time code,
 * the code into tokens, and a refresh token into new tokens. `createCode` stores the request,
 * `exchangeCode` and `refresh` check what the application sends, and both end in `issue`. All
 * codes and tokens live in maps in memory, and a bearer token is accepted because it is found
 * there. Accounts are read from the current world on each use, so tokens work only while their
 * account exists.
 */
import { createHash, generateKeyPair, type KeyObject, randomUUID, sign } from 'node:crypto';
import { promisify } from 'node:util';
import type { Account, World } from '../data/world';
import { Refusal } from '../server/Refusal';
import { getProfile } from './getProfile';

/** The parameters with which an application has opened the sign-in page. */
export type SignInRequest = {
  clientId: string;
  redirectUri: string;
  scope: string;
  codeChallenge: string;
  nonce?: string;
};

type Grant = Omit<SignInRequest, 'redirectUri' | 'codeChallenge'> & { accountId: string };
type Code = SignInRequest & { accountId: string; refuseRefresh?: RefreshRefusal; expiresAt: number };
/** Why the next renewal fails: a second factor is required, or the session has ended. */
export type RefreshRefusal = 'mfa_required' | 'invalid_grant';

/** What an application sends to get tokens for a code. `verifier` proves that it has opened the sign-in page itself. */
type CodeExchange = { code: string; clientId: string; redirectUri: string; verifier: string };

export type Tokens = {
  id_token: string;
  access_token: string;
  refresh_token?: string;
  token_type: 'Bearer';
  expires_in: number;
  scope: string;
};

/** The error of a refused token request. */
export class TokenRefusal extends Error {
  constructor(
    readonly code: 'invalid_request' | 'invalid_grant' | 'mfa_required' | 'unsupported_grant_type',
    message: string,
  ) {
    super(message);
  }
}

const CODE_LIFE = 60_000;
/** A used refresh token stays valid for this time, because two browser tabs may use it at the same moment. */
const USED_REFRESH_TOKEN_GRACE = 10_000;

const base64url = (text: string) => Buffer.from(text).toString('base64url');
const now = () => Date.now();

/** Issues and checks the codes and tokens of all users. */
export class Identity {
  /**
   * A promise, because the constructor cannot wait for the key pair. Signing and `getKeys` await
   * the same one, so the published key fits every signature.
   */
  private readonly keys = promisify(generateKeyPair)('rsa', { modulusLength: 2048 });
  /**
   * Appears in each token's header and in the published key, so that clients can match the two.
   */
  private readonly keyId = randomUUID();
  private readonly codes = new Map<string, Code>();
  private readonly refreshTokens = new Map<string, Grant & { usedAt?: number; refuse?: RefreshRefusal }>();
  /** The valid tokens, by their text. */
  private readonly idTokens = new Map<string, { accountId: string; expiresAt: number }>();
  private readonly accessTokens = new Map<string, { accountId: string; expiresAt: number }>();
  /**
   * Applies to the next renewal of any refresh token, whereas `refuse` in the map belongs to a
   * single token.
   */
  private refuseNext?: RefreshRefusal;

  constructor(
    /** A function, because a reset replaces the data. */
    private readonly getWorld: () => World,
    private readonly tokenSeconds: number,
  ) {}

  createCode(accountId: string, request: SignInRequest, refuseRefresh?: RefreshRefusal): string {
    const code = randomUUID();
    this.codes.set(code, { ...request, accountId, refuseRefresh, expiresAt: now() + CODE_LIFE });
    return code;
  }

  async exchangeCode({ code, clientId, redirectUri, verifier }: CodeExchange, issuer: string) {
    const known = this.codes.get(code);
    // Deleted before any check, so a code works for one attempt only, even if that attempt fails.
    this.codes.delete(code);
    if (!known || known.expiresAt < now()) throw new TokenRefusal('invalid_grant', 'The code is unknown, used or old');
    if (known.clientId !== clientId || known.redirectUri !== redirectUri)
      throw new TokenRefusal('invalid_grant', 'The code was made for another client or redirect address');
    // This is the S256 method of PKCE: the application sent the hash when it opened the sign-in
    // page and now shows the text behind it.
    if (createHash('sha256').update(verifier).digest('base64url') !== known.codeChallenge)
      throw new TokenRefusal('invalid_grant', 'code_verifier does not match the code_challenge');
    const { accountId, scope, nonce, refuseRefresh } = known;
    return this.issue({ accountId, clientId, scope, nonce }, issuer, refuseRefresh);
  }

  async refresh(token: string, clientId: string, issuer: string) {
    const known = this.refreshTokens.get(token);
    if (!known || known.clientId !== clientId) throw new TokenRefusal('invalid_grant', 'Unknown refresh token');
    // A token first used at second 0 is still accepted at second 10 and refused after that.
    if (known.usedAt && now() - known.usedAt > USED_REFRESH_TOKEN_GRACE)
      throw new TokenRefusal('invalid_grant', 'This refresh token has been used');
    // The general refusal goes before the token's own. Both are cleared, so one failed renewal
    // uses up both.
    const refusal = this.refuseNext ?? known.refuse;
    this.refuseNext = undefined;
    known.refuse = undefined;
    // The token stays in the map and is not marked as used, so the same one can be renewed
    // afterwards. `invalid_grant` below removes it for good.
    if (refusal === 'mfa_required') throw new TokenRefusal(refusal, 'Multifactor authentication required');
    if (refusal) {
      this.refreshTokens.delete(token);
      throw new TokenRefusal(refusal, 'The session was ended');
    }
    // Keeps the time of the first use. Overwriting it would extend the grace period with each
    // renewal.
    known.usedAt ??= now();
    const { accountId, scope } = known;
    // The nonce belongs to the original sign-in and is not passed on, so renewed identity tokens
    // carry none.
    return this.issue({ accountId, clientId, scope }, issuer);
  }

  /** Issues new tokens for an account. With `refuse`, their first renewal fails. */
  async issue(grant: Grant, issuer: string, refuse?: RefreshRefusal): Promise<Tokens> {
    const account = this.getWorld().accounts.get(grant.accountId);
    if (!account) throw new TokenRefusal('invalid_grant', 'The account is gone');
    // Token times are whole seconds. With `tokenSeconds` at 3600, a clock at 1,700,000,000,500 ms
    // gives `iat` 1,700,000,000 and `exp` 1,700,003,600.
    const times = { iat: Math.floor(now() / 1000), exp: Math.floor(now() / 1000) + this.tokenSeconds };
    const about = { iss: issuer, sub: `sandbox|${account.id}`, ...times };
    const { privateKey } = await this.keys;
    // The claims after the profile replace any of the same name in it. `jti` makes each token's
    // text unique; two tokens issued within one second could otherwise be identical and share a
    // map key.
    const id_token = this.signToken(privateKey, {
      ...about,
      ...getProfile(this.getWorld(), account, issuer.slice(0, -1)),
      aud: grant.clientId,
      nonce: grant.nonce,
      jti: randomUUID(),
    });
    // The issuer must end with a slash: it is joined to the path here without one, and its last
    // character is cut off for `getProfile` above.
    const audience = `${issuer}userinfo`;
    const access_token = this.signToken(privateKey, {
      ...about,
      aud: audience,
      scope: grant.scope,
      jti: randomUUID(),
    });
    // Back to milliseconds, to be compared with `now()`.
    const kept = { accountId: account.id, expiresAt: times.exp * 1000 };
    this.idTokens.set(id_token, kept);
    this.accessTokens.set(access_token, kept);
    const tokens: Tokens = {
      id_token,
      access_token,
      token_type: 'Bearer',
      expires_in: this.tokenSeconds,
      scope: grant.scope,
    };
    // A refresh token is given only if the application asked for the scope `offline_access`.
    if (!grant.scope.split(' ').includes('offline_access')) return tokens;
    const refresh_token = randomUUID();
    this.refreshTokens.set(refresh_token, { ...grant, refuse });
    return { ...tokens, refresh_token };
  }

  /** The account to which the identity token in the header belongs. */
  authenticate(authorization: string | undefined): Account {
    return this.find(this.idTokens, authorization, this.accessTokens);
  }

  /** The account to which the access token in the header belongs. */
  getUser(authorization: string | undefined): Account {
    return this.find(this.accessTokens, authorization, this.idTokens);
  }

  /**
   * Refresh tokens survive, so clients can renew their session after this.
   */
  expireTokens(): void {
    this.idTokens.clear();
    this.accessTokens.clear();
  }

  revokeRefreshTokens(): void {
    this.refreshTokens.clear();
  }

  /** `undefined` takes it back. */
  refuseNextRefresh(why: RefreshRefusal | undefined): void {
    this.refuseNext = why;
  }

  async getKeys() {
    const { publicKey } = await this.keys;
    return { keys: [{ ...publicKey.export({ format: 'jwk' }), kid: this.keyId, alg: 'RS256', use: 'sig' }] };
  }

  private find(valid: typeof this.idTokens, authorization: string | undefined, other: typeof this.idTokens): Account {
    const token = /^Bearer (.+)$/.exec(authorization ?? '')?.[1];
    if (!token) throw new Refusal(401, 'The request carries no token ("Authorization: Bearer …")');
    // Checked first, so that mixing up the two tokens gets a message of its own and not the one
    // for unknown tokens. The wrong kind is recognised even after it has expired, since expired
    // entries stay in the map.
    if (other.has(token))
      throw new Refusal(401, 'Wrong kind of token: the API takes the identity token, /userinfo the access token');
    const known = valid.get(token);
    // An unknown token, an expired one and one whose account is gone all end in the same refusal.
    const account = known && known.expiresAt > now() && this.getWorld().accounts.get(known.accountId);
    if (!account) throw new Refusal(401, 'The token is unknown or has expired');
    return account;
  }

  private signToken(key: KeyObject, claims: object): string {
    const head = base64url(JSON.stringify({ alg: 'RS256', typ: 'JWT', kid: this.keyId }));
    const text = `${head}.${base64url(JSON.stringify(claims))}`;
    // The signature covers the encoded head and claims exactly as they are sent, joined by a dot,
    // as the JWT format requires.
    return `${text}.${sign('RSA-SHA256', Buffer.from(text), key).toString('base64url')}`;
  }
}
