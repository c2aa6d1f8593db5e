/** `file` is the path on disk, `path` the one among the media files. */
export interface VideoInputFile {
  file: string;
  path: string;
}

export interface VideoRequest {
  prompt: string;
  seconds: number;
  width: number;
  height: number;
  firstPicture?: VideoInputFile;
  lastPicture?: VideoInputFile;
  references?: readonly VideoInputFile[];
  people?: readonly { name: string; picture: VideoInputFile }[];
  /** Sounds that the video plays, in this order. */
  sounds?: readonly VideoInputFile[];
  isLoop?: boolean;
  isCameraFixed?: boolean;
  hasSound?: boolean;
  /** The request is for the full-size version of an earlier draft, which must show the same. */
  isDraftFinal?: boolean;
  /** Random seed. The same request with the same seed gives the same video, in any size. */
  seed: string;
}

export interface GeneratedVideo {
  /** Content of the file, or the path of a temporary file that the caller must move or delete. */
  content: Uint8Array | string;
  extension: 'webm' | 'mp4';
  /** First frame as a WebP file; undefined if a remote model returned none. */
  poster?: Uint8Array;
  /** Actual length of the video. It can differ from the request, because remote models support only some lengths. */
  seconds: number;
  width: number;
  height: number;
  /** Small version of the video for story cards; only loops have one. */
  card?: Uint8Array;
}

export interface VideoModel {
  /** Whether the model can first make a small draft, and later the same video in full size. */
  hasDrafts: boolean;
  /**
   * Checks a request before the user pays. Returns what will be missing in the video, in the user's words. If the model
   * can't make the video, it throws an `ApiError` with an alternative prompt.
   */
  check: (request: VideoRequest) => Promise<string[]>;
  /**
   * Makes a video. `onJob` is called as soon as a remote model accepts the request; with the id, `resume` can continue
   * after a restart.
   */
  make: (request: VideoRequest, onJob?: (id: string) => void) => Promise<GeneratedVideo>;
  /** Waits for a video that was requested before the server restarted. */
  resume?: (job: string, request: VideoRequest) => Promise<GeneratedVideo>;
  close?: () => Promise<unknown>;
}
