import type { FastifyInstance } from 'fastify';
import { Refusal } from '../server/Refusal';
import type { Control } from './createControl';

type Action = (argument?: unknown) => unknown;

/**
 * Offers the control functions over HTTP, for use from another process:
 * `POST /sandbox/<name>` with the argument as JSON.
 */
export function controlRoutes(server: FastifyInstance, control: Control): void {
  const actions = new Map(
    Object.entries<unknown>(control).filter((entry): entry is [string, Action] => typeof entry[1] === 'function'),
  );
  server.post<{ Params: { name: string } }>('/sandbox/:name', async ({ params, body }) => {
    const action = actions.get(params.name);
    if (!action) throw new Refusal(404, `There is no control "${params.name}", only ${[...actions.keys()].join(', ')}`);
    return (await action(body ?? undefined)) ?? {};
  });
}
