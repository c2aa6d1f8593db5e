import type { Arc, ArchiveStatus, Chapter, ChatCharacter, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { Row } from '../../kit/row';
import type { StoredStoryChanges } from '../../models/storyteller';

/** Settings and characters are in the open branch, `_chatHistoryId`. */
export interface StoredChat extends Row {
  _userId: string;
  _storylineId: string;
  _chatHistoryId: string;
  deletedAt?: string;
}

/** A playthrough or a branch of one, with its summaries, settings and characters. */
export interface Branch extends Row {
  _chatId: string;
  _userId: string;
  name?: string;
  play: PlaythroughState;
  chapters: Chapter[];
  arcs: Arc[];
  archiveStatus?: ArchiveStatus;
  deletedAt?: string;
  visualNovelVisibility?: 'public' | 'private';
  novelViews?: number;
  codexEdits?: CodexEdit[];
}

export interface CodexEdit {
  slug: string;
  content: string;
  /** Id of the newest message at the time of the change. */
  after?: string;
}

/** A message of one branch. Branches have their own copies, because each can change them. */
export interface StoredMessage extends Row {
  _branchId: string;
  message: Message;
  /**
   * Changes to the story's data, by the id of the reply that made them. Only the storyteller reads them; they are never
   * sent to clients.
   */
  kept?: Record<string, StoredStoryChanges[]>;
  /** A reply or its media is still being generated. After a restart, the server uses this to clean up. */
  isUnfinished?: true;
}

export type PlaythroughState = Pick<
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

/** Occurs in the stored text of every message with a visual novel. */
export const MARKER_OF_MESSAGES_WITH_VISUAL_NOVEL = '"visualNovels":[{';

export interface StoredCharacterCopy extends ChatCharacter {
  /** Sentences that the player has added since the story began. The storyteller mentions them in the story. */
  changes?: string[];
  /**
   * The player has written the dialogue style, and may therefore read it even if the author keeps the character secret.
   */
  hasOwnDialogue?: boolean;
}
