/*
 * Serves characters, either on their own page or as the copy inside a story, and lets owners close
 * comments. Reading needs no account, as the page functions get the reader and decide what to
 * show, while the comment switch passes the ownership check first.
 */
import { defineApiArea } from '../../kit/area';
import type { Row } from '../../kit/row';
import { flag, optional } from '../../kit/shape';
import { getCharacterForReader, getCharacterInStoryline } from '../feeds/workPages';
import { requireOwnEditableWork } from '../users/requireAccount';

export const characters = defineApiArea(({ get, put }) => {
  get('characters/:characterId', { access: 'anyone' }, ({ params, ...reader }) =>
    getCharacterForReader(reader, params.characterId),
  );

  get(
    'storylines/:storylineId/characters/:characterId',
    { access: 'anyone', query: { draft: optional(flag) } },
    ({ params, query, ...reader }) =>
      getCharacterInStoryline(reader, params.storylineId, params.characterId, query.draft),
  );

  // `records` is both the path and the name of the collection, so the two must stay identical.
  for (const records of ['characters', 'storylines'] as const) {
    put(`${records}/:id/comments`, { body: { commentsDisabled: flag } }, ({ params, body, user, store }) => {
      const { _id } = requireOwnEditableWork<Row & { _userId?: string }>(store[records], params.id, user);
      store[records].change(_id, body);
    });
  }
});
