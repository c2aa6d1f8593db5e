/** A file that a record refers to: its path below the media folders and its path on disk. */
export interface MediaSourceFile {
  path: string;
  file: string;
}

/** The part of the media storage that models need. */
export interface MediaFiles {
  /** Null when there is no such file. */
  sourceOf(ref?: string): Promise<MediaSourceFile | null>;
  /** Returns the reference of the new file. */
  save(folder: string, ending: string, data: Uint8Array): Promise<string>;
}
