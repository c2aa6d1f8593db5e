import type { FastifyRequest } from 'fastify';
import type { Store } from '../collections';
import { ApiError } from '../kit/errors';
import type { User } from '../users/user';
import type { Tokens } from './tokens';

export function createIdentity({ store, tokens }: { store: Store; tokens: Tokens }) {
  return {
    tokens,
    /** Whoever the call's token names; null without a token. A token that is not good any more refuses the call. */
    userOf: async (request: FastifyRequest): Promise<User | null> => {
      const token = request.headers.authorization;
      if (!token) return null;
      const claims = await tokens.read('identity', token);
      const user = claims && store.users.find(({ uid }) => uid === claims.sub);
      if (!user) throw new ApiError(401, 'Your sign-in has run out.');
      return user;
    },
  };
}

export type Identity = ReturnType<typeof createIdentity>;
