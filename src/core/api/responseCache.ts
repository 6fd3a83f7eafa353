import axios, { type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { forgetAfter } from '../store/endings';
import type { HttpClient } from './createHttpClient';
import { SEARCH_TOKEN_HEADER, WORKSPACE_HEADER } from './headers';
import { isReadOnly } from './untilSignOut';

const DEFAULT_TTL = 500;

/** Answers are kept as text. Each caller parses its own copy, so nobody can change the records of another caller. */
type Kept = { answer: AxiosResponse; expiresAt: number };

// Shared by all clients: a change sent through one client makes the answers of every other client outdated.
const keptAnswers = new Map<string, Kept>();
let changes = 0;

/** The key contains token and workspace, so that no other user or workspace gets this answer. */
function getKey(request: InternalAxiosRequestConfig) {
  const { headers, method, data } = request;
  const sender = ['Authorization', SEARCH_TOKEN_HEADER, WORKSPACE_HEADER].map((name) => headers.get(name));
  return JSON.stringify([...sender, method, axios.getUri(request), data]);
}

/** Called before and after every change, since an answer read in between may lack it. */
export function forgetAnswers() {
  changes += 1;
  keptAnswers.clear();
}

forgetAfter('session', forgetAnswers);

function keep(key: string, answer: AxiosResponse, ttl: number) {
  const now = Date.now();
  for (const [other, { expiresAt }] of keptAnswers) if (expiresAt <= now) keptAnswers.delete(other);
  if (ttl > 0) keptAnswers.set(key, { answer: { ...answer }, expiresAt: now + ttl });
  else keptAnswers.delete(key);
}

/** Keeps the client's answers for a short time. Returns the same client. */
export function withCache(client: HttpClient): HttpClient {
  const send = axios.getAdapter(client.defaults.adapter);

  client.defaults.adapter = async (request) => {
    if (!isReadOnly(request)) {
      forgetAnswers();
      return send(request).finally(forgetAnswers);
    }
    const { cache = {} } = request;
    if (cache === false) return send(request);

    const key = getKey(request);
    const kept = keptAnswers.get(key);
    if (kept && kept.expiresAt > Date.now() && !cache.override) return { ...kept.answer, config: request };

    const changesBefore = changes;
    const answer = await send(request);
    if (changes === changesBefore) keep(key, answer, cache.ttl ?? DEFAULT_TTL);
    return answer;
  };
  return client;
}
