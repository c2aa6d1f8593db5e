// File types accepted for voice samples.
export const SUPPORTED_AUDIO_FORMATS = ['mp3', 'wav', 'm4a', 'flac', 'ogg', 'aac'];
export const SUPPORTED_AUDIO_MIMES = [
  'audio/mpeg',
  'audio/mp3',
  'audio/wav',
  'audio/x-wav',
  'audio/mp4',
  'audio/x-m4a',
  'audio/m4a',
  'audio/flac',
  'audio/ogg',
  'audio/aac',
];
export const MUSIC_UPLOAD_FORMATS = ['mp3'];
export const MUSIC_UPLOAD_MIMES = ['audio/mpeg', 'audio/mp3'];

/** Downloaded videos keep their extension if it is one of these; otherwise they get the default extension. */
export const SUPPORTED_VIDEO_EXTENSIONS = ['mp4', 'mov', 'webm'];
export const SUPPORTED_IMAGE_EXTENSIONS = ['jpg', 'jpeg', 'png', 'webp', 'gif'];
export const DEFAULT_VIDEO_EXTENSION = 'mp4';
export const DEFAULT_IMAGE_EXTENSION = 'webp';

export const MAX_VIDEO_SIZE_MB = 25;
export const MAX_IMAGE_SIZE_MB = 10;
export const MAX_MUSIC_SIZE_MB = 25;
export const MAX_MUSIC_MINUTES = 10;
export const BYTES_PER_MB = 1_048_576;

export const FILE_STATUS_QUEUED = 'queued';
export const FILE_STATUS_UPLOADING = 'uploading';
export const FILE_STATUS_DONE = 'done';
export const FILE_STATUS_FAILED = 'failed';
export type FileUploadStatus =
  typeof FILE_STATUS_QUEUED | typeof FILE_STATUS_UPLOADING | typeof FILE_STATUS_DONE | typeof FILE_STATUS_FAILED;

export const IMAGE_POLL_INTERVAL_MS = 1000;
export const IMAGE_POLL_MAX_ATTEMPTS = 180;
/** Polling for a generated image stops after this many consecutive "not found" responses. */
export const IMAGE_POLL_NOT_FOUND_THRESHOLD = 5;
/** An edited image is polled by its ID. Every fifth poll also searches the gallery for it. */
export const IMAGE_POLL_EDITED_LOOKUP_EVERY = 5;
export const IMAGE_POLL_GALLERY_FETCH_LIMIT = 20;
export const STREAMING_MEDIA_POLL_MS = 5000;

/** Devices with this much memory or less start in low-data mode. */
export const LOW_RAM_DEVICE_BYTES = 3 * 1024 ** 3;

export const COMPOSITION_TYPES = ['foreground', 'background', 'illustration'] as const;
export type StoryPictureType = (typeof COMPOSITION_TYPES)[number];
