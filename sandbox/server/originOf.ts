import type { FastifyRequest } from 'fastify';

/** The address under which the client reaches the sandbox, which differs between this machine and phones. */
export const originOf = (request: FastifyRequest) => `http://${request.host}`;
