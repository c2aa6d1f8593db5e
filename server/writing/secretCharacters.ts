import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import { applySecretModeOfStoryToCharacter } from '../feeds/secrets';
import { canReadWork } from '../feeds/visibility';
import { listCharacterIdsInStory } from '../feeds/workSummaries';

/**
 * Makes characters secret who were published with a secret story, so that their own pages don't reveal more than the
 * story.
 */
export function makePublishedCastSecret(
  store: Store,
  storyline: Storyline,
  ids = Object.keys(storyline.publishedCast ?? {}),
) {
  for (const id of ids) {
    const character = store.characters.get(id);
    if (!character || character.secretMode || !applySecretModeOfStoryToCharacter(storyline, character).secretMode)
      continue;
    store.characters.change(id, { updatedAt: character.updatedAt, secretMode: true });
  }
}

const isToldInSecret = (story?: Storyline): story is Storyline =>
  story?.secretMode === true && canReadWork(null, story);

/**
 * Makes unlisted characters of a secret story secret, because readers of the story can open their pages. Authors can
 * make them public again afterwards.
 */
export function makeUnlistedCastSecret(store: Store, story: Storyline, before?: Storyline) {
  if (!isToldInSecret(story)) return;
  const known = new Set(isToldInSecret(before) ? listCharacterIdsInStory(before) : []);
  const newcomers = [...new Set(listCharacterIdsInStory(story))].filter(id => !known.has(id));
  makePublishedCastSecret(
    store,
    story,
    newcomers.filter(id => store.characters.get(id)?.visibility === 'unlisted'),
  );
}
