import type { FastifyRequest } from 'fastify';
import { matchesRequest } from './requestPattern';

export type ReceivedRequest = {
  method: string;
  /** The path with its query. */
  url: string;
  workspaceId?: string;
  body?: unknown;
  status?: number;
};

const KEPT = 2000;
/** These requests contain passwords, codes and tokens, so their bodies are not stored. */
const SECRET = ['/authorize', '/oauth/'];

/** Stores all received requests, so that tests can check what the app has sent. */
export class RequestLog {
  private entries: ReceivedRequest[] = [];
  private readonly byRequest = new WeakMap<FastifyRequest, ReceivedRequest>();

  begin(request: FastifyRequest): void {
    if (request.url.startsWith('/sandbox/')) return;
    const isSecret = SECRET.some((path) => request.url.startsWith(path));
    const entry = {
      method: request.method,
      url: isSecret ? (request.url.split('?')[0] ?? '') : request.url,
      workspaceId: request.headers['x-corvaline-workspace-id'] as string | undefined,
    };
    this.byRequest.set(request, entry);
    this.entries.push(entry);
    if (this.entries.length > KEPT) this.entries = this.entries.slice(-KEPT / 2);
  }

  keepBody(request: FastifyRequest): void {
    const entry = this.byRequest.get(request);
    if (entry && !request.isMultipart() && !SECRET.some((path) => request.url.startsWith(path)))
      entry.body = request.body;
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
