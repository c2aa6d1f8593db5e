export type UploadType =
  | 'gallery'
  | 'videos'
  | 'music'
  | 'audios'
  | 'TTSVoices'
  | 'characters'
  | 'storylines'
  | 'userBackgroundCover'
  | 'userAvatarCover';

/** File to upload, either from a file picker or from a record of this application, which use different field names. */
export interface UploadFile {
  uri?: string;
  mimeType?: string | null;
  type?: string | null;
  fileName?: string | null;
  name?: string | null;
  fileSize?: number | null;
  size?: number | null;
  width?: number;
  height?: number;
  /** Browsers only: the `File` object. */
  file?: unknown;
  /** File location in records without `uri`. */
  path?: string;
  localUri?: string;
}

export const uploadFileMimeType = (file: UploadFile) => file.mimeType || file.type || undefined;
export const uploadFileName = (file: UploadFile) => file.fileName || file.name || undefined;
export const uploadFileSizeBytes = (file: UploadFile) => file.fileSize || file.size || undefined;
