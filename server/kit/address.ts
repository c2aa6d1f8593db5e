import type { AddressInfo } from 'node:net';
import type { FastifyInstance } from 'fastify';

/** Where this server is found, whatever a request says of it. */
export const addressOf = ({ server }: Pick<FastifyInstance, 'server'>) =>
  `http://localhost:${(server.address() as AddressInfo).port}`;
