/*
 * Works out the fields of a storyline after an author's changes and returns them to the caller.
 * `applyStorylineChanges` merges the plain fields first, leaves media, cast, codex, soundtrack and
 * tags to helpers, and finally derives the values that need the merged record, such as rating,
 * cover, readiness and token estimates. Three lists of names control the rest: together they
 * decide which fields are returned, and the first two decide whether two versions count as the
 * same story. A new field has to be entered in one of them.
 */
import { isEquivalent } from '@/helpers/flow/equivalence';
import { calculateVisualNovelReadiness } from '@/helpers/story/visualNovelReadiness';
import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import { requireVisiblePlaylist, toPlaylistForListener } from '../music/library';
import { isBlockedEitherWay } from '../users/blocks';
import type { User } from '../users/types';
import { createCodexOfStory } from './codex';
import { estimateStorylineTokens } from './estimates';
import { getAttachedGameMaster } from './masters';
import { selectCover, selectMediaOfWork, selectVideoCover, type UploadedMediaByPath } from './media';
import { type StorylineRequestBody, sentValueOrPrevious, unavailableContentError } from './shapes';
import { createStoryCast } from './storyCast';

/**
 * Merged one by one with `sentValueOrPrevious`, without further work unless
 * `applyStorylineChanges` overrides them. The `satisfies` clause makes sure that each name exists
 * both in the request and in the storyline.
 */
const FIELDS_STORED_AS_SENT = [
  'title',
  'plotSummary',
  'plot',
  'promptPlot',
  'promptGuideline',
  'reminder',
  'aiOutputReminder',
  'firstMessages',
  'changeLog',
  'languageCode',
  'category',
  'targetAudience',
  'contentRating',
  'sfwOnly',
  'advancedMode',
  'secretMode',
  'defaultCharacterVisibility',
  'storytellerPrompt',
  'mediaPickerPrompt',
  'musicPickerPrompt',
  'illustrationPickerPrompt',
  'mediaPickerModelGroup',
  'defaultLlmNote',
  'defaultChatSettings',
  'toolSettings',
  'functionsMode',
  'functionsPrompt',
  'functionsReminder',
  '_characterManagerImageModelId',
  'characterManagerImageOff',
  '_sceneIllustratorImageModelId',
  'statSchema',
  'honorMode',
  'dmMode',
  'musicTrackNotes',
  '_defaultMusicId',
  'soundtrackChatEnabled',
  '_customCoverMediaId',
] as const satisfies (keyof StorylineRequestBody & keyof Storyline)[];

/**
 * Set by `applyStorylineChanges` or its helpers instead of being copied from the request. They
 * still count as the author's work in `isSameStory`.
 */
const COMPUTED_FIELDS = [
  'nsfw',
  'tags',
  'tagSnapshots',
  'media',
  'cover',
  'videoCover',
  'videoCoverThumbnail',
  'characterSnapshots',
  'personaSnapshots',
  'codex',
  '_defaultLlmId',
  'defaultLlmGroup',
  '_dmConfigId',
  '_dmConfigName',
  'dmConfigSnapshot',
  '_musicPlaylistIds',
  'musicPlaylists',
] as const satisfies (keyof Storyline)[];

/**
 * Calculated again whenever changes are applied. They are returned with the other fields but play
 * no part in `isSameStory`.
 */
const ESTIMATED_FIELDS = [
  'dmV2Ready',
  'visualNovelReady',
  'estimatedPromptTokens',
  'estimatedStorytellerTokens',
  'estimatedCharactersPromptTokens',
  'estimatedFunctionsTokens',
  'estimatedCodexTokens',
  'estimatedCodexOnDemandTokens',
  'estimatedCodexCharactersTokens',
  'estimatedFirstMessagesTokens',
  'estimatedTotalTokens',
] as const satisfies (keyof Storyline)[];

/**
 * A name that is in none of the three lists is dropped by `pickStorylineFieldsWrittenByAuthor`,
 * even if the record has a value for it.
 */
const WRITTEN = [...FIELDS_STORED_AS_SENT, ...COMPUTED_FIELDS, ...ESTIMATED_FIELDS];
export type StorylineFieldsWrittenByAuthor = Pick<Storyline, (typeof WRITTEN)[number]>;

/** Missing fields are included as undefined. */
export const pickStorylineFieldsWrittenByAuthor = (storyline: Partial<Storyline>): StorylineFieldsWrittenByAuthor =>
  Object.fromEntries(WRITTEN.map(name => [name, storyline[name] ?? undefined]));

/** Estimates are ignored, because they can change without a change by the author. */
export const isSameStory = (a: Partial<Storyline>, b: Partial<Storyline>) =>
  [...FIELDS_STORED_AS_SENT, ...COMPUTED_FIELDS].every(name => isEquivalent(a[name], b[name]));

interface Author {
  store: Store;
  user: User;
}

