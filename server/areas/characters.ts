import { isReadable } from '../feeds/reading';
import { area } from '../kit/area';
import { notFound } from '../kit/errors';

/** One character, as whoever may see it reads it. */
export const characters = area(({ get }) => {
  get('characters/:characterId', { access: 'anyone' }, ({ params, user, store }) => {
    const character = store.characters.need(params.characterId);
    if (!isReadable(user, character)) throw notFound('This character');
    return character;
  });
});
