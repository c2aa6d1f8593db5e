/** A picture or sound for a video: its path on disk, and its path among the media files. */
export interface InputFile {
  file: string;
  path: string;
}

export interface VideoRequest {
  prompt: string;
  seconds: number;
  width: number;
  height: number;
  /** The video begins with this picture. */
  firstPicture?: InputFile;
  lastPicture?: InputFile;
  /** Pictures of people and things to show. */
  references?: readonly InputFile[];
  /** People in the prompt who already have a portrait. */
  people?: readonly { name: string; picture: InputFile }[];
  /** Sounds to play, in this order. */
  sounds?: readonly InputFile[];
  /** The last frame leads back to the first. */
  isLoop?: boolean;
  isCameraFixed?: boolean;
  hasSound?: boolean;
  /** The full-size version of an earlier draft, which has to show the same. */
  isDraftFinal?: boolean;
  /** The same request with the same seed gives the same video at any size. */
  seed: string;
}

export interface Video {
  /** The file's bytes, or the path of a temporary file that the caller has to move or delete. */
  content: Uint8Array | string;
  extension: 'webm' | 'mp4';
  /** The first frame as a WebP file; remote models may return none. */
  poster?: Uint8Array;
  /** The actual length, because remote models may not support the requested one. */
  seconds: number;
  width: number;
  height: number;
  /** A small copy for cards; loops only. */
  card?: Uint8Array;
}

/** Makes videos from text and pictures. It doesn't access the database. */
export interface VideoModel {
  /** Whether the model can make a small draft first and the same video in full size later. */
  hasDrafts: boolean;
  /**
   * Called before the user is charged. Throws an `ApiError` with an alternative prompt if the model can't show the
   * request. Returns what the video will lack, in the user's words.
   */
  check: (request: VideoRequest) => Promise<string[]>;
  /** `onJob` is called as soon as a remote model accepts the request; its id allows `resume` after a restart. */
  make: (request: VideoRequest, onJob?: (id: string) => void) => Promise<Video>;
  /** Waits for a job that was started before the server restarted. */
  resume?: (job: string, request: VideoRequest) => Promise<Video>;
  close?: () => Promise<unknown>;
}
