import type { GestureResponderEvent } from 'react-native';
import type { ChatInfo } from '@/types/chat';
import type { Message, MessageChoice, MessageType, VisualNovelChapter } from '@/types/message';
import type { MessageJumpTarget, SettingsFocus } from '@/types/requests';
import type { ChangeOrUpdater } from './messages/messages';

/** The streaming reply and the chat's record are not here but in the store. */
export interface ChatState {
  /** Newest first; null until the first page has loaded. */
  messages: readonly Message[] | null;
  /** Whether `messages` includes the newest ones of the chat. If not, the player can't reply. */
  hasNewest: boolean;
  loadingOlder: boolean;
  loadingNewer: boolean;
  /** The id of the message at which the list starts after a jump. */
  jumpTo: string | null;
  isSending: boolean;
  /**
   * True if the server has not responded to the player's turn for a while. The turn is sent again when the connection
   * is back.
   */
  isUnanswered: boolean;
  /** True after the player has stopped the reply, while its last text is still arriving. */
  stopPending: boolean;
  retryInstruction: string | null;
  /** "hide" hides the messages, so that the player sees the background picture. */
  visibility: 'show' | 'hide';
  /** True while the player holds the button that hides the messages. */
  temporaryHide: boolean;
  /** The open menu of one message, and its position in the window. */
  popover: { x: number; y: number; message: Message; highlightKey: string | null } | null;
  generatingTTSChoiceId: string | null;
  /** Id of the narration that the player wants to hear again; null once it plays. */
  narrationToHear: string | null;
  /** The picture or video of a reply that the player wants to see again; null once it is visible. */
  mediaToSee: { choiceId: string; kind: AdaptationKind } | null;
  generatingImage: ReplyMediaInProgress | null;
  visualNovel: { chapter: VisualNovelChapter | null; loading: { percent?: number; message?: string } | null } | null;
  report: { message: Message; choiceId: string | undefined; canRemove: boolean } | null;
  /** The card that the chat shows by itself, such as an offer or a warning. */
  prompt: ChatPrompt | null;
  /** True while the branch is being restored from the archive. */
  isRestoring: boolean;
}

type ChatPrompt = 'link-account' | 'summarization' | 'context-low';

export interface ReplyMediaInProgress {
  choiceId: string;
  type: 'manga' | 'light-novel' | 'video';
  status: string | null;
  totalPages: number;
}

export type AdaptationKind = 'tts' | 'lightNovel' | 'manga' | 'visualNovel' | 'music' | 'videoScene';
export type MessageMenuAction = 'info' | 'edit' | 'delete' | 'branch' | 'copy' | 'save' | 'report' | AdaptationKind;

export interface AdaptationOptions {
  instruction?: string | null;
  ttsMode?: 'narration' | 'audiobook' | 'cinematic' | null;
  /** Called with true when the media are finished, and with false if they were declined or could not be created. */
  onOver?: (isDone: boolean) => void;
}

/** Request for a song with the player's own lyrics. With `instruction` alone, the lyrics are generated too. */
export interface SongRequest {
  instruction?: string;
  musicPrompt?: string;
  songTitle?: string;
  genres?: string[];
  isInstrumental?: boolean;
  lyrics?: string;
}

/** The object stays the same while the chat's screen is open. */
export interface Chat {
  chatId: string;
  getState(): ChatState;
  subscribe(listener: () => void): () => void;

  /**
   * Sends the player's turn. `words` is the text of the input field: it is cleared, and restored if the turn fails.
   * Resolves to whether the server has received the turn.
   */
  sendMessage(content: string | null, type: MessageType, words?: string): Promise<boolean>;
  stopStream(options?: { discard?: boolean }): void;

  /** `updateMessage` and `updateChoice` find their record by its id, and do nothing if it was deleted meanwhile. */
  updateMessage(messageId: string, change: Partial<Message>): void;
  updateChoice(messageId: string, choiceId: string, change: ChangeOrUpdater<MessageChoice>): void;
  deleteSelectedMessageChoice(message: Message): Promise<void>;
  /** Without `messageId`, the branch starts at the newest message. */
  createBranch(name?: string | null, messageId?: string): Promise<boolean>;

  togglePopover(event: GestureResponderEvent, message: Message, highlightKey?: string | null): void;
  closePopover(): void;
  handlePopoverAction(key: MessageMenuAction): void;
  closeReport(): void;
  narrationHeard(): void;
  mediaSeen(): void;

  /**
   * Turns a reply (the newest one by default) into other media, such as a comic; returns false when a guest was asked
   * to sign up.
   */
  runAdaptation(kind: AdaptationKind, options?: AdaptationOptions, message?: Message): boolean;
  generateManga(message: Message): void;
  generateLightNovel(message: Message): void;
  generateMusic(message: Message, request?: SongRequest): void;
  playVisualNovel(message: Message): void;
  replayVisualNovel(chapter: VisualNovelChapter): void;
  closeVisualNovel(): void;

  setVisibility(visibility: ChatState['visibility']): void;
  setTemporaryHide(hidden: boolean): void;
  scrollToBottom(): void;
  /** Scrolls to the end, unless the reader has scrolled away from it. */
  stayAtEnd(): void;
  scrollBy(distance: number): void;
  loadOlderMessages(): Promise<void>;
  loadNewerMessages(): Promise<void>;
  onDrag(): void;
  jumpToMessage(target: MessageJumpTarget): Promise<void>;
  jumpToNewestPage(): Promise<void>;
  /** Opens the settings beside the chat if the window is wide enough, otherwise as a screen. */
  openSettings(focus?: Omit<SettingsFocus, 'nonce'> | null): void;
  showPrompt(prompt: ChatPrompt | null): void;
  dismissSummaryRecommendation(): void;
  restoreArchivedChat(): Promise<void>;
  askUpdateToLatest(): Promise<void>;
  handleBack(): void;
  /** Reloads the chat after its current branch or playthrough has changed. */
  restart(): Promise<void>;
}

export const isUserPlayerOfChat = (chat: ChatInfo | null | undefined, userId: string | undefined) =>
  Boolean(userId && chat?.players?.some(({ _userId }) => _userId === userId));
