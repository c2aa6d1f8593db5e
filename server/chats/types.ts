import type { Arc, ArchiveStatus, Chapter, ChatCharacter, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { Row } from '../../kit/row';
import type { Kept } from '../../models/storyteller';

/** One user's chat with one storyline. How it is played stands in the branch that is open. */
export interface StoredChat extends Row {
  _userId: string;
  _storylineId: string;
  _chatHistoryId: string;
  deletedAt?: string;
}

/** A playthrough or a branch of one: the memory of its messages, and everything it is played with. */
export interface Branch extends Row {
  _chatId: string;
  _userId: string;
  name?: string;
  play: Play;
  chapters: Chapter[];
  arcs: Arc[];
  archiveStatus?: ArchiveStatus;
  deletedAt?: string;
  visualNovelVisibility?: 'public' | 'private';
  /** How often others have opened what it was staged as. */
  novelViews?: number;
  /** What the player has written into the codex: the newest words of each entry. */
  codexEdits?: CodexEdit[];
}

export interface CodexEdit {
  slug: string;
  content: string;
  /** The newest message at that time. */
  after?: string;
}

/** A message in its branch: branches of one chat share messages, and change them each for itself. */
export interface StoredMessage extends Row {
  _branchId: string;
  message: Message;
  /** What its replies have changed for the storyteller alone, by reply; it is never sent. */
  kept?: Record<string, Kept[]>;
  /** Something of it is still being made; a server that starts again looks after it. */
  isUnfinished?: true;
}

/** What a chat's record takes from its open branch as it is. */
export type Play = Pick<
  ChatInfo,
  | 'settings'
  | 'storylineSnapshot'
  | '_llmId'
  | 'players'
  | 'playerRoles'
  | 'multiPersona'
  | 'storyCharacters'
  | '_disabledCharacterIds'
  | 'savedMessageTimestamps'
  | '_narratorTTSVoiceId'
  | 'updateLater'
  | 'isRevisionPreview'
  | 'revisionPreviewVersion'
  | 'languageCode'
>;

/** Stands in a message of which a reply was staged as a visual novel. */
export const STAGED = '"visualNovels":[{';

/** The chat's own copy of everybody in it, and what the player changes of them. */

export interface StoredCopy extends ChatCharacter {
  /** What the player has written about them since the story began. The storyteller lets it be seen. */
  changes?: string[];
  /** How they speak was written by the player, who may read it also where their author keeps secrets. */
  hasOwnDialogue?: boolean;
}
