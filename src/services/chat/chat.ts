import type { GestureResponderEvent } from 'react-native';
import type { ChatInfo } from '@/types/chat';
import type { Message, MessageChoice, MessageType, VisualNovelChapter } from '@/types/message';
import type { MessageJumpTarget, SettingsFocus } from '@/types/requests';
import type { Change } from './messages/messages';

/** What one open chat shows at this moment, beside the live reply and the chat's record, which stand in the store. */
export interface ChatState {
  /** Newest first; null until the first page has come. */
  messages: readonly Message[] | null;
  /** The chat's newest messages are among them. Without them there is nothing to write an answer to. */
  hasNewest: boolean;
  loadingOlder: boolean;
  loadingNewer: boolean;
  /** The list starts at this message, after a jump to it. */
  jumpTo: string | null;
  /** The player's turn is on its way to the server. */
  isSending: boolean;
  /** The server has not answered the turn for a while. It is sent, or found, as soon as the server speaks again. */
  isUnanswered: boolean;
  /** The reply was asked to stop and is finishing its last words. */
  stopPending: boolean;
  /** What the retry that is being told should do otherwise. */
  retryInstruction: string | null;
  /** "hide": the player looks at the art behind the messages. */
  visibility: 'show' | 'hide';
  /** The same for as long as the peek button is held. */
  temporaryHide: boolean;
  /** The menu of one message, in window coordinates. */
  popover: { x: number; y: number; message: Message; highlightKey: string | null } | null;
  /** The reply whose narration is being spoken. */
  generatingTTSChoiceId: string | null;
  /** A narration that was asked for again, until it is heard. */
  narrationToHear: string | null;
  /** What was asked for once more and is there already, until it is in sight. */
  mediaToSee: { choiceId: string; kind: AdaptationKind } | null;
  /** The reply that is being drawn or filmed. */
  generatingImage: GeneratingImage | null;
  /** The visual novel that plays over the chat. */
  visualNovel: { chapter: VisualNovelChapter | null; loading: { percent?: number; message?: string } | null } | null;
  /** The reply that the player is reporting. */
  report: { message: Message; choiceId: string | undefined; canRemove: boolean } | null;
  /** The card that the chat itself has brought up. */
  prompt: ChatPrompt | null;
  /** The branch is on its way back from cold storage. */
  isRestoring: boolean;
}

type ChatPrompt = 'link-account' | 'summarization' | 'context-low';

export interface GeneratingImage {
  choiceId: string;
  type: 'manga' | 'light-novel' | 'video';
  status: string | null;
  totalPages: number;
}

export type AdaptationKind = 'tts' | 'lightNovel' | 'manga' | 'visualNovel' | 'music' | 'videoScene';
export type PopoverAction = 'info' | 'edit' | 'delete' | 'branch' | 'copy' | 'save' | 'report' | AdaptationKind;

export interface AdaptationOptions {
  instruction?: string | null;
  ttsMode?: 'narration' | 'audiobook' | 'cinematic' | null;
  /** Told whether anything came of it, or it was declined, refused or failed. */
  onOver?: (isDone: boolean) => void;
}

/** An edited song; `instruction` alone leaves the words to the composer. */
export interface SongRequest {
  instruction?: string;
  musicPrompt?: string;
  songTitle?: string;
  genres?: string[];
  isInstrumental?: boolean;
  lyrics?: string;
}

/** Everything that can be done in one open chat. The same object for as long as its screen is open. */
export interface Chat {
  chatId: string;
  getState(): ChatState;
  subscribe(listener: () => void): () => void;

  /**
   * One turn of the player; `words` is what stood in the field for it. They leave the field, and come back when nothing
   * comes of the turn. Answers whether the server has it.
   */
  sendMessage(content: string | null, type: MessageType, words?: string): Promise<boolean>;
  stopStream(options?: { discard?: boolean }): void;

  /** Both find their record by its id at the moment of writing, and change nothing when it has gone. */
  updateMessage(messageId: string, change: Partial<Message>): void;
  updateChoice(messageId: string, choiceId: string, change: Change<MessageChoice>): void;
  deleteSelectedMessageChoice(message: Message): Promise<void>;
  /** At the newest message unless another is named. Answers whether there is a branch. */
  createBranch(name?: string | null, messageId?: string): Promise<boolean>;

  togglePopover(event: GestureResponderEvent, message: Message, highlightKey?: string | null): void;
  closePopover(): void;
  handlePopoverAction(key: PopoverAction): void;
  closeReport(): void;
  /** The narration that was asked for has begun. */
  narrationHeard(): void;
  /** What was to be seen is in sight. */
  mediaSeen(): void;

  /** Turns a reply, the newest one unless another is given, into a medium; false when a guest was asked to sign up. */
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
  /** Scrolls to the end unless the reader has scrolled away from it. */
  stayAtEnd(): void;
  scrollBy(distance: number): void;
  /** The list has reached one of its ends. */
  loadOlderMessages(): Promise<void>;
  loadNewerMessages(): Promise<void>;
  /** The list is being dragged. */
  onDrag(): void;
  jumpToMessage(target: MessageJumpTarget): Promise<void>;
  jumpToNewestPage(): Promise<void>;
  /** Docked beside the chat where there is room, else as a screen. */
  openSettings(focus?: Omit<SettingsFocus, 'nonce'> | null): void;
  showPrompt(prompt: ChatPrompt | null): void;
  /** Takes the advice away and never gives it again in this chat. */
  dismissSummaryRecommendation(): void;
  restoreArchivedChat(): Promise<void>;
  askUpdateToLatest(): Promise<void>;
  handleBack(): void;
  /** Loads everything anew: another branch or playthrough is current. */
  restart(): Promise<void>;
}

/** Whether somebody plays in this chat, or only looks at it. */
export const isPlayer = (chat: ChatInfo | null | undefined, userId: string | undefined) =>
  Boolean(userId && chat?.players?.some(({ _userId }) => _userId === userId));
