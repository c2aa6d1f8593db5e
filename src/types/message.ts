import type { MediaRef } from './common';
import type { SheetItem, SheetSkill } from './functions';
import type { CharacterStates, MusicSnapshot, StoryCharacter } from './snapshots';

export type MessageType =
  'normal' | 'continue' | 'retry' | 'erase' | 'ooc' | 'improvise' | 'steer' | 'skip' | 'cut' | 'end' | 'roll';

/** Message of a branch. `choices` are alternative replies; `choiceIndex` is the selected one (0 if missing). */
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

/** Alternative reply. The player's messages have a single one with their text. */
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

/**
 * Positions at which `reasoning` (r), `content` (c) and `toolCalls` (t) are split into rounds; e is the thinking time
 * in ms.
 */
export interface RoundBoundary {
  r: number;
  c: number;
  t: number;
  e?: number;
}

/**
 * Call of a tool by the storyteller. `arguments` and `result` are JSON text, which may be incomplete while the tool
 * runs.
 */
export interface ToolCall {
  id: string;
  name: string;
  arguments?: string;
  status?: 'calling' | 'completed';
  result?: string;
  display?: Record<string, unknown>;
}

export interface RollEntry {
  roll?: number;
  value?: number;
  rolls?: number[];
  dice?: number[];
  /** "d" and the number of sides; "d20" if missing. */
  die?: string;
  /** True for a secondary roll, which is listed but never animated. */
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

export type OverlayRoll = RollEntry;

/** Change of a stat in a character sheet: of its base value or its modifier (a temporary bonus), or its removal. */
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

/**
 * Usage and cost of one model call. Costs are in base units (1 is 100 credits). The available fields depend on the
 * call's type.
 */
export interface UsageRecord {
  _id: string;
  type?: string;
  provider?: string;
  totalCost?: number;
  baseCost?: number;
  markupCost?: number;
  balanceTypes?: ('free' | 'paid')[];
  paid?: boolean;

  // The following fields exist only for calls of language models.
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
  /** The model used reasoning, but its provider doesn't reveal the text. */
  reasoningRedacted?: boolean;
  estimatedFullInputTokens?: number;
  trimmedMessages?: number;
  totalMessages?: number;
  trimmedChapters?: number;
  totalChapters?: number;
  finishReason?: string;

  // The following fields exist only for generated images, videos and songs.
  imageGenModelSnapshot?: ModelSnapshot;
  videoGenModelSnapshot?: ModelSnapshot;
  model?: string;
  /** Length in seconds. */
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
  /** Key of the voice settings, created by `narrationSettingsKey`. */
  reading?: string;
  totalInputCost?: number;
  totalOutputCost?: number;
  totalMarkupCost?: number;
}

export interface MediaSnapshot extends MediaRef {
  _id: string;
  /** "light-novel" for illustrations of a reply. */
  mediaType?: string;
  description?: string;
  imagePrompt?: string;
  imageGenUsageSnapshot?: { _id?: string; prompt?: string };
  referenceImages?: string[];
  /** Ratio of width to height, for example "16:9", if both are unknown. */
  aspectRatio?: string;
  streaming?: boolean;
  /** After this time, an unfinished image counts as failed. */
  generationExpiry?: string;
  /** True while this device generates the image again; never sent to the server. */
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
    /** The server sends this ID and the media ID with or without the leading underscore. */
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
  /** True for the version of the comic that the reply shows. At most one is selected. */
  selected?: boolean;
  pages?: MangaPage[];
  llmUsages?: UsageRecord[];
  imageGenUsages?: UsageRecord[];
  createdAt?: string;
  updatedAt?: string;
}

export interface MangaPage extends Partial<MangaPageVersion> {
  /** Number of the page in the comic, starting at 1. */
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
  /** "completed" and "failed" are final; all other values mean that the generation is running. */
  status: string;
  selected?: boolean;
  beats?: VideoSceneBeat[];
  llmUsages?: UsageRecord[];
  videoGenUsages?: UsageRecord[];
}

export interface VideoSceneBeat {
  _id?: string;
  /** Number of the beat (one part of the video scene), starting at 1. */
  beatNumber: number;
  status?: 'pending' | 'queued' | 'streaming' | 'completed' | 'failed';
  pendingReason?: string;
  error?: string | null;
  aspectRatio?: string;
  prompt?: string;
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

/** A media field contains a URL, or false if there is no file; it is missing while the file is generated. */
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
