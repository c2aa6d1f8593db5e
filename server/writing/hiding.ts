import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import { peopleOf } from '../feeds/briefs';
import { inStory } from '../feeds/secrets';
import { isReadable } from '../feeds/visibility';

/** Those who were published with a story in secret mode tell no more of themselves elsewhere than they do there. */
export function hideCast(store: Store, storyline: Storyline, ids = Object.keys(storyline.publishedCast ?? {})) {
  for (const id of ids) {
    const character = store.characters.get(id);
    if (!character || character.secretMode || !inStory(storyline, character).secretMode) continue;
    store.characters.change(id, { updatedAt: character.updatedAt, secretMode: true });
  }
}

const isToldInSecret = (story?: Storyline): story is Storyline => story?.secretMode === true && isReadable(null, story);

/**
 * A story leads its readers to the pages of all who are in it. Of those that are open to whoever has their link, none tells
 * what the story keeps to itself, unless their author opens it afterwards.
 */
export function hideLinked(store: Store, story: Storyline, before?: Storyline) {
  if (!isToldInSecret(story)) return;
  const known = new Set(isToldInSecret(before) ? peopleOf(before) : []);
  const newcomers = [...new Set(peopleOf(story))].filter(id => !known.has(id));
  hideCast(
    store,
    story,
    newcomers.filter(id => store.characters.get(id)?.visibility === 'unlisted'),
  );
}
