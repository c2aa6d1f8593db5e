import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import { withSecretModeOfStory } from '../feeds/secrets';
import { isReadable } from '../feeds/visibility';
import { characterIdsInStory } from '../feeds/workSummaries';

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
    if (!character || character.secretMode || !withSecretModeOfStory(storyline, character).secretMode) continue;
    store.characters.change(id, { updatedAt: character.updatedAt, secretMode: true });
  }
}

const isToldInSecret = (story?: Storyline): story is Storyline => story?.secretMode === true && isReadable(null, story);

/**
 * The same for unlisted characters, because readers of a secret story can open their pages. Authors can make them
 * public again afterwards.
 */
export function makeUnlistedCastSecret(store: Store, story: Storyline, before?: Storyline) {
  if (!isToldInSecret(story)) return;
  const known = new Set(isToldInSecret(before) ? characterIdsInStory(before) : []);
  const newcomers = [...new Set(characterIdsInStory(story))].filter(id => !known.has(id));
  makePublishedCastSecret(
    store,
    story,
    newcomers.filter(id => store.characters.get(id)?.visibility === 'unlisted'),
  );
}
