/*
 * Builds the records that an editor starts from, either from a saved story or character or as an
 * empty one. Pending changes are laid over the saved fields first, and defaults are filled in
 * afterwards, so they also cover fields that the changes removed. The saved record itself is not
 * altered.
 */
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { EditableRecordKind } from './editorRoutes';

/**
 * An explicit rating wins; the two older flags matter only without one.
 */
const ratingOf = ({ contentRating, nsfw, smut }: Pick<Storyline, 'contentRating' | 'nsfw' | 'smut'>) =>
  contentRating || (nsfw || smut ? '18+' : 'sfw');

/** Includes changes that are still waiting for approval. */
export function prepareStorylineForEdit(storyline: Storyline): Storyline {
  const { revision } = storyline;
  // The deep copy keeps edits and the deletions below away from the caller's object.
  const record: Storyline = structuredClone({ ...storyline, ...revision?.body });
  // Spreading the body can replace fields but not remove them, so removed ones are listed by name.
  for (const name of (revision?.body && revision.bodyUnset) ?? []) delete record[name];
  return {
    ...record,
    // Always one entry, so that two tabs that write the first message edit the same entry instead of adding two.
    firstMessages: record.firstMessages?.length ? record.firstMessages : [''],
    notifyCollectors: false,
    targetAudience: record.targetAudience ?? { gender: null },
    contentRating: ratingOf(record),
  };
}

export function prepareCharacterForEdit(character: Character): Character {
  const record = structuredClone({ ...character, media: character.media ?? [], ...character.draft?.body });
  return { ...record, contentRating: ratingOf(record) };
}

export const createEmptyStoryline = (languageCode: string): Partial<Storyline> => ({
  visibility: 'private',
  defaultCharacterVisibility: 'public',
  advancedMode: false,
  secretMode: false,
  media: [],
  characterSnapshots: [],
  personaSnapshots: [],
  firstMessages: [''],
  languageCode,
  targetAudience: { gender: null },
});

export const createEmptyCharacter = (languageCode: string, isOfStory: boolean): Partial<Character> => ({
  visibility: isOfStory ? 'hidden' : 'private',
  advancedMode: false,
  secretMode: false,
  media: [],
  languageCode,
});

/**
 * The draft ID matters only for characters: the prefix 'new-story-' marks one made for a story,
 * which starts as hidden instead of private.
 */
export const createEmptyStorylineOrCharacter = <Kind extends EditableRecordKind>(
  kind: Kind,
  draftId: string,
  languageCode: string,
) =>
  (kind === 'storyline'
    ? createEmptyStoryline(languageCode)
    : createEmptyCharacter(languageCode, draftId.startsWith('new-story-'))) as Partial<
    { storyline: Storyline; character: Character }[Kind]
  >;
