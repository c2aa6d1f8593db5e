/** A file that a record names: its path below the media folders, and where it lies. */
export interface Source {
  path: string;
  file: string;
}

/** As much of the server's media files as models need. */
export interface MediaFiles {
  /** Null when there is no such file. */
  sourceOf(ref?: string): Promise<Source | null>;
  /** Answers the reference of the new file. */
  save(folder: string, ending: string, data: Uint8Array): Promise<string>;
}
