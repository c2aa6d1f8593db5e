import { area } from '../kit/area';
import { notFound } from '../kit/errors';

/** One character, as whoever may see it reads it. */
export const characters = area(({ get }) => {
  get('characters/:characterId', { access: 'anyone' }, ({ params, user, store }) => {
    const character = store.characters.need(params.characterId);
    const isOwn = user !== null && character._userId === user._id;
    const { visibility, secretMode } = character;
    if (visibility === 'hidden' || (visibility === 'private' && !isOwn)) throw notFound('This character');
    return secretMode && !isOwn ? { ...character, promptDescription: undefined } : character;
  });
});
