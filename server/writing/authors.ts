/*
 * Lets users create, change and delete their own storylines and characters. A save checks
 * ownership twice: first before the uploads are checked, so that a foreign id fails early, and
 * again inside `store.together`, because the stored work may change while the upload check and the
 * token counter are awaited. Inside that block the stored work is read, the sent fields are merged
 * over it, the result is saved and a review starts if the save gave back another object. The
 * answer is built there too, with fresh counts of the user's works.
 */
import type { WritingAnswers } from '@/types/answers/writing';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';
import { defineApiArea } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import { badRequest, forbidden } from '../../kit/errors';
import type { Row } from '../../kit/row';
import { findJoiningCharacterIds } from '../../models/storyteller/codex';
import type { Store } from '../collections';
import { applyUnpublishedChanges } from '../feeds/visibility';
import { getCharacterForReader, getStorylineForReader } from '../feeds/workPages';
import { requireAccount, requireOwnEditableWork } from '../users/requireAccount';
import type { User } from '../users/types';
import { applyCharacterChanges } from './character';
import { checkMediaUploadsOfWork } from './media';
import { restoreCastVisibility, startReview, updatePublishedStoryCount } from './review';
import { findByDraftKey, saveCharacter, saveStoryline } from './saveWorks';
import { makeUnlistedCastSecret } from './secretCharacters';
import { characterShape, type StorylineRequestBody, storylineShape } from './shapes';
import { applyStorylineChanges } from './storyline';

const notOpen = () =>
  forbidden('Publishing is not available yet. You can keep your stories private or share them by link.');

export const authorRoutes = defineApiArea<WritingAnswers>(({ post, delete: remove }) => {
  post('storylines', { body: storylineShape }, async ({ body, ...call }) => {
    const { store, user, counter } = call;
    // Only characters that the stored story doesn't have yet are measured, so a story whose old
    // characters have grown can still be saved.
    rejectTooLargeCharacters(store, body, ownStoryline(store, user, body._id));
    const uploads = await checkMediaUploadsOfWork(call, body.media ?? []);
    return counter.counted(call, haste =>
      store.together(() => {
        // Without an id, the draft key may lead to a work that an earlier request has stored. The
        // id found this way passes the same ownership check as a sent one.
        const before = ownStoryline(store, user, body._id ?? findByDraftKey(store.storylines, user, body.draftKey));
        // Only the step to public is refused. A story that is already public can still be edited
        // while publishing is closed.
        if (body.visibility === 'public' && before?.visibility !== 'public' && !call.isPublishingOpen) throw notOpen();
        // The merge starts from the story with its unpublished changes, so a field missing in the
        // request keeps its latest edit. `before` itself stays the stored row, which the save and
        // the visibility checks below need. If counting takes too long, `haste` throws and this
        // whole block is undone and repeated.
        const written = haste(() =>
          applyStorylineChanges({ store, user }, body, before && applyUnpublishedChanges(before), uploads),
        );
        const kept = saveStoryline({ store, user }, written, before, body);
        if (before?.publishedAt && kept.visibility !== before.visibility) updatePublishedStoryCount(store, user._id);
        if (before?.visibility === 'public' && kept.visibility !== 'public') restoreCastVisibility(store, kept);
        // Identity is compared, not content: if the save returns the very row it was given, cast
        // and review stay untouched. For a new story `before` is undefined, so both steps run.
        if (kept !== before) {
          makeUnlistedCastSecret(store, kept, before);
          startReview(call, 'storylines', kept._id);
        }
        return { ...getStorylineForReader({ store, user }, kept._id), userCounts: countsOf(store, user) };
      }),
    );
  });

  remove('storylines/:storylineId', async ({ params, store, user }) => {
    // The result is unused. The call stops a request for a foreign story before the user's other
    // stories are loaded.
    ownStoryline(store, user, params.storylineId);
    const all = await store.overview.storylinesOf(user._id);
    // Collects the people of the user's other stories. If two stories share a character, deleting
    // one leaves its id in this set, and the character is kept.
    const left = new Set(all.flatMap(({ _id, people }) => (_id === params.storylineId ? [] : people)));
    const cast = store.together(() => {
      // Read again, as the story may have changed during the await. The id comes from the path, so
      // the result can't be undefined here.
      const storyline = ownStoryline(store, user, params.storylineId)!;
      const { _id, characterSnapshots = [], personaSnapshots = [] } = storyline;
      store.storylines.remove(_id);
      restoreCastVisibility(store, storyline);
      // One approval is picked out before all decisions of the story are removed, and goes back
      // afterwards without its message.
      const [published] = store.decisions.where({ _storylineId: _id, type: 'approved' }, { limit: 1 });
      store.decisions.removeWhere({ _storylineId: _id });
      // Deleted stories still count towards the weekly quota.
      if (published) store.decisions.add({ ...published, message: undefined });
      updatePublishedStoryCount(store, user._id);
      // The story is gone after this block, so its copies are handed out to find the characters
      // that were made for it.
      return [...characterSnapshots, ...personaSnapshots];
    });
    await deleteUnusedStoryCharacters(store, user, cast, left);
    return { userCounts: countsOf(store, user) };
  });

  post('characters', { body: characterShape }, async ({ body, ...call }) => {
    const { store, user, counter } = call;
    // Guests may write a story, so they can create characters for it.
    if (body.visibility !== 'hidden') requireAccount(user);
    const name = body.name?.trim();
    // A new character needs a name, while a change may leave it out and keep the old one. A sent
    // name of nothing but spaces is trimmed to nothing and refused in both cases.
    if (!name && (body.name !== undefined || !body._id)) throw badRequest('A character needs a name.');
    ownCharacter(store, user, body._id);
    const uploads = await checkMediaUploadsOfWork(call, body.media ?? []);
    return counter.counted(call, haste =>
      store.together(() => {
        const before = ownCharacter(store, user, body._id ?? findByDraftKey(store.characters, user, body.draftKey));
        // Draft fields lie over the stored ones, so a partial change builds on the latest edit.
        // For a new character this stays undefined and the merge starts from nothing.
        const known = before && { ...before, ...before.draft?.body };
        const written = haste(() => applyCharacterChanges({ store, user }, { ...body, name }, known, uploads));
        const kept = saveCharacter({ store, user }, written, before, body);
        if (kept !== before) startReview(call, 'characters', kept._id);
        return { ...getCharacterForReader({ store, user }, kept._id), userCounts: countsOf(store, user) };
      }),
    );
  });

  /** Stories keep their own copies of a deleted character. */
  remove('characters/:characterId', ({ params, store, user }) => {
    store.characters.remove(ownCharacter(store, user, params.characterId)!._id);
    return { userCounts: countsOf(store, user) };
  });
});

