import { area } from '../kit/area';
import { gate } from '../kit/errors';
import { flag, maybe, oneOf } from '../kit/shape';

const KINDS = ['stories', 'characters', 'chats', 'follows', 'likes', 'saves'] as const;

/** There is no sister edition beside this server: nobody has anything to bring along. */
export const sisterImport = area(({ get, post }) => {
  get('sister-import', () => ({ eligible: false, available: false, reason: 'NO_MATCHING_ACCOUNT', summary: {} }));

  post('sister-import/items', { body: { kind: oneOf(...KINDS), all: maybe(flag) } }, () => {
    throw gate(400, 'NOTHING_TO_IMPORT', 'There is nothing to bring along.');
  });
});
