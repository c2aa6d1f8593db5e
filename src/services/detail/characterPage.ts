/*
 * Adapts the general record page controller to characters by telling it how to identify, find and
 * load one. On each load the controller first asks `copyOf` for a copy in memory, and if there is
 * one, shows it without a request. Otherwise `placeOf` gives the server path, or an error key that
 * ends the load. A character loaded through a storyline is marked as a copy, which keeps it out of
 * the reactions store.
 */
import { isValidObjectId } from '@/helpers/text/localised';
import type { Character } from '@/types/character';
import type { ChatInfo } from '@/types/chat';
import type { CommentFocus } from '@/types/comment';
import type { Storyline } from '@/types/storyline';
import { createCoverGalleryEntry, createVideoCoverGalleryEntry } from './heroGallery';
import { createRecordPageController, type RecordPageDependencies } from './recordPage';

export interface CharacterPageParams extends CommentFocus {
  _characterId?: string;
  /** Shows the character as it is in this storyline. */
  _storylineId?: string;
  /** Where the copy of a character is stored: "chat-snapshot-player", "chat-snapshot-character" or "edit-storyline". */
  snapshotType?: string;
  preview?: string;
  draft?: string;
}

/** A storyline's copy of a character, with a link to that storyline. */
export interface CharacterPageRecord extends Character {
  _snapshotStorylineTitle?: string;
  /** False when the original character is not visible to this user. */
  liveViewable?: boolean;
}

interface Tools extends RecordPageDependencies {
  /**
   * Both sources are functions, so each load reads the chat or storyline as it is then, not as it
   * was when the controller was created.
   */
  openChat: () => Pick<ChatInfo, 'players' | 'storylineSnapshot'> | null;
  editedStoryline: () => Pick<Storyline, 'characterSnapshots'> | null;
}

export function createCharacterPageController({ openChat, editedStoryline, ...tools }: Tools) {
  // An unknown type, a closed chat or a missing list gives undefined, and the load then goes on to
  // the server.
  function copiesOf(snapshotType?: string): (Partial<Character> | null | undefined)[] | undefined {
    if (snapshotType === 'chat-snapshot-player') return openChat()?.players?.map(player => player.characterSnapshot);
    if (snapshotType === 'chat-snapshot-character') return openChat()?.storylineSnapshot?.characterSnapshots;
    if (snapshotType === 'edit-storyline') return editedStoryline()?.characterSnapshots;
  }
  return createRecordPageController<CharacterPageParams, CharacterPageRecord>(tools, {
    idOf: ({ _characterId }) => _characterId,
    // Part of the key by which `open` tells a new view from a repeated one: the same character in
    // another storyline counts as a first load.
    viewOf: ({ snapshotType, _storylineId }) => `${snapshotType} ${_storylineId}`,
    copyOf: ({ _characterId, snapshotType }) =>
      copiesOf(snapshotType)?.find(copy => copy?._id === _characterId) as CharacterPageRecord | undefined,
    // Route values are strings, so `draft` is compared with "true"; "false" would otherwise count
    // as set.
    placeOf({ _characterId, _storylineId, preview, draft }) {
      if (!isValidObjectId(_characterId)) return 'characters.errorMissingId';
      return _storylineId
        ? {
            path: `storylines/${_storylineId}/characters/${_characterId}`,
            params: { draft: draft === 'true' || undefined },
            isCopy: true,
          }
        : { path: `characters/${_characterId}`, params: { excludeOwner: true, preview: preview || undefined } };
    },
    openingEntry: character => createVideoCoverGalleryEntry(character) ?? createCoverGalleryEntry(character),
  });
}
