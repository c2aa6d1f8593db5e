/*
 * Turns full storylines and characters into the smaller objects that lists and pages receive. The
 * card functions first put the author's current name on the record and then let `pick` copy the
 * listed fields, with a longer list when `to.own` is set. Cast members shrink to id, name and
 * cover through `person`. Texts travel in at most one language besides the original, which keeps
 * the other translations out of the result.
 */
import type { Character } from '@/types/character';
import type { Localised } from '@/types/common';
import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import { addAuthorName } from './authorNames';
import { getLocalizedTexts } from './localizedTexts';
import { addReviewStatus } from './workPages';

type Field = keyof Storyline | keyof Character;

const shared = [
  '_id',
  'languageCode',
  'cover',
  'videoCover',
  'videoCoverThumbnail',
  'engagement',
  'publishedAt',
  'contentRating',
  'nsfw',
  'creatorUsername',
] as const satisfies Field[];

const ofStorylines = [
  ...shared,
  'title',
  'plotSummary',
  'category',
  'featured',
  '_dmConfigId',
  'dmV2Ready',
  'visualNovelReady',
  'targetAudience',
  'tagSnapshots',
] as const satisfies (keyof Storyline)[];

const ofCharacters = [...shared, 'name', 'descriptionSummary'] as const satisfies (keyof Character)[];

/**
 * Added to a card only when `to.own` is set. A field that readers must not receive belongs here
 * and not in the lists above, which go to everybody.
 */
const creatorOnlyFields = [
  '_userId',
  'createdAt',
  'status',
  'visibility',
  'monetized',
  'reason',
  'version',
  'draft',
  'pendingRevision',
  'mirroredFrom',
  'localVisibility',
] as const satisfies (keyof Storyline)[];

interface For {
  store: Store;
  language: string;
  /** Whether the reader is the creator. */
  own?: boolean;
}

/** Copies only these fields into a card, because full records would be a hundred times as large. */
function pick<T extends Localised>(record: T, fields: readonly string[], { language }: Pick<For, 'language'>) {
  // The copy is stored under the reader's language even if it is the English fallback. For a
  // French story without German texts, a reader with `de` gets the English ones as
  // `searchFields.de`.
  const copy = getLocalizedTexts(record, language);
  return {
    ...Object.fromEntries(fields.filter(field => field in record).map(field => [field, record[field as keyof T]])),
    ...(copy && { searchFields: { [language]: copy } }),
  };
}

/**
 * Takes the language first, so that the result can be handed straight to `map`.
 */
const person = (to: Pick<For, 'language'>) => (one: Character) => pick(one, ['_id', 'name', 'cover'], to);

/**
 * Only the first cast member is kept; callers that need the whole cast must replace
 * `characterSnapshots`, as the hero card does.
 */
export const createStorylineCard = (storyline: Storyline, to: For) => ({
  type: 'storyline',
  ...pick(addAuthorName(to.store, storyline), to.own ? [...ofStorylines, ...creatorOnlyFields] : ofStorylines, to),
  characterSnapshots: storyline.characterSnapshots?.slice(0, 1).map(person(to)),
});

/**
 * The review status is added before `pick` runs, because `pick` reads its fields from the record
 * it is given.
 */
export const createCharacterCard = (character: Character, to: For) => ({
  type: 'character',
  ...pick(
    addAuthorName(to.store, to.own ? addReviewStatus(character) : character),
    to.own ? [...ofCharacters, ...creatorOnlyFields] : ofCharacters,
    to,
  ),
});

/** The characters are shortened to cards, because the page loads their current versions. */
export function createStorylinePageData(storyline: Storyline, to: Pick<For, 'language'>) {
  // Without a copy the spread below leaves the record's own `searchFields` in place.
  const copy = getLocalizedTexts(storyline, to.language);
  return {
    ...storyline,
    ...(copy && { searchFields: { [to.language]: copy } }),
    characterSnapshots: storyline.characterSnapshots?.map(person(to)),
    personaSnapshots: storyline.personaSnapshots?.map(person(to)),
  };
}

/**
 * The order of the spreads matters: the full cast has to come after the storyline card, whose
 * `characterSnapshots` holds one character at most.
 */
export const createHomePageHeroCard = (storyline: Storyline, to: For) => ({
  ...createStorylineCard(storyline, to),
  ...pick(storyline, ['introVideoUrl', 'introVideoThumbnail'], to),
  characterSnapshots: storyline.characterSnapshots?.map(person(to)),
  personaSnapshots: storyline.personaSnapshots?.map(person(to)),
});
