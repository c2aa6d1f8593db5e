/** What an upload is for. */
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

/** A file to upload: an asset as a picker gives it, or a record that a screen builds. Either name of a field will do. */
export interface UploadFile {
  /** On the device, or any address that can be fetched. */
  uri?: string;
  mimeType?: string | null;
  type?: string | null;
  fileName?: string | null;
  name?: string | null;
  fileSize?: number | null;
  size?: number | null;
  width?: number;
  height?: number;
  /** In a page, the browser's own file. */
  file?: unknown;
  /** Where a record without `uri` names its file. */
  path?: string;
  localUri?: string;
}

export const typeOf = (file: UploadFile) => file.mimeType || file.type || undefined;
export const nameOf = (file: UploadFile) => file.fileName || file.name || undefined;
export const sizeOf = (file: UploadFile) => file.fileSize || file.size || undefined;
