import type { ChatCharacter, ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel, MediaEntry } from '@/types/media';

const USUAL_EDITOR = 'grok-imagine-image';

/** The open chat's own copy of somebody. A persona goes by the id of the character that it was made of. */
export function copyIn(chat: ChatInfo | null | undefined, kind: string, id: string): ChatCharacter | undefined {
  const { players = [], storylineSnapshot, storyCharacters = [] } = chat ?? {};
  const copies = {
    player: players.filter(({ character }) => character?._id === id).map(({ characterSnapshot }) => characterSnapshot),
    character: (storylineSnapshot?.characterSnapshots ?? []).filter(({ _id }) => _id === id),
    story: storyCharacters.filter(({ _id }) => _id === id),
  }[kind];
  return copies?.[0] as ChatCharacter | undefined;
}

/** Somebody after the chat has changed them: pictures and voices stay as they were read, for chats carry only some. */
export function withCopy(shown: ChatCharacter, copy: ChatCharacter): ChatCharacter {
  const { media = copy.media, voices = copy.voices, lockedMediaCounts, unlockedMediaIds, hiddenMediaCount } = shown;
  return { ...copy, media, voices, lockedMediaCounts, unlockedMediaIds, hiddenMediaCount };
}

export interface ShownPicture extends MediaEntry {
  isCover: boolean;
  /** What the character looks like unless the story says otherwise. */
  isDefault: boolean;
  isCurrent: boolean;
  /** Was hidden until the story showed it. */
  isUnlocked: boolean;
}

interface View {
  /** What they wear, in place of all other pictures. */
  isLoadout: boolean;
  /** The picture that tells the storyteller what they look like now. */
  activeId?: string;
}

/** The pictures of somebody, and how many of them are still to be found. */
export function picturesOf(character: ChatCharacter, { isLoadout, activeId }: View) {
  const { media = [], cover, lockedMediaCounts: locked, unlockedMediaIds = [] } = character;
  const types = isLoadout ? ['appearance'] : ['foreground', 'background'];
  const own = media.filter(
    ({ hidden, compositionType = 'foreground' }) => (locked || !hidden) && types.includes(compositionType),
  );
  const defaultId = character._defaultAppearanceMediaId;
  const hasCover = isLoadout && !defaultId && cover?.url;
  const currentId = activeId ?? defaultId ?? (isLoadout ? own.at(-1)?._id : undefined);
  const shown = (one: MediaEntry, isCoverItself = false): ShownPicture => ({
    ...one,
    isCover: isCoverItself || one._id === cover?._id,
    isDefault: isLoadout && (isCoverItself || one._id === defaultId),
    isCurrent: isLoadout && !isCoverItself && one._id === currentId,
    isUnlocked: unlockedMediaIds.includes(one._id),
  });
  return {
    pictures: [...own.map(one => shown(one)), ...(hasCover ? [shown(coverOf(character)!, true)] : [])],
    locked: types.reduce((sum, type) => sum + (locked?.[type] ?? 0), 0),
    currentId,
    /** Whether there is anything to change into. */
    hasOutfits: isLoadout && own.length > 0,
  };
}

export function coverOf({ media = [], cover }: ChatCharacter): MediaEntry | undefined {
  return (
    media.find(({ _id }) => _id === cover?._id) ?? (cover?.url ? ({ _id: '', ...cover } as MediaEntry) : undefined)
  );
}

/** The picture that is looked at; once it has gone, the cover. */
export const pictureAt = (character: ChatCharacter, id: string | null) =>
  (id === null ? undefined : character.media?.find(({ _id }) => _id === id)) ?? coverOf(character);

/** The picture that has come, or that has another face than before. */
export const newPictureIn = (before: ChatCharacter | undefined, after: ChatCharacter) =>
  after.media?.find(
    ({ _id, url, hidden }) => !hidden && !before?.media?.some(known => known._id === _id && known.url === url),
  );

interface ModelChoice {
  pickedId?: string;
  isEdit: boolean;
  settings?: ChatSettings;
}

/** Who draws: as picked, else as the chat has it, else whoever edits best, else the first. */
export function modelToDrawWith(models: readonly GenerationModel[], { pickedId, isEdit, settings = {} }: ModelChoice) {
  const wanted = isEdit ? settings._mediaEditModelId : settings._autoCreateCharacterModelId;
  return (
    models.find(({ _id }) => _id === pickedId) ??
    models.find(({ _id }) => _id === wanted) ??
    (isEdit ? models.find(({ model }) => model === USUAL_EDITOR) : undefined) ??
    models[0]
  );
}
