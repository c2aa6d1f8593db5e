/** `path` is the path below the media folders, `file` the path on disk. */
export interface MediaSourceFile {
  path: string;
  file: string;
}

export interface MediaFiles {
  /** Null when there is no such file. */
  sourceOf(ref?: string): Promise<MediaSourceFile | null>;
  /** Returns the reference of the new file. */
  save(folder: string, ending: string, data: Uint8Array): Promise<string>;
}
