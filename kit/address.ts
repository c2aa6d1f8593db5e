import type { AddressInfo } from 'node:net';
import type { FastifyInstance, FastifyRequest } from 'fastify';

export const getLocalServerUrl = ({ server }: Pick<FastifyInstance, 'server'>) =>
  `http://localhost:${(server.address() as AddressInfo).port}`;

const HOST = /^(?:[a-z\d_.-]{1,100}|\[[a-f\d:.]{2,45}\])(?::\d{1,5})?$/i;

/** The address is checked, because the Host header comes from the client. */
export const getPublicOrigin = ({ protocol, host, server }: FastifyRequest) =>
  HOST.test(host) ? `${protocol}://${host}` : getLocalServerUrl(server);
