/*
 * Serves single characters: makes private ones, reads them alone or as a storyline has them, and
 * switches comments on their pages. Reading is left to the feed helpers, while writing first
 * checks that the record belongs to the user. A new character passes through pictureOf for its
 * media and through repeated before it is stored, so that a request sent again does not make a
 * second one.
 */
import { isSame } from '@/helpers/flow/same';
import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import { sheetShape } from '../chats/sheetShape';
import type { Store } from '../collections';
import { characterFor, characterIn } from '../feeds/reading';
import { area } from '../kit/area';
import { badRequest } from '../kit/errors';
import { newestFirst, owned } from '../kit/lists';
import { fields, flag, line, list, maybe, oneOf, text, upTo } from '../kit/shape';
import { requireAccount } from '../users/requireAccount';
import type { User } from '../users/user';

const LOST_ANSWER_MS = 10 * 60_000;

const newCharacter = {
  name: upTo(100),
  descriptionSummary: maybe(upTo(2000)),
  description: maybe(text),
  promptDescription: maybe(text),
  media: maybe(list(fields<MediaEntry>({ _id: line, compositionType: maybe(oneOf('foreground')) }))),
  _customCoverMediaId: maybe(line),
  visibility: oneOf('private'),
  languageCode: maybe(line),
  advancedMode: maybe(flag),
  secretMode: maybe(flag),
  sheets: maybe(fields<NonNullable<Character['sheets']>>({ ...sheetShape, custom: maybe(sheetShape.custom) })),
};

/** One character, as whoever may see them reads them, or as a storyline has them. */
export const characters = area(({ get, post, put }) => {
  /** Somebody whom only their player knows. */
  post('characters', { body: newCharacter }, ({ body: { media = [], ...body }, user, store }) => {
    // The account is checked before anything is looked up. The name is trimmed afterwards, so one
    // of blanks only is refused although it passed the shape.
    requireAccount(user);
    const name = body.name.trim();
    if (!name) throw badRequest('A character needs a name.');
    // Url and size come from the user's own stored media, and only compositionType is taken from
    // the request.
    const pictures = media.map(({ _id, compositionType }) => ({ ...pictureOf(store, user, _id), compositionType }));
    // The chosen cover need not be among the pictures. Without one the first picture serves, and
    // without pictures the cover stays undefined.
    const cover = body._customCoverMediaId ? pictureOf(store, user, body._customCoverMediaId) : pictures[0];
    const character = { ...body, name, _userId: user._id, media: pictures, cover, tags: [] };
    return repeated(store, character) ?? store.characters.add(character);
  });

  get('characters/:characterId', { access: 'anyone' }, ({ params, ...reader }) =>
    characterFor(reader, params.characterId),
  );

  get(
    'storylines/:storylineId/characters/:characterId',
    { access: 'anyone', query: { draft: maybe(flag) } },
    ({ params, query, ...reader }) => characterIn(reader, params.storylineId, params.characterId, query.draft),
  );

  // Registers the same route for both collections. The body can hold nothing but commentsDisabled,
  // so no other field can be changed this way.
  for (const records of ['characters', 'storylines'] as const) {
    put(`${records}/:id/comments`, { body: { commentsDisabled: flag } }, ({ params, body, user, store }) => {
      const { _id } = owned(store[records].need(params.id), user);
      store[records].change(_id, body);
    });
  }
});

function pictureOf(store: Store, user: User, id: string) {
  const { _id, url, width, height } = owned(store.media.need(id), user);
  return { _id, url, width, height };
}

/** The same once more, because the answer was lost on its way: nobody wants to be there twice. */
function repeated(store: Store, character: Omit<Character, '_id'>) {
  // Only the user's newest character is compared: after A and then B, a second A is stored again.
  const [newest] = newestFirst(store.characters.where({ _userId: character._userId }));
  if (!newest || Date.now() - Date.parse(newest.createdAt ?? '') > LOST_ANSWER_MS) return undefined;
  // The new character has no id or times yet, so these are taken off before the two are compared.
  const { _id, createdAt, updatedAt, ...known } = newest;
  return isSame(known, character) ? newest : undefined;
}
