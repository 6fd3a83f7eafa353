import type { FastifyRequest } from 'fastify';
import { matchesRequest } from './matchesRequest';

export type ReceivedRequest = {
  method: string;
  /** The path with its query. */
  url: string;
  workspaceId?: string;
  body?: unknown;
  status?: number;
};

/** If there are more entries, the older half is deleted. */
const MOST_ENTRIES = 2000;
/** These requests contain passwords, codes and tokens, so neither their queries nor their bodies are stored. */
const isSecret = (url: string) => url.startsWith('/authorize') || url.startsWith('/oauth/');

/** Stores all received requests, so that tests can check what the app has sent. */
export class RequestLog {
  private entries: ReceivedRequest[] = [];
  private readonly byRequest = new WeakMap<FastifyRequest, ReceivedRequest>();

  begin(request: FastifyRequest): void {
    if (request.url.startsWith('/sandbox/')) return;
    const entry = {
      method: request.method,
      url: isSecret(request.url) ? (request.url.split('?')[0] ?? '') : request.url,
      workspaceId: request.headers['x-corvaline-workspace-id'] as string | undefined,
    };
    this.byRequest.set(request, entry);
    this.entries.push(entry);
    if (this.entries.length > MOST_ENTRIES) this.entries = this.entries.slice(-MOST_ENTRIES / 2);
  }

  keepBody(request: FastifyRequest): void {
    const entry = this.byRequest.get(request);
    if (entry && !request.isMultipart() && !isSecret(request.url)) entry.body = request.body;
  }

  end(request: FastifyRequest, status: number): void {
    const entry = this.byRequest.get(request);
    if (entry) entry.status = status;
  }

  find(pattern = '*'): ReceivedRequest[] {
    return this.entries.filter((entry) => matchesRequest(pattern, entry));
  }

  clear(): void {
    this.entries = [];
  }
}
