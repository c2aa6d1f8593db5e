import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { EditedKind } from './editorPlaces';

const ratingOf = ({ contentRating, nsfw, smut }: Pick<Storyline, 'contentRating' | 'nsfw' | 'smut'>) =>
  contentRating || (nsfw || smut ? '18+' : 'sfw');

/** A storyline as its editors work on it: what waits for approval lies over what is published. */
export function prepareStorylineForEdit(storyline: Storyline): Storyline {
  const { revision } = storyline;
  const record: Storyline = structuredClone({ ...storyline, ...revision?.body });
  for (const name of (revision?.body && revision.bodyUnset) ?? []) delete record[name];
  return {
    ...record,
    // There is always a place for the first one: two tabs that write there write in the same place.
    firstMessages: record.firstMessages?.length ? record.firstMessages : [''],
    notifyCollectors: false,
    targetAudience: record.targetAudience ?? { gender: null },
    contentRating: ratingOf(record),
  };
}

/** A character as its editor works on it. */
export function prepareCharacterForEdit(character: Character): Character {
  const record = structuredClone({ ...character, media: character.media ?? [], ...character.draft?.body });
  return { ...record, contentRating: ratingOf(record) };
}

/** What a new storyline begins with. */
export const blankStoryline = (languageCode: string): Partial<Storyline> => ({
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

/** What a new character begins with; one of a storyline's cast is seen only there. */
export const blankCharacter = (languageCode: string, isOfStory: boolean): Partial<Character> => ({
  visibility: isOfStory ? 'hidden' : 'private',
  advancedMode: false,
  secretMode: false,
  media: [],
  languageCode,
});

/** What a record that the server has not yet begins with; its id says whom it is for. */
export const blankRecord = <Kind extends EditedKind>(kind: Kind, draftId: string, languageCode: string) =>
  (kind === 'storyline'
    ? blankStoryline(languageCode)
    : blankCharacter(languageCode, draftId.startsWith('new-story-'))) as Partial<
    { storyline: Storyline; character: Character }[Kind]
  >;
