import type { ContentRating, MediaRef } from './common';

export type CompositionType = 'foreground' | 'background' | 'illustration' | 'appearance' | 'full' | 'cover';
export type MediaType = 'image' | 'video' | 'music';

/** One stored image, video or audio item. */
export interface MediaRecord {
  _id: string;
  /** Speech lies in no gallery. */
  type?: MediaType | 'speech';
  /** Absent while the item is being made and after a failure. */
  url?: string;
  originalUrl?: string;
  thumbnailUrl?: string;
  coverUrl?: string;
  sourceImageUrl?: string;
  lastFrameUrl?: string;
  videoCoverUrl?: string;
  videoCoverThumbnailUrl?: string;
  isLoop?: boolean;
  /** Such as "16:9". */
  aspectRatio?: string;
  width?: number;
  height?: number;
  /** Seconds. */
  duration?: number | string;
  description?: string;
  imagePrompt?: string;
  /** What was asked for and isn't in it. */
  missing?: string[];
  compositionType?: CompositionType;
  hidden?: boolean;
  showOnce?: boolean;
  generated?: boolean;
  selectByAI?: boolean;
  starred?: boolean;
  nsfw?: boolean;
  streaming?: boolean;
  failed?: boolean;
  status?: 'generating' | 'processing' | 'pending' | 'failed' | 'completed';
  error?: string;
  generationExpiry?: string;
  createdAt?: string;
  _userId?: string;
  userId?: string;
  _galleryId?: string | null;
  gallery?: Pick<Gallery, '_id' | 'name' | 'displayName'>;
  imageGenUsageSnapshot?: GenerationUsageSnapshot;
  _imageGenUsageId?: string;
  videoGenUsageSnapshot?: GenerationUsageSnapshot & { draftStage?: string; inputSnapshot?: VideoInputSnapshot };
  _videoGenUsageId?: string;
  musicGenUsageSnapshot?: GenerationUsageSnapshot & { musicGenModelSnapshot?: { name?: string } };
  _musicGenUsageId?: string;
  ttsUsageSnapshot?: GenerationUsageSnapshot;
  _ttsUsageId?: string;
  /** A 480p video draft, its 1080p final once asked for, and the end of the window to ask. */
  isDraft?: boolean;
  _finalMediaId?: string;
  draftExpiresAt?: string;
  _editedFromMediaId?: string;
  editData?: { baseMediaUrl?: string; baseMediaDescription?: string; imageDescription?: string; imagePrompt?: string };
}

export interface GenerationUsageSnapshot {
  prompt?: string;
  model?: string | { name?: string };
  _imageGenModelId?: string;
  _videoGenModelId?: string;
  _musicGenModelId?: string;
  _ttsModelId?: string;
  quality?: string;
  /** The pictures that it was made from. */
  _referenceMediaIds?: string[];
  cost?: number;
  totalCost?: number;
  paid?: boolean;
}

/** A film of one's own making, or one that goes round without an end, for a cover. */
export type VideoKind = 'custom' | 'loop';
/** What it is made from: words alone, or pictures, too. */
export type VideoStart = 'text' | 'image';
/** What the pictures are for. */
export type VideoRole = 'first_frame' | 'first_and_last' | 'reference';

/** What a video generation was asked to start from. */
export interface VideoInputSnapshot {
  version: number;
  mode?: string;
  inputMode?: VideoStart;
  imageRole?: VideoRole;
  aspectRatio?: string;
  resolution?: string;
  duration?: number;
  cameraFixed?: boolean;
  generateAudio?: boolean;
  firstFrame?: VideoInputEntry;
  lastFrame?: VideoInputEntry;
  referenceImages?: VideoInputEntry[];
  referenceVideos?: VideoInputEntry[];
  referenceAudios?: VideoInputEntry[];
}

export interface VideoInputEntry {
  mediaId?: string;
  url?: string;
  thumbnailUrl?: string;
  duration?: number;
}

