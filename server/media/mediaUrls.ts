import type { FastifyRequest } from 'fastify';
import { publicOrigin } from '../../kit/address';
import { SCHEME } from '../../kit/mediaRef';

const originOf = (request: FastifyRequest) => `${publicOrigin(request)}/media/`;

export const replaceMediaRefsByUrls = (request: FastifyRequest, json: string) =>
  json.includes(SCHEME) ? createMediaUrlReplacer(request)(json) : json;

/**
 * Returns a function that replaces media references by full URLs. It doesn't refer to the request, so that long
 * connections don't keep that in memory.
 */
export function createMediaUrlReplacer(request: FastifyRequest) {
  // Computed once, because a long list contains thousands of files.
  const origin = originOf(request);
  return (json: string) => json.replaceAll(SCHEME, () => origin);
}

export const replaceMediaUrlsByRefs = (request: FastifyRequest, json: string) =>
  json.replaceAll(originOf(request), () => SCHEME);
