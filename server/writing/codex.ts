/*
 * Prepares the codex entries of a story for saving. Slugs of known entries are settled first, then
 * the characters that entries refer to are checked and copied, and finally both are put into the
 * sent entries.
 */
import type { CodexEntry } from '@/types/functions';
import { findJoiningCharacterIds, slugOf } from '../../models/storyteller/codex';
import { unavailableContentError } from './shapes';
import { canUseCharacter } from './storyCast';

type Author = Parameters<typeof canUseCharacter>[0];

/**
 * The codex of a story (its reference entries). Playthroughs refer to an entry by its slug, so the slug is unique and
 * doesn't change with the title.
 */
export function createCodexOfStory(
  author: Author,
  sent: readonly CodexEntry[],
  known: readonly CodexEntry[] = [],
): CodexEntry[] {
  // A stored entry without a slug is known by the one its title gives.
  const before = new Map(known.map(entry => [entry.slug ?? slugOf(entry.title), entry]));
  const taken = new Set<string>();
  // All old slugs are claimed before new ones are made, so a new entry can't take the slug of a
  // known one further down. A repeated slug stays with its first entry.
  const kept = sent.map(({ slug = '' }) => {
    if (!before.has(slug) || taken.has(slug)) return undefined;
    taken.add(slug);
    return slug;
  });
  const guests = new Set(known.flatMap(findJoiningCharacterIds));
  const copies = new Map(
    known
      .flatMap(({ assets = [] }) => assets)
      .flatMap(one => (one.type === 'character' ? [[one._characterId, one.characterSnapshot]] : [])),
  );
  const { characters, storylines } = author.store;
  const named = [...new Set(sent.flatMap(findJoiningCharacterIds))];
  characters.mustFit(
    named.filter(id => !guests.has(id)),
    'This codex',
    storylines.longest,
  );
  const people = new Map(
    named.map(id => {
      const character = characters.get(id);
      const isOpen = canUseCharacter(author, character);
      // Characters already in the codex are tolerated even if they are closed to the author now;
      // new ones are refused.
      if (!isOpen && !guests.has(id)) throw unavailableContentError('A character in the codex');
      // If the author may no longer open a character, the stored copy is kept.
      const { _id, name, cover } = (isOpen || !character ? character : copies.get(id)) ?? { _id: id };
      return [id, { _id, name, cover }];
    }),
  );
  // Copies sent by the client are replaced with those made here.
  return sent.map((entry, i) => ({
    ...entry,
    slug: kept[i] ?? freeSlug(slugOf(entry.title), taken),
    assets: entry.assets?.map(asset => {
      if (asset.type === 'text') return asset;
      return { ...asset, characterSnapshot: people.get(asset._characterId) };
    }),
  }));
}

/**
 * If `ferry` is taken, this gives `ferry-2`, then `ferry-3`.
 */
function freeSlug(wanted: string, taken: Set<string>) {
  let slug = wanted;
  for (let count = 2; taken.has(slug); count++) slug = `${wanted}-${count}`;
  taken.add(slug);
  return slug;
}