/** One element of the `media` list of a character or storyline: a stored item and how it is used there. */
export interface MediaEntry extends MediaRef {
  /** The record's id, or a UUID for a picture picked on the device and not uploaded yet. */
  _id: string;
  mediaId?: string;
  compositionType?: CompositionType;
  description?: string;
  imagePrompt?: string;
  /** Only an explicit false keeps the storyteller's media picker from choosing it. */
  selectByAI?: boolean;
  showOnce?: boolean;
  nsfw?: boolean;
  asset?: LocalAsset;
  tempPath?: string;
  _galleryId?: string;
  videoCoverUrl?: string;
  videoCoverThumbnailUrl?: string;
  isLoop?: boolean;
  duration?: number;
}

/** A picture picked on the device. */
export interface LocalAsset {
  uri: string;
  width?: number;
  height?: number;
  type?: string;
  name?: string;
  fileName?: string;
  fileSize?: number;
  mimeType?: string;
  /** The browser's file object. */
  file?: Blob;
  /** Of the file that has arrived at the server, and where it lies there. */
  uploadId?: string;
  tempPath?: string;
  address?: string;
  hasChanged?: boolean;
}

export interface Gallery {
  _id: string;
  name: string;
  displayName?: string;
  description?: string;
  isDefault?: boolean;
  mediaCount?: number;
  mediaType?: MediaType;
  order?: number;
  updatedAt?: string;
}

/** An image, video, music or speech model. Which members it has depends on its kind. */
export interface GenerationModel {
  _id: string;
  name: string;
  model?: string;
  description?: string;
  iconUrl?: string;
  apiProvider?: string;
  premium?: boolean;
  default?: boolean;
  contentRating?: ContentRating;
  markupPercent?: number;
  markupDiscountPercent?: number;
  costWithMarkup?: number;

  // images
  actions?: ('generate' | 'edit' | 'remove-background')[];
  costPerImage?: number;
  costPerInputImage?: number;
  quality?: string;
  qualityConfig?: { enabled?: boolean; default?: string; options?: QualityOption[] };
  sizeConfig?: { presets?: SizePreset[]; customDimensions?: CustomDimensions };
  referenceImageConfig?: { enabled?: boolean; maxReferenceImages?: number };
  visualNovelReady?: boolean;
  visualNovelDefault?: boolean;
  mangaReady?: boolean;
  mangaDefault?: boolean;
  lightNovelReady?: boolean;
  lightNovelDefault?: boolean;

  // videos
  defaultForCustom?: boolean;
  videoSceneReady?: boolean;
  videoSceneDefault?: boolean;
  costPerSecond?: number;
  costPerMillionTokens?: number;
  costPerMillionTokensWithVideoInput?: number;
  pricingByResolution?: Record<string, VideoRate>;
  framerate?: number;
  resolution?: string;
  resolutionOptions?: string[];
  minDuration?: number;
  maxDuration?: number;
  maxTotalDurationSeconds?: number;
  maxReferenceImages?: number;
  maxReferenceVideos?: number;
  maxReferenceAudios?: number;
  maxInputVideoDurationSeconds?: number;
  maxInputAudioDurationSeconds?: number;
  supportedFrameTypes?: ('first_frame' | 'last_frame' | 'reference_image')[];
  supportsTextToVideo?: boolean;
  supportsImageToVideo?: boolean;
  supportsLoop?: boolean;
  supportsVideoInput?: boolean;
  supportsAudioInput?: boolean;
  supportsReferenceDuration?: boolean;
  supportsDraft?: boolean;
  hasAudio?: boolean;

  // music
  costPerTrack?: number;
  supportsInstrumental?: boolean;
  supportsLyrics?: boolean;
  lyricsOptional?: boolean;
  supportsImageReference?: boolean;

  // speech
  audioBookReady?: boolean;
  outputCostPerMByte?: number;
  outputCostPerSecond?: number;
}

export interface QualityOption {
  key: string;
  costPerImage?: number;
  costPerInputImage?: number;
}

export interface SizePreset {
  key: string;
  label: string;
  width: number;
  height: number;
  aspectRatio: string;
  orientation?: string;
  order?: number;
}

export interface CustomDimensions {
  enabled?: boolean;
  minWidth?: number;
  maxWidth?: number;
  minHeight?: number;
  maxHeight?: number;
  multiplier?: number;
}

export interface VideoRate {
  costPerSecond?: number;
  costPerMillionTokens?: number;
  costPerMillionTokensWithVideoInput?: number;
}
