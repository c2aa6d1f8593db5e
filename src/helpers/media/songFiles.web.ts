import type { SongFiles } from './songFiles.types';

/** A browser keeps what it has loaded by itself. */
export const songFiles: SongFiles = { find: url => url, fetch() {}, forget() {} };