/**
 * Returns three lists in a fixed order: cast, personas, codex. Missing lists become empty, so the
 * positions hold. The codex ids are wrapped in an outer list because `concat` would otherwise add
 * them one by one.
 */
const getCharacterIdsInStory = ({ characterSnapshots, personaSnapshots, codex }: Pick<StorylineRequestBody, Comers>) =>
  [characterSnapshots, personaSnapshots]
    .map(copies => copies?.map(({ _id }) => _id) ?? [])
    .concat([codex?.flatMap(findJoiningCharacterIds) ?? []]);
type Comers = 'characterSnapshots' | 'personaSnapshots' | 'codex';

function rejectTooLargeCharacters(store: Store, sent: StorylineRequestBody, known?: Storyline) {
  // The known ids are pooled, so moving a character from the cast to the codex doesn't make it a
  // newcomer.
  const there = new Set(known && getCharacterIdsInStory(known).flat());
  for (const [i, ids] of getCharacterIdsInStory(sent).entries()) {
    const newcomers = ids.filter(id => !there.has(id));
    // Each list must fit by itself. Positions 0 and 1 are cast and personas, position 2 is the
    // codex.
    store.characters.mustFit(newcomers, i < 2 ? 'This cast' : 'This codex', store.storylines.longest);
  }
}

/**
 * No id means a new work, which has no owner to check. Any other id must belong to an editable
 * work of the user.
 */
const ownStoryline = (store: Store, user: User, id?: string) =>
  id === undefined ? undefined : editable(store.storylines, id, user);
const ownCharacter = (store: Store, user: User, id?: string) =>
  id === undefined ? undefined : editable(store.characters, id, user);

function editable<T extends (Storyline | Character) & Row>(works: Collection<T>, id: string, user: User): T {
  const work = requireOwnEditableWork(works, id, user);
  if (work.mirroredFrom) throw forbidden('This is managed on our partner platform. Edit it there.');
  return work;
}

/**
 * The cast consists of copies, so each character is looked up again before it is judged. It goes
 * only if it still exists, belongs to this user, is hidden and is in none of the remaining
 * stories.
 */
const deleteUnusedStoryCharacters = (store: Store, user: User, cast: readonly Character[], left: ReadonlySet<string>) =>
  store.oneByOne(cast, ({ _id }) => {
    const character = store.characters.get(_id);
    if (character?._userId === user._id && character.visibility === 'hidden' && !left.has(_id))
      store.characters.remove(_id);
  });

const countsOf = (store: Store, { _id }: User): Partial<UserProfile> => ({
  storylineCount: store.storylines.count({ _userId: _id }),
  characterCount: store.characters.count({ _userId: _id }),
});
