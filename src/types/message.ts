import type { MediaRef } from './common';
import type { SheetItem, SheetSkill } from './functions';
import type { CharacterStates, MusicSnapshot, StoryCharacter } from './snapshots';

export type MessageType =
  'normal' | 'continue' | 'retry' | 'erase' | 'ooc' | 'improvise' | 'steer' | 'skip' | 'cut' | 'end' | 'roll';

/** One message of a branch. `choices` are the alternative replies, `choiceIndex` (0 when absent) the selected one. */
export interface Message {
  _id: string;
  _chatId?: string;
  role: 'user' | 'assistant';
  type?: MessageType;
  choices: MessageChoice[];
  choiceIndex?: number;
  createdAt?: string;
  _triggerByMessageId?: string;
}

/** One alternative reply; a player message has one choice that holds the typed text. */
export interface MessageChoice {
  _id: string;
  content?: string;
  reasoning?: string;
  reasoningRedacted?: boolean;
  roundBoundaries?: RoundBoundary[];
  timing?: { reasoningElapsed?: number };
  streaming?: boolean;
  finishReason?: string;
  createdAt?: string;
  deleted?: boolean;
  flagged?: boolean;
  characterName?: string;
  characterState?: CharacterStates;
  musicSnapshot?: MusicSnapshot;
  newStoryCharacters?: StoryCharacter[];
  joinedCastCharacters?: StoryCharacter[];
  toolCalls?: ToolCall[];
  playerRoll?: { rolls: RollEntry[] };
  llmUsages?: UsageRecord[];
  ttsUsages?: NarrationUsage[];
  imageGenUsages?: UsageRecord[];
  videoGenUsages?: UsageRecord[];
  musicGenUsages?: UsageRecord[];
  mediaSnapshots?: MediaSnapshot[];
  mangaScenes?: MangaScene[];
  videoScenes?: VideoScene[];
  visualNovels?: VisualNovelChapter[];
  musicScenes?: MusicScene[];
}

/** Where `reasoning` (r), `content` (c) and `toolCalls` (t) are cut into rounds; e is the thinking time in ms. */
export interface RoundBoundary {
  r: number;
  c: number;
  t: number;
  e?: number;
}

/** One game-master function call. `arguments` and `result` stay JSON text: they may be incomplete while it runs. */
export interface ToolCall {
  id: string;
  name: string;
  arguments?: string;
  status?: 'calling' | 'completed';
  result?: string;
  display?: Record<string, unknown>;
}

/** One throw as the dice functions report it. */
export interface RollEntry {
  roll?: number;
  value?: number;
  rolls?: number[];
  dice?: number[];
  /** "d" and the number of faces; "d20" when absent. */
  die?: string;
  /** A supporting roll: listed, never replayed. */
  minor?: boolean;
  advantage?: boolean;
  disadvantage?: boolean;
  character?: string;
  reason?: string;
  nat20?: boolean;
  nat1?: boolean;
  success?: boolean;
  dc?: number;
  modifier?: number;
  modifierBreakdown?: string;
  total?: number;
  detail?: string;
  reset?: boolean;
  statChanges?: StatChange[];
  skillChanges?: { added: SheetSkill[]; removed: (string | { name: string })[] };
  inventoryChanges?: { added: SheetItem[]; removed: SheetItem[] };
  customUpdated?: boolean;
  customText?: string;
}

/** One throw as the dice overlay shows it. */
export type OverlayRoll = RollEntry;

/** A base change (`base`, `prevBase`), a modifier change (`modifier`, `prevModifier`, `baseValue`) or a removal. */
export interface StatChange {
  name: string;
  character?: string;
  base?: number | string | boolean;
  prevBase?: number | string | boolean;
  modifier?: number | string;
  prevModifier?: number | string;
  baseValue?: number;
  removed?: true;
}

/** One character's part in the result of a sheet update. */
export interface SheetUpdate {
  character: string;
  reason?: string;
  reset?: boolean;
  stats?: {
    name: string;
    from?: number | string | boolean;
    to?: number | string | boolean;
    fromModifier?: number | string;
    toModifier?: number | string;
    base?: number | string | boolean;
  }[];
  statsRemoved?: string[];
  skillsAdded?: SheetSkill[];
  skillsRemoved?: (string | { name: string })[];
  itemsAdded?: SheetItem[];
  itemsRemoved?: SheetItem[];
  customUpdated?: boolean;
}

/** What one call of a model used and cost, in base units of credit. Which fields it has depends on what was made. */
export interface UsageRecord {
  _id: string;
  /** What the call was for. */
  type?: string;
  provider?: string;
  totalCost?: number;
  baseCost?: number;
  markupCost?: number;
  balanceTypes?: ('free' | 'paid')[];
  paid?: boolean;

  // texts
  llmSnapshot?: ModelSnapshot & { apiProvider?: string };
  timing?: { totalElapsed?: number; tokenPerSecond?: number };
  promptTokens?: number;
  completionTokens?: number;
  cachedTokens?: number;
  cacheWriteTokens?: number;
  reasoningTokens?: number;
  totalTokens?: number;
  inputCost?: number;
  cachedCost?: number;
  cacheWriteCost?: number;
  outputCost?: number;
  /** The model thought, and its provider keeps the thoughts. */
  reasoningRedacted?: boolean;
  estimatedFullInputTokens?: number;
  trimmedMessages?: number;
  totalMessages?: number;
  trimmedChapters?: number;
  totalChapters?: number;
  finishReason?: string;

