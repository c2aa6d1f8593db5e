/*
 * Turns a request into the fields of a character that its author can write. Sent values are merged
 * over the previous ones, media, voices and tags are resolved against the store, and cover, `nsfw`
 * and token estimate are derived from the merged record. The result has a fixed set of keys, even
 * for undefined values, so a cleared field is visible as such. The comparison of two characters
 * uses the same keys without the purely derived ones.
 */
import { isEquivalent } from '@/helpers/flow/equivalence';
import type { Character } from '@/types/character';
import type { Store } from '../collections';
import { findUsableVoice } from '../speech/usableVoice';
import type { User } from '../users/types';
import { countCharacterTokens } from './estimates';
import { selectCover, selectMediaOfWork, selectVideoCover, type UploadedMediaByPath } from './media';
import { type CharacterRequestBody, sentValueOrPrevious, unavailableContentError } from './shapes';
import { selectKnownTags } from './storyline';

/**
 * Each name must exist in both the request and the stored character, which `satisfies` checks at
 * compile time.
 */
const FIELDS_STORED_AS_SENT = [
  'name',
  'descriptionSummary',
  'description',
  'promptDescription',
  'exampleDialogue',
  'languageCode',
  'contentRating',
  'advancedMode',
  'secretMode',
  'sheets',
  '_customCoverMediaId',
  '_defaultAppearanceMediaId',
] as const satisfies (keyof CharacterRequestBody & keyof Character)[];

const MADE = [
  ...FIELDS_STORED_AS_SENT,
  'nsfw',
  'tags',
  'media',
  'cover',
  'videoCover',
  'videoCoverThumbnail',
  'voices',
] as const satisfies (keyof Character)[];
/**
 * These two follow from `media` and from the texts, so they are stored but don't take part in
 * `isSameCharacter`.
 */
const WRITTEN = [...MADE, '_mediaIds', 'estimatedPromptTokens'] as const satisfies (keyof Character)[];
export type CharacterFieldsWrittenByAuthor = Pick<Character, (typeof WRITTEN)[number]>;

/** Missing fields are included as undefined. */
export const pickCharacterFieldsWrittenByAuthor = (character: Partial<Character>): CharacterFieldsWrittenByAuthor =>
  Object.fromEntries(WRITTEN.map(name => [name, character[name] ?? undefined]));

/** Token estimates are ignored. */
export const isSameCharacter = (a: Partial<Character>, b: Partial<Character>) =>
  MADE.every(name => isEquivalent(a[name], b[name]));

interface Author {
  store: Store;
  user: User;
}

/** Missing fields keep their old values. */
export function applyCharacterChanges(
  author: Author,
  sent: CharacterRequestBody,
  before: Partial<Character> = {},
  uploads: UploadedMediaByPath = new Map(),
): CharacterFieldsWrittenByAuthor {
  const words = Object.fromEntries(
    FIELDS_STORED_AS_SENT.map(name => [name, sentValueOrPrevious<unknown>(sent[name], before[name])]),
  ) as Partial<Pick<Character, (typeof FIELDS_STORED_AS_SENT)[number]>>;
  // `nameOf` maps an image id from the request to the id to be stored. If no list of images is
  // sent, ids stay as they are.
  const { media, nameOf } = sent.media
    ? selectMediaOfWork(author, sent.media, before.media, uploads, ['background', 'appearance', 'illustration'])
    : { media: sentValueOrPrevious(sent.media, before.media), nameOf: (id: string) => id };
  const { _customCoverMediaId } = words;
  // The default appearance must be one of the images, so it is reset when the images are sent without it.
  const { _defaultAppearanceMediaId: appearance } = sent.media ? sent : words;
  // Outside advanced mode, an existing `promptDescription` is overwritten with the description,
  // because the token count prefers it and would otherwise measure an outdated text. For `voices`,
  // `?.map` turns null into undefined, which would look like a missing field, so the old voices
  // are dropped explicitly in that case.
  const record: Partial<Character> = {
    ...words,
    ...(!words.advancedMode && words.promptDescription !== undefined && { promptDescription: words.description }),
    ...(_customCoverMediaId && { _customCoverMediaId: nameOf(_customCoverMediaId) }),
    _defaultAppearanceMediaId: appearance ? nameOf(appearance) : undefined,
    media,
    _mediaIds: media?.map(({ _id }) => _id),
    voices: sentValueOrPrevious(
      sent.voices?.map(({ _id }) => voiceOf(author, _id, before)),
      sent.voices === null ? undefined : before.voices,
    ),
    tags: selectKnownTags(author.store, sent.tags, before).tags,
    ...selectVideoCover(author, sent.videoCover, before),
  };
  // Derived last, since cover and tokens depend on the merged record. A rating of '18+' sets
  // `nsfw`, any other rating clears it, and without a rating the old flag stays.
  return pickCharacterFieldsWrittenByAuthor({
    ...record,
    nsfw: record.contentRating ? record.contentRating === '18+' : before.nsfw,
    cover: selectCover(author, record, sent.cover, before),
    estimatedPromptTokens: countCharacterTokens(record),
  });
}

/**
 * A voice the user can use now is taken in its current state. One that has become unusable stays
 * only if the character already had it, as the stored copy; otherwise the request fails.
 */
function voiceOf({ store, user }: Author, id: string, before: Partial<Character>) {
  const known = before.voices?.find(({ _id }) => _id === id);
  const voice = findUsableVoice(store, user._id, id);
  if (voice) return voice;
  if (!known) throw unavailableContentError('This voice');
  return known;
}
