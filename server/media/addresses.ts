import type { FastifyRequest } from 'fastify';
import { publicOrigin } from '../../kit/address';
import { SCHEME } from '../../kit/mediaRef';

const originOf = (request: FastifyRequest) => `${publicOrigin(request)}/media/`;

export const withAddresses = (request: FastifyRequest, json: string) =>
  json.includes(SCHEME) ? addressesFor(request)(json) : json;

/** The same for whoever goes on being told: nothing else of what they asked with is kept for that. */
export function addressesFor(request: FastifyRequest) {
  // A long list names thousands of files.
  const origin = originOf(request);
  return (json: string) => json.replaceAll(SCHEME, () => origin);
}

export const withoutAddresses = (request: FastifyRequest, json: string) =>
  json.replaceAll(originOf(request), () => SCHEME);
