import type { AddressInfo } from 'node:net';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Where this server is found, whatever a request says of it. */
export const addressOf = ({ server }: Pick<FastifyInstance, 'server'>) =>
  `http://localhost:${(server.address() as AddressInfo).port}`;

/** A name or a number of a machine, and a port. */
const HOST = /^(?:[a-z\d_.-]{1,100}|\[[a-f\d:.]{2,45}\])(?::\d{1,5})?$/i;

/** Where whoever asks has found this server: an answer may hold it a thousand times, so it is never more than a name. */
export const publicOrigin = ({ protocol, host, server }: FastifyRequest) =>
  HOST.test(host) ? `${protocol}://${host}` : addressOf(server);
