import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { findMembership } from '../data/people';
import type { Identity } from '../identity/Identity';
import type { AccountCall, Answer, Api, Call, Handler, Method, OpenCall, Routes, Sandbox } from './api';
import { Refusal } from './Refusal';
import { Fields, Query } from './reader';

const METHODS: Method[] = ['get', 'post', 'put', 'patch', 'delete'];

const readRequest = ({ params, query, body, headers }: FastifyRequest): OpenCall => ({
  params: params as OpenCall['params'],
  query: new Query(query as Record<string, string | string[]>),
  body,
  fields: new Fields(body),
  headers,
});

const send = (reply: FastifyReply, answer: Answer) => (answer === null ? reply.send('') : reply.send(answer ?? {}));

/** Creates the functions that add routes. `ask` identifies the sender of a request or refuses it. */
const createRoutes = <Asked extends OpenCall>(
  server: FastifyInstance,
  ask: (request: FastifyRequest) => Asked,
): Routes<Asked> =>
  Object.fromEntries(
    METHODS.map((method) => [
      method,
      (path: string, handler: Handler<Asked>) => {
        server[method](path, async (request, reply) => {
          const call = ask(request);
          const answer = await handler(call);
          // Only here: with other methods the change has been made by now.
          if (method === 'get') call.query.refuseUnused();
          return send(reply, answer);
        });
      },
    ]),
  ) as Routes<Asked>;

/** Creates the object with which endpoint files add their routes. */
export function createApi(server: FastifyInstance, sandbox: Sandbox, identity: Identity): Api {
  const askAccount = (request: FastifyRequest): AccountCall => ({
    account: identity.authenticate(request.headers.authorization),
    ...readRequest(request),
  });

  const askMember = (request: FastifyRequest): Call => {
    const call = askAccount(request);
    const workspaceId = request.headers['x-corvaline-workspace-id'];
    if (!workspaceId) throw new Refusal(400, 'The header "X-Corvaline-Workspace-Id" is missing');
    const workspace = sandbox.world.workspaces.get(String(workspaceId));
    const member = workspace && findMembership(workspace, call.account);
    if (!member) throw new Refusal(403, `${call.account.email} has no access to workspace ${workspaceId}`);
    return { ...call, workspace, member };
  };

  const { live, searchKeys, after, push } = sandbox;
  return {
    withoutWorkspace: createRoutes(server, askAccount),
    withoutToken: createRoutes(server, readRequest),
    get world() {
      return sandbox.world;
    },
    live,
    searchKeys,
    after,
    push,
    // Must come after the getter. Compiled for tests, a spread before it would turn it into its first value, and
    // endpoints would work with the old data after a reset.
    ...createRoutes(server, askMember),
  };
}
