import type { FastifyInstance } from 'fastify';
import { Refusal } from '../server/Refusal';
import type { Control } from './createControl';

/**
 * Offers the control functions over HTTP, for use from another process:
 * `POST /sandbox/<name>` with the argument as JSON.
 */
export function controlRoutes(server: FastifyInstance, control: Control): void {
  const actions = new Map<string, unknown>(
    Object.entries(control).filter(([, action]) => typeof action === 'function'),
  );
  server.post<{ Params: { name: string } }>('/sandbox/:name', async ({ params, body }) => {
    const action = actions.get(params.name);
    if (typeof action !== 'function')
      throw new Refusal(404, `There is no control "${params.name}", only ${[...actions.keys()].join(', ')}`);
    return (await action(body ?? undefined)) ?? {};
  });
}
