import { countAhead } from '@/helpers/text/tokens';
import type { WritingAnswers } from '@/types/answers/writing';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';
import type { Store } from '../collections';
import { characterFor, storylineFor, withRevision } from '../feeds/reading';
import { area, type Call } from '../kit/area';
import { breathe } from '../kit/breath';
import type { Row } from '../kit/collection';
import { badRequest, forbidden } from '../kit/errors';
import { owned } from '../kit/lists';
import { joining } from '../storyteller/codex';
import { requireAccount } from '../users/requireAccount';
import type { User } from '../users/user';
import { writeCharacter } from './character';
import { takeUploads } from './media';
import { askForReview, countPublished, takeBackCast } from './review';
import { characterShape, type SentMedia, type SentStoryline, storylineShape } from './shapes';
import { writeStoryline } from './storyline';
import { keepCharacter, keepStoryline, madeAs } from './versions';

/** What people write themselves: stories, and the people in them. */
export const authors = area<WritingAnswers>(({ post, delete: remove }) => {
  post('storylines', { body: storylineShape }, async ({ body, ...call }) => {
    const { store, user } = call;
    const known = ownStoryline(store, user, body._id);
    const uploads = await readyToWrite(call, [known, body, ...peopleIn(store, body)], body.media);
    return store.together(() => {
      const before = ownStoryline(store, user, body._id ?? madeAs(store.storylines, user, body.draftKey));
      const written = writeStoryline({ store, user }, body, before && withRevision(before), uploads);
      const kept = keepStoryline({ store, user }, written, before, body);
      if (before?.publishedAt && kept.visibility !== before.visibility) countPublished(store, user._id);
      if (before?.visibility === 'public' && kept.visibility !== 'public') takeBackCast(store, kept);
      if (kept !== before) askForReview(call, 'storylines', kept._id);
      return { ...storylineFor({ store, user }, kept._id), userCounts: countsOf(store, user) };
    });
  });

  remove('storylines/:storylineId', ({ params, store, user }) => {
    const storyline = ownStoryline(store, user, params.storylineId)!;
    const { _id, characterSnapshots = [], personaSnapshots = [] } = storyline;
    store.storylines.remove(_id);
    takeBackCast(store, storyline);
    const [published] = store.decisions.where({ _storylineId: _id, type: 'approved' }, { limit: 1 });
    store.decisions.removeWhere({ _storylineId: _id });
    // It counts for the week all the same.
    if (published) store.decisions.add({ ...published, message: undefined });
    forgetCast(store, user, [...characterSnapshots, ...personaSnapshots]);
    countPublished(store, user._id);
    return { userCounts: countsOf(store, user) };
  });

  /** Somebody for everybody, for one story only, or for their player alone. */
  post('characters', { body: characterShape }, async ({ body, ...call }) => {
    const { store, user } = call;
    // Guests may write a story, and need people for it.
    if (body.visibility !== 'hidden') requireAccount(user);
    const name = body.name?.trim();
    if (!name && (body.name !== undefined || !body._id)) throw badRequest('A character needs a name.');
    const uploads = await readyToWrite(call, [ownCharacter(store, user, body._id), body], body.media);
    return store.together(() => {
      const before = ownCharacter(store, user, body._id ?? madeAs(store.characters, user, body.draftKey));
      const known = before && { ...before, ...before.draft?.body };
      const written = writeCharacter({ store, user }, { ...body, name }, known, uploads);
      const kept = keepCharacter({ store, user }, written, before, body);
      if (kept !== before) askForReview(call, 'characters', kept._id);
      return { ...characterFor({ store, user }, kept._id), userCounts: countsOf(store, user) };
    });
  });

  /** Stories keep the copy that they have. */
  remove('characters/:characterId', ({ params, store, user }) => {
    store.characters.remove(ownCharacter(store, user, params.characterId)!._id);
    return { userCounts: countsOf(store, user) };
  });
});

/** All that has to be waited for, before the record is written in one step. */
async function readyToWrite(call: Pick<Call, 'files' | 'user'>, texts: unknown[], media?: SentMedia[] | null) {
  await countAhead(texts, breathe);
  return takeUploads(call, media ?? []);
}

/** What is told of whoever comes into a story as its cast or by its codex; each is read once, however often they are named. */
function peopleIn(store: Store, { characterSnapshots, personaSnapshots, codex }: SentStoryline) {
  const cast = [...(characterSnapshots ?? []), ...(personaSnapshots ?? [])].map(({ _id }) => _id);
  return [...new Set([...cast, ...(codex ?? []).flatMap(joining)])]
    .map(id => store.characters.get(id))
    .map(one => [one?.promptDescription, one?.description, one?.exampleDialogue]);
}

const ownStoryline = (store: Store, user: User, id?: string) =>
  id === undefined ? undefined : editable(owned(store.storylines.need(id), user));
const ownCharacter = (store: Store, user: User, id?: string) =>
  id === undefined ? undefined : editable(owned(store.characters.need(id), user));

function editable<T extends (Storyline | Character) & Row>(work: T): T {
  if (work.mirroredFrom) throw forbidden('This is managed on our partner platform. Edit it there.');
  return work;
}

/** Who was made for one story goes with it, unless another story of the same author has them. */
function forgetCast(store: Store, user: User, cast: readonly Character[]) {
  const left = new Set(store.overview.storylinesOf(user._id).flatMap(({ people }) => people));
  for (const { _id } of cast) {
    const character = store.characters.get(_id);
    if (character?._userId === user._id && character.visibility === 'hidden' && !left.has(_id))
      store.characters.remove(_id);
  }
}

const countsOf = (store: Store, { _id }: User): Partial<UserProfile> => ({
  storylineCount: store.storylines.count({ _userId: _id }),
  characterCount: store.characters.count({ _userId: _id }),
});
