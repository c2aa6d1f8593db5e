/*
 * Builds the address of a user's partner pages around a random secret, which is stored on first
 * use so that later calls find it again.
 */
import { randomBytes } from 'node:crypto';
import { getPublicOrigin } from '../../kit/address';
import type { Call } from '../../kit/area';
import type { Store } from '../collections';

const passOf = (store: Store, _userId: string) =>
  store.passes.one({ _userId }) ?? store.passes.add({ _userId, secret: randomBytes(18).toString('base64url') });

export const createPartnerPageUrl = ({ store, user, request }: Pick<Call, 'store' | 'user' | 'request'>) =>
  `${getPublicOrigin(request)}/partner/${passOf(store, user._id).secret}`;
