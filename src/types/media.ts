/*
 * Describes media files, the galleries that hold them, and the models that generate them.
 * `MediaRecord` is a stored file. It carries a usage snapshot for its kind of generation, and the
 * video snapshot also keeps the inputs used. `MediaEntry` covers both stored records and local
 * images, with a `LocalAsset` for the device file. `GenerationModel` holds the abilities, limits
 * and prices of image, video, music and speech models in one shape. These are types only, so
 * nothing here checks data at run time.
 */
import type { ContentRating, MediaRef } from './common';

export type CompositionType = 'foreground' | 'background' | 'illustration' | 'appearance' | 'full' | 'cover';
export type MediaType = 'image' | 'video' | 'music';

export interface MediaRecord {
  _id: string;
  type?: MediaType | 'speech';
  /** URL of the file; missing while it is being generated, and after a failure. */
  url?: string;
  originalUrl?: string;
  thumbnailUrl?: string;
  coverUrl?: string;
  sourceImageUrl?: string;
  lastFrameUrl?: string;
  videoCoverUrl?: string;
  videoCoverThumbnailUrl?: string;
  isLoop?: boolean;
  /** Ratio of width to height, for example "16:9". */
  aspectRatio?: string;
  width?: number;
  height?: number;
  /** Length in seconds. */
  duration?: number | string;
  description?: string;
  imagePrompt?: string;
  /** Parts of the prompt that are missing in the generated file. */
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
  /**
   * Separate from `streaming` and `failed`; the type ties none of them together, and any may be
   * missing. A missing `url` alone can't tell a running generation from a failed one, so these
   * fields have to decide.
   */
  status?: 'generating' | 'processing' | 'pending' | 'failed' | 'completed';
  error?: string;
  generationExpiry?: string;
  createdAt?: string;
  _userId?: string;
  userId?: string;
  /**
   * May be null here, whereas `MediaEntry` allows only a string or a missing value. With strict
   * null checks, null must be dropped when a record is turned into an entry.
   */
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
  /** True for a video in low resolution (480p) that can be rendered again in 1080p until `draftExpiresAt`. */
  isDraft?: boolean;
  _finalMediaId?: string;
  draftExpiresAt?: string;
  _editedFromMediaId?: string;
  editData?: { baseMediaUrl?: string; baseMediaDescription?: string; imageDescription?: string; imagePrompt?: string };
}

export interface GenerationUsageSnapshot {
  prompt?: string;
  /**
   * Either a plain string or an object with a name. Check with `typeof` first: reading `name` from
   * a string gives undefined, not the model.
   */
  model?: string | { name?: string };
  _imageGenModelId?: string;
  _videoGenModelId?: string;
  _musicGenModelId?: string;
  _ttsModelId?: string;
  quality?: string;
  _referenceMediaIds?: string[];
  cost?: number;
  totalCost?: number;
  paid?: boolean;
}

/** Normal video, or a seamless loop for a cover. */
export type VideoKind = 'custom' | 'loop';
export type VideoStart = 'text' | 'image';
/**
 * Not the same words as in `supportedFrameTypes` of a model: only "first_frame" occurs in both.
 * "first_and_last" and "reference" never match an entry there, so a direct comparison would reject
 * them.
 */
export type VideoRole = 'first_frame' | 'first_and_last' | 'reference';

/**
 * Only `version` is guaranteed. Code that restores inputs from a snapshot needs a fallback for
 * each other field, including the lists of references.
 */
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

export interface MediaEntry extends MediaRef {
  /** ID of the stored record, or a UUID for a local image that is not uploaded yet. */
  _id: string;
  mediaId?: string;
  compositionType?: CompositionType;
  description?: string;
  imagePrompt?: string;
  /** Only `false` excludes the image from automatic selection; a missing value doesn't. */
  selectByAI?: boolean;
  showOnce?: boolean;
  nsfw?: boolean;
  asset?: LocalAsset;
  tempPath?: string;
  _galleryId?: string;
  videoCoverUrl?: string;
  videoCoverThumbnailUrl?: string;
  isLoop?: boolean;
  /**
   * Always a number if present, while `MediaRecord` also allows text. Convert a record's value
   * before copying it: "12" + 1 would give "121", not 13.
   */
  duration?: number;
}

/**
 * Only `uri` is guaranteed. The name can be in `name` or `fileName`, and the type in `type` or
 * `mimeType`, so readers can't rely on one of each pair.
 */
export interface LocalAsset {
  uri: string;
  width?: number;
  height?: number;
  type?: string;
  name?: string;
  fileName?: string;
  fileSize?: number;
  mimeType?: string;
  /** Browsers only: the `File` object. */
  file?: Blob;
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
  /**
   * Unlike the type of a record, this can't be "speech".
   */
  mediaType?: MediaType;
  order?: number;
  updatedAt?: string;
}

/**
 * No field tells the kind of model, and the fields of all kinds are optional. The compiler
 * therefore accepts reading `costPerTrack` from an image model, which just gives undefined;
 * callers must know the kind from elsewhere.
 */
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

  // The following fields exist only in image models.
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

  // The following fields exist only in video models.
  defaultForCustom?: boolean;
  videoSceneReady?: boolean;
  videoSceneDefault?: boolean;
  costPerSecond?: number;
  costPerMillionTokens?: number;
  costPerMillionTokensWithVideoInput?: number;
  /**
   * Keyed by resolution. A key that isn't listed gives undefined at run time, even if the compiler
   * reports a `VideoRate`.
   */
  pricingByResolution?: Record<string, VideoRate>;
  framerate?: number;
  resolution?: string;
  resolutionOptions?: string[];
  /**
   * Limits may be missing. A comparison such as 8 > undefined is false and lets the value pass,
   * but Math.min(8, undefined) is NaN, so check a limit before clamping with it.
   */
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

  // The following fields exist only in music models.
  costPerTrack?: number;
  supportsInstrumental?: boolean;
  supportsLyrics?: boolean;
  lyricsOptional?: boolean;
  supportsImageReference?: boolean;

  // The following fields exist only in speech models.
  audioBookReady?: boolean;
  outputCostPerMByte?: number;
  outputCostPerSecond?: number;
}

export interface QualityOption {
  key: string;
  costPerImage?: number;
  costPerInputImage?: number;
}

/**
 * The ratio is stored beside the size, and nothing keeps them in step: if 1920 × 1080 with "16:9"
 * becomes 1080 × 1080, the ratio has to be changed to "1:1" too.
 */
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

/**
 * Has the same three optional prices as `GenerationModel`, so a function that takes a `VideoRate`
 * also accepts a whole model.
 */
export interface VideoRate {
  costPerSecond?: number;
  costPerMillionTokens?: number;
  costPerMillionTokensWithVideoInput?: number;
}
