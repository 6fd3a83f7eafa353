import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { errorBody } from '../server/errorBody';
import { Fields } from '../server/reader';
import { matchesRequest } from './matchesRequest';

export type Fault = {
  /** A pattern such as "GET /v6/conversations", see `matchesRequest`. */
  request: string;
  /** The number of requests that are affected. By default one. */
  times?: number;
  /** Milliseconds to wait before the answer or the fault. */
  delay?: number;
  /** Answer with this status without handling the request. */
  status?: number;
  body?: unknown;
  /** Close the connection without an answer. Chromium repeats a failed GET once, so use `times: 2`. */
  drop?: boolean;
  /** Never answer but keep the connection open. With a promise: only until that is fulfilled. */
  hold?: boolean | Promise<void>;
  /** Handle the request first, and apply the fault only to its answer. */
  after?: boolean;
};

async function pause({ delay, hold }: Fault) {
  if (delay) await wait(delay, undefined, { ref: false });
  if (hold) await (hold === true ? new Promise(() => {}) : hold);
}

/** The faults for the next requests, in the order in which they were added. */
export class Faults {
  private waiting: { fault: Fault; left: number }[] = [];
  private readonly late = new WeakMap<FastifyRequest, Fault>();

  add(fault: Fault): void {
    // Every later request would fail at a fault without a pattern, which can arrive over HTTP.
    new Fields(fault, 'fault').text('request');
    this.waiting.push({ fault, left: fault.times ?? 1 });
  }

  clear(): void {
    this.waiting = [];
  }

  /** Runs before the request is handled. */
  async meet(request: FastifyRequest, reply: FastifyReply): Promise<FastifyReply | undefined> {
    // A fault for all requests would otherwise hit the one that clears it.
    if (request.url.startsWith('/sandbox/')) return;
    const met = this.waiting.find(({ fault }) => matchesRequest(fault.request, request));
    if (!met) return;
    met.left--;
    this.waiting = this.waiting.filter(({ left }) => left > 0);
    if (met.fault.after) {
      this.late.set(request, met.fault);
      return;
    }
    const { status, body, drop } = met.fault;
    await pause(met.fault);
    if (drop) {
      reply.hijack();
      request.raw.socket.destroy();
      return reply;
    }
    if (status) return reply.status(status).send(body ?? errorBody(status, 'The sandbox was asked to fail here'));
  }

  /** Runs before every answer is sent and returns the final answer. */
  async meetAnswer(request: FastifyRequest, reply: FastifyReply, answer: unknown): Promise<unknown> {
    const fault = this.late.get(request);
    if (!fault) return answer;
    const { status, body, drop } = fault;
    await pause(fault);
    if (drop) request.raw.socket.destroy();
    if (!status) return answer;
    reply.status(status).type('application/json');
    return JSON.stringify(body ?? errorBody(status, 'The sandbox was asked to lose this answer'));
  }
}
