/** A picture or sound that a video is made from: where it lies on disk, and its path among the media files. */
export interface InputFile {
  file: string;
  path: string;
}

export interface VideoRequest {
  prompt: string;
  seconds: number;
  /** In pixels. */
  width: number;
  height: number;
  /** The picture that the video begins with. */
  firstPicture?: InputFile;
  lastPicture?: InputFile;
  /** Pictures of the people and things that are to be seen. */
  references?: readonly InputFile[];
  /** People whom the prompt names and who have a portrait already. */
  people?: readonly { name: string; picture: InputFile }[];
  /** Sounds that are to be heard, in this order. */
  sounds?: readonly InputFile[];
  /** The last frame leads back to the first. */
  isLoop?: boolean;
  isCameraFixed?: boolean;
  hasSound?: boolean;
  /** It was made small before, and is to be the same video. */
  isDraftFinal?: boolean;
  /** The same request with the same seed gives the same video, in any size. */
  seed: string;
}

export interface Video {
  /** The bytes of the file, or the path of a temporary file, which the caller moves or deletes. */
  content: Uint8Array | string;
  extension: 'webm' | 'mp4';
  /** The first frame, as a WebP file; a remote model may have none. */
  poster?: Uint8Array;
  /** What was really made: a remote model may offer other lengths and sizes. */
  seconds: number;
  width: number;
  height: number;
  /** The same video in the size of a card, for loops. */
  card?: Uint8Array;
}

/** Makes videos from words and pictures. It reads no records. */
export interface VideoModel {
  /** Whether a small draft can be had first, and the same video large after it. */
  hasDrafts: boolean;
  /**
   * Called before anything is paid. Throws an `ApiError` for what the model can't show, with an offer that it can; answers
   * what the video will lack, each in the user's words.
   */
  check: (request: VideoRequest) => Promise<string[]>;
  /** `onJob` is called as soon as a remote model has accepted the request, with an id to ask for after a restart. */
  make: (request: VideoRequest, onJob?: (id: string) => void) => Promise<Video>;
  /** Waits for a job that was begun before the server was restarted. */
  resume?: (job: string, request: VideoRequest) => Promise<Video>;
  close?: () => Promise<unknown>;
}
