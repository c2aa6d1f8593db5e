import { isValidObjectId } from '@/helpers/text/localised';
import type { Character } from '@/types/character';
import type { ChatInfo } from '@/types/chat';
import type { CommentFocus } from '@/types/comment';
import type { Storyline } from '@/types/storyline';
import { coverEntry, videoCoverEntry } from './gallery';
import { createRecordPage, type RecordPageTools } from './recordPage';

/** What the address of the page says. */
export interface CharacterRoute extends CommentFocus {
  _characterId?: string;
  /** As this storyline has the character. */
  _storylineId?: string;
  /** Where a copy lies: "chat-snapshot-player", "chat-snapshot-character" or "edit-storyline". */
  snapshotType?: string;
  preview?: string;
  draft?: string;
}

/** A character as a storyline has it, with what leads back to that storyline. */
export interface CharacterShown extends Character {
  _snapshotStorylineTitle?: string;
  /** False: nobody may see the character itself. */
  liveViewable?: boolean;
}

interface Tools extends RecordPageTools {
  openChat: () => Pick<ChatInfo, 'players' | 'storylineSnapshot'> | null;
  editedStoryline: () => Pick<Storyline, 'characterSnapshots'> | null;
}

/** One character being looked at. */
export function createCharacterPage({ openChat, editedStoryline, ...tools }: Tools) {
  function copiesOf(snapshotType?: string): (Partial<Character> | null | undefined)[] | undefined {
    if (snapshotType === 'chat-snapshot-player') return openChat()?.players?.map(player => player.characterSnapshot);
    if (snapshotType === 'chat-snapshot-character') return openChat()?.storylineSnapshot?.characterSnapshots;
    if (snapshotType === 'edit-storyline') return editedStoryline()?.characterSnapshots;
  }
  return createRecordPage<CharacterRoute, CharacterShown>(tools, {
    idOf: ({ _characterId }) => _characterId,
    viewOf: ({ snapshotType, _storylineId }) => `${snapshotType} ${_storylineId}`,
    copyOf: ({ _characterId, snapshotType }) =>
      copiesOf(snapshotType)?.find(copy => copy?._id === _characterId) as CharacterShown | undefined,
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
    openingEntry: character => videoCoverEntry(character) ?? coverEntry(character),
  });
}
