/*
 * Finds a character's copy in a chat, joins it with the fuller version on screen, and prepares its
 * pictures for display. The functions are pure and work on whatever copy they receive, so the
 * order is up to the caller: find, merge, then list. The cover is the common fallback when a
 * picture is not found or no outfit is the default.
 */
import type { ChatCharacter, ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel, MediaEntry } from '@/types/media';

const USUAL_EDITOR = 'grok-imagine-image';

/** Personas are found by the ID of their original character. */
export function findChatCharacter(
  chat: ChatInfo | null | undefined,
  kind: string,
  id: string,
): ChatCharacter | undefined {
  const { players = [], storylineSnapshot, storyCharacters = [] } = chat ?? {};
  // All three lists are built and `kind` picks one, so an unknown kind gives undefined, as does an
  // ID without a match.
  const copies = {
    player: players.filter(({ character }) => character?._id === id).map(({ characterSnapshot }) => characterSnapshot),
    character: (storylineSnapshot?.characterSnapshots ?? []).filter(({ _id }) => _id === id),
    story: storyCharacters.filter(({ _id }) => _id === id),
  }[kind];
  return copies?.[0] as ChatCharacter | undefined;
}

/** Images and voices come from `shown`, because the copies in chats contain only some of them. */
export function mergeChatCharacter(shown: ChatCharacter, copy: ChatCharacter): ChatCharacter {
  // The copy's lists are used only where `shown` has none at all; an empty list in `shown` stays
  // empty. The three lock fields come from `shown` even when undefined, and then clear the copy's
  // values.
  const { media = copy.media, voices = copy.voices, lockedMediaCounts, unlockedMediaIds, hiddenMediaCount } = shown;
  return { ...copy, media, voices, lockedMediaCounts, unlockedMediaIds, hiddenMediaCount };
}

export interface CharacterPicture extends MediaEntry {
  isCover: boolean;
  isDefault: boolean;
  isCurrent: boolean;
  /** The player may see the image: it was hidden until the story revealed it. */
  isUnlocked: boolean;
}

interface View {
  /** Image of an outfit. Outfits replace all other images. */
  isLoadout: boolean;
  /** ID of the image that shows the storyteller the character's current look. */
  activeId?: string;
}

export function listCharacterPictures(character: ChatCharacter, { isLoadout, activeId }: View) {
  const { media = [], cover, lockedMediaCounts: locked, unlockedMediaIds = [] } = character;
  const types = isLoadout ? ['appearance'] : ['foreground', 'background'];
  // Hidden pictures pass only if the character carries locked counts. An entry without a type
  // counts as foreground.
  const own = media.filter(
    ({ hidden, compositionType = 'foreground' }) => (locked || !hidden) && types.includes(compositionType),
  );
  const defaultId = character._defaultAppearanceMediaId;
  // The cover stands in as the default look, so it is added only in the loadout and only while no
  // default is set.
  const hasCover = isLoadout && !defaultId && cover?.url;
  // The story's active look wins over the default. The last outfit is a fallback for the loadout
  // alone; elsewhere the ID may stay undefined.
  const currentId = activeId ?? defaultId ?? (isLoadout ? own.at(-1)?._id : undefined);
  // The added cover is marked as default but not as current, even if its ID is the active one;
  // `currentId` still reports that ID.
  const shown = (one: MediaEntry, isCoverItself = false): CharacterPicture => ({
    ...one,
    isCover: isCoverItself || one._id === cover?._id,
    isDefault: isLoadout && (isCoverItself || one._id === defaultId),
    isCurrent: isLoadout && !isCoverItself && one._id === currentId,
    isUnlocked: unlockedMediaIds.includes(one._id),
  });
  // The cover comes after the outfits. `hasOutfits` ignores it, so a loadout with the cover alone
  // counts as having none.
  return {
    pictures: [...own.map(one => shown(one)), ...(hasCover ? [shown(coverOfCharacter(character)!, true)] : [])],
    locked: types.reduce((sum, type) => sum + (locked?.[type] ?? 0), 0),
    currentId,
    hasOutfits: isLoadout && own.length > 0,
  };
}

export function coverOfCharacter({ media = [], cover }: ChatCharacter): MediaEntry | undefined {
  // The entry in `media` is preferred, since it carries the picture's details. A bare cover
  // without an ID gets an empty one, and without a URL there is no cover.
  return (
    media.find(({ _id }) => _id === cover?._id) ?? (cover?.url ? ({ _id: '', ...cover } as MediaEntry) : undefined)
  );
}

/**
 * A null ID skips the search and gives the cover, as does an ID that is not found.
 */
export const findCharacterPicture = (character: ChatCharacter, id: string | null) =>
  (id === null ? undefined : character.media?.find(({ _id }) => _id === id)) ?? coverOfCharacter(character);

/**
 * The URL is compared as well, because an edit may keep the ID and change the image. Without
 * `before`, the first visible picture counts as new.
 */
export const findNewCharacterPicture = (before: ChatCharacter | undefined, after: ChatCharacter) =>
  after.media?.find(
    ({ _id, url, hidden }) => !hidden && !before?.media?.some(known => known._id === _id && known.url === url),
  );

interface ModelChoice {
  pickedId?: string;
  isEdit: boolean;
  settings?: ChatSettings;
}

export function chooseCharacterPictureModel(
  models: readonly GenerationModel[],
  { pickedId, isEdit, settings = {} }: ModelChoice,
) {
  // Edits and new pictures read different settings.
  const wanted = isEdit ? settings._mediaEditModelId : settings._autoCreateCharacterModelId;
  // A picked or configured model that is not in the list is passed over silently. The result is
  // undefined only for an empty list.
  return (
    models.find(({ _id }) => _id === pickedId) ??
    models.find(({ _id }) => _id === wanted) ??
    (isEdit ? models.find(({ model }) => model === USUAL_EDITOR) : undefined) ??
    models[0]
  );
}
