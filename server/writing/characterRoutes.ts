import { area } from '../../kit/area';
import type { Row } from '../../kit/row';
import { flag, optional } from '../../kit/shape';
import { characterFor, characterIn } from '../feeds/reading';
import { requireOwnWork } from '../users/requireAccount';

/** A character for its own page, or as stored in a storyline. */
export const characters = area(({ get, put }) => {
  get('characters/:characterId', { access: 'anyone' }, ({ params, ...reader }) =>
    characterFor(reader, params.characterId),
  );

  get(
    'storylines/:storylineId/characters/:characterId',
    { access: 'anyone', query: { draft: optional(flag) } },
    ({ params, query, ...reader }) => characterIn(reader, params.storylineId, params.characterId, query.draft),
  );

  for (const records of ['characters', 'storylines'] as const) {
    put(`${records}/:id/comments`, { body: { commentsDisabled: flag } }, ({ params, body, user, store }) => {
      const { _id } = requireOwnWork<Row & { _userId?: string }>(store[records], params.id, user);
      store[records].change(_id, body);
    });
  }
});
