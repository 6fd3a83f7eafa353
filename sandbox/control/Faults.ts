import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { errorBody } from '../server/errorBody';
import { matchesRequest } from './requestPattern';

export type Fault = {
  /** As "GET /v6/conversations"; see `matchesRequest`. */
  request: string;
  /** How many matching requests it meets. */
  times?: number;
  /** Milliseconds before the answer, or before the fault. */
  delay?: number;
  /** Answers with this status instead of doing anything. */
  status?: number;
  body?: unknown;
  /** Ends the connection without an answer. Chromium repeats a dropped GET once: use `times: 2`. */
  drop?: boolean;
  /** Never answers, and keeps the connection open. */
  hold?: boolean;
  /** Only the answer meets all that: the work is done by then. */
  after?: boolean;
};

/** What shall go wrong with the next requests, in the order in which it was asked for. */
export class Faults {
  private waiting: { fault: Fault; left: number }[] = [];
  private readonly late = new WeakMap<FastifyRequest, Fault>();

  add(fault: Fault): void {
    this.waiting.push({ fault, left: fault.times ?? 1 });
  }

  clear(): void {
    this.waiting = [];
  }

  /** Runs before everything else that answers a request. */
  async meet(request: FastifyRequest, reply: FastifyReply): Promise<FastifyReply | undefined> {
    const met = this.waiting.find(({ fault }) => matchesRequest(fault.request, request));
    if (!met) return;
    met.left--;
    this.waiting = this.waiting.filter(({ left }) => left > 0);
    if (met.fault.after) {
      this.late.set(request, met.fault);
      return;
    }
    const { delay, status, body, drop, hold } = met.fault;
    if (delay) await wait(delay, undefined, { ref: false });
    if (hold) return new Promise(() => {});
    if (drop) {
      reply.hijack();
      request.raw.destroy();
      return reply;
    }
    if (status) return reply.status(status).send(body ?? errorBody(status, 'The sandbox was asked to fail here'));
  }

  /** Runs with every answer, and gives the one that goes out. */
  async meetAnswer(request: FastifyRequest, reply: FastifyReply, answer: unknown): Promise<unknown> {
    const { delay, status, body, drop, hold } = this.late.get(request) ?? {};
    if (delay) await wait(delay, undefined, { ref: false });
    if (hold) return new Promise(() => {});
    if (drop) request.raw.destroy();
    if (!status) return answer;
    reply.status(status).type('application/json');
    return JSON.stringify(body ?? errorBody(status, 'The sandbox was asked to lose this answer'));
  }
}