/** Missing fields keep their old values. */
export function applyStorylineChanges(
  author: Author,
  sent: StorylineRequestBody,
  before: Partial<Storyline> = {},
  uploads: UploadedMediaByPath = new Map(),
): StorylineFieldsWrittenByAuthor {
  const { store } = author;
  // With an earlier title 'A', sending nothing keeps 'A', sending null gives undefined, and
  // sending 'B' gives 'B'.
  const words = Object.fromEntries(
    FIELDS_STORED_AS_SENT.map(name => [name, sentValueOrPrevious<unknown>(sent[name], before[name])]),
  ) as Partial<Pick<Storyline, (typeof FIELDS_STORED_AS_SENT)[number]>>;
  // An empty list is truthy and goes through `selectMediaOfWork` too; only null and undefined take
  // the other branch. `nameOf` is needed below for the custom cover, because an id in the request
  // may be a temporary one. Without new media, ids stay as they are.
  const { media, nameOf } = sent.media
    ? selectMediaOfWork(author, sent.media, before.media, uploads, ['background', 'illustration'])
    : { media: sentValueOrPrevious(sent.media, before.media), nameOf: (id: string) => id };
  // Needed before the record is built: with a game master the tool settings are emptied, which
  // also makes `dmV2Ready` false, and without one `dmMode` is cleared.
  const master = getAttachedGameMaster(author, sent, before);
  // The earlier choice is looked up again as well. If the model is unknown or has become premium,
  // neither the model nor its group is written, so the storyline loses its default model.
  const llm = store.llms.get(sentValueOrPrevious(sent._defaultLlmId, before._defaultLlmId));
  // The order matters, because later entries replace those from `words`. With `sfwOnly`, for
  // example, a sent rating of '18+' is replaced by 'sfw', and `nsfw` then becomes false.
  // Conditions that don't hold spread nothing and leave the earlier entry in place.
  const record: Partial<Storyline> = {
    ...words,
    // In simple mode, readers and the storyteller get the same plot.
    ...(!words.advancedMode && words.promptPlot !== undefined && { promptPlot: words.plot }),
    ...(words.sfwOnly && { contentRating: 'sfw' }),
    ...(words._customCoverMediaId && { _customCoverMediaId: nameOf(words._customCoverMediaId) }),
    media,
    ...master,
    ...(master._dmConfigId ? { toolSettings: [] } : { dmMode: undefined }),
    ...(llm && !llm.premium && { _defaultLlmId: llm._id, defaultLlmGroup: llm.modelGroup }),
    ...soundtrackOf(author, sent._musicPlaylistIds, before),
    characterSnapshots: sent.characterSnapshots
      ? createStoryCast(author, sent.characterSnapshots, before.characterSnapshots)
      : sentValueOrPrevious(sent.characterSnapshots, before.characterSnapshots),
    personaSnapshots: sent.personaSnapshots
      ? createStoryCast(author, sent.personaSnapshots, before.personaSnapshots)
      : sentValueOrPrevious(sent.personaSnapshots, before.personaSnapshots),
    codex: sent.codex
      ? createCodexOfStory(author, sent.codex, before.codex ?? [])
      : sentValueOrPrevious(sent.codex, before.codex),
    ...selectVideoCover(author, sent.videoCover, before),
    ...selectKnownTags(store, sent.tags, before),
  };
  // Read from the merged record and not from the request, so that `sfwOnly` has already taken
  // effect. Without a rating, the old `nsfw` value is kept.
  const rating = record.contentRating;
  // These characters are used only to calculate the readiness; the copies stored in the story
  // don't change. A character that is no longer in the store is skipped by the `flatMap`.
  const copies = record.characterSnapshots ?? [];
  // Characters may have grown since they were added. If they are too large, the story's copies are used.
  const characters = store.characters.areLight(copies.map(({ _id }) => _id))
    ? copies.flatMap(({ _id }) => store.characters.get(_id) ?? [])
    : copies;
  // Deleted fields are present as undefined in the result, so spreading it over an old record
  // really removes their values.
  return pickStorylineFieldsWrittenByAuthor({
    ...record,
    nsfw: rating ? rating === '18+' : before.nsfw,
    cover: selectCover(author, record, sent.cover, before),
    dmV2Ready: Boolean(record.toolSettings?.length),
    visualNovelReady: calculateVisualNovelReadiness({ ...record, characters }).totalPercent >= 100,
    ...estimateStorylineTokens(store, record),
  });
}

/** Unknown tags are ignored, because a tag may have been deleted from the catalogue. */
export function selectKnownTags(store: Store, sent: { _id: string }[] | null | undefined, before: Partial<Storyline>) {
  // Only undefined keeps the old tags. Null and an empty list both lead to empty lists below.
  if (sent === undefined) return { tags: before.tags, tagSnapshots: before.tagSnapshots };
  // Repeated ids are merged in the order sent. The story's own tag is preferred to the
  // catalogue's, so a tag that was deleted from the catalogue stays on stories that already have
  // it but can't be added to others.
  const tags = [...new Set((sent ?? []).map(({ _id }) => _id))].flatMap(
    id => before.tags?.find(({ _id }) => _id === id) ?? store.tags.get(id) ?? [],
  );
  return { tags, tagSnapshots: tags.map(({ name }) => ({ name })) };
}

/**
 * Returns the ids and the playlist copies together, because the two lists have to describe the
 * same playlists in the same order.
 */
function soundtrackOf(author: Author, sent: string[] | null | undefined, before: Partial<Storyline>) {
  const { _musicPlaylistIds = [], musicPlaylists = [] } = before;
  // The same ids in the same order keep the stored copies without a new check. The order counts:
  // a, b and b, a are different soundtracks.
  if (sent === undefined || (sent ?? []).join() === _musicPlaylistIds.join())
    return { _musicPlaylistIds, musicPlaylists };
  const playlists = (sent ?? []).map(id => {
    const known = musicPlaylists.find(({ _id }) => _id === id);
    // A playlist that the story already has is reused as stored. Visibility and blocks are checked
    // only for playlists that are being added.
    if (known) return known;
    const playlist = requireVisiblePlaylist(author, id);
    // The playlist's page will show the story, so the two owners must not have blocked each other.
    if (isBlockedEitherWay(author.store, author.user._id, playlist._userId ?? ''))
      throw unavailableContentError('This playlist');
    return toPlaylistForListener(author, playlist);
  });
  return { _musicPlaylistIds: playlists.map(({ _id }) => _id), musicPlaylists: playlists };
}