  // pictures, videos and songs
  imageGenModelSnapshot?: ModelSnapshot;
  videoGenModelSnapshot?: ModelSnapshot;
  model?: string;
  /** Seconds. */
  duration?: number;
  durationSeconds?: number;
  width?: number;
  height?: number;
  aspectRatio?: string;
}

interface ModelSnapshot {
  name?: string;
  model?: string;
  modelProvider?: string;
}

export interface NarrationPassage {
  url: string;
  durationMs?: number;
  text?: string;
  provider?: string;
  ttsSnapshot?: ModelSnapshot;
}

export interface NarrationUsage extends Omit<UsageRecord, 'provider'>, Partial<NarrationPassage> {
  chunks?: NarrationPassage[];
  /** How it is read, as `readingOf` has it. */
  reading?: string;
  totalInputCost?: number;
  totalOutputCost?: number;
  totalMarkupCost?: number;
}

/** A picture or clip that a reply was turned into, or that it reveals. */
export interface MediaSnapshot extends MediaRef {
  _id: string;
  /** "light-novel" for the pictures of a reply. */
  mediaType?: string;
  description?: string;
  /** What it was drawn from. */
  imagePrompt?: string;
  imageGenUsageSnapshot?: { _id?: string; prompt?: string };
  referenceImages?: string[];
  /** Such as "16:9", where width and height are not known. */
  aspectRatio?: string;
  streaming?: boolean;
  /** An unfinished picture is given up then. */
  generationExpiry?: string;
  /** Set on this device while a regeneration runs; never sent. */
  _isRegenerating?: boolean;
}

export interface MusicScene {
  _id: string;
  status: 'generating' | 'complete' | 'failed';
  progressMessage?: string | null;
  createdAt?: string;
  songTitle?: string;
  musicPrompt?: string;
  lyrics?: string;
  genres?: string[];
  coverUrl?: string;
  isInstrumental?: boolean;
  previewUrl?: string;
  previewUrlAlt?: string;
  _musicGenUsageId?: string;
  _llmUsageId?: string;
  tracks?: {
    /** Both ids come with and without the line in front. */
    _musicId?: string;
    musicId?: string;
    _mediaId?: string;
    mediaId?: string;
    audioUrl: string;
    songTitle?: string;
    durationSeconds?: number | null;
  }[];
  errorMessage?: string | null;
}

export interface MangaScene {
  _id: string;
  status: 'generating' | 'completed' | 'failed';
  /** The rendering shown; at most one a reply. */
  selected?: boolean;
  pages?: MangaPage[];
  llmUsages?: UsageRecord[];
  imageGenUsages?: UsageRecord[];
  createdAt?: string;
  updatedAt?: string;
}

export interface MangaPage extends Partial<MangaPageVersion> {
  /** From 1. */
  pageNumber: number;
  status?: 'generating' | 'completed' | 'failed';
  error?: string | null;
  updatedAt?: string;
  characters?: { url: string; name: string }[];
  editHistory?: MangaPageVersion[];
}

export interface MangaPageVersion {
  _mediaId?: string;
  mediaSnapshot?: MediaRef & { imageGenUsageSnapshot?: { totalCost?: number; paid?: boolean } };
  genInput?: { prompt?: string; images?: string[] };
  prompt?: string;
  _imageGenUsageId?: string;
  editedAt?: string;
}

export interface VideoScene {
  _id: string;
  deleted?: boolean;
  /** "completed" and "failed" end it; any other value is still on its way. */
  status: string;
  selected?: boolean;
  beats?: VideoSceneBeat[];
  llmUsages?: UsageRecord[];
  videoGenUsages?: UsageRecord[];
}

export interface VideoSceneBeat {
  _id?: string;
  /** From 1. */
  beatNumber: number;
  status?: 'pending' | 'queued' | 'streaming' | 'completed' | 'failed';
  pendingReason?: string;
  error?: string | null;
  aspectRatio?: string;
  prompt?: string;
  /** What the clip was last rendered from. */
  genInput?: { prompt?: string; referenceVideoIds?: string[]; referenceImageUrls?: string[] };
  characters?: { _id?: string; url: string; name: string }[];
  _mediaId?: string;
  mediaSnapshot?: MediaRef;
  editHistory?: { _mediaId?: string; mediaSnapshot?: MediaRef; editedAt?: string }[];
}

export interface VisualNovelChapter {
  _id: string;
  _chatId?: string;
  _chatHistoryId?: string;
  _messageChoiceId?: string;
  streaming?: boolean;
  scenes?: VisualNovelScene[];
  llmUsages?: UsageRecord[];
  ttsUsages?: UsageRecord[];
  imageGenUsages?: UsageRecord[];
}

/** One line of a visual novel. A medium is an address when ready, false when there is none, absent while pending. */
export interface VisualNovelScene {
  speaker: string;
  characterName?: string;
  content: string;
  ttsChunkUrl?: string | false;
  ttsError?: string;
  backgroundMediaUrl?: string | false;
  foregroundMediaUrl?: string | false;
  _backgroundMediaId?: string;
  _foregroundMediaId?: string;
  backgroundMediaDescription?: string;
  foregroundMediaDescription?: string;
  backgroundMediaError?: string;
  foregroundMediaError?: string;
}
