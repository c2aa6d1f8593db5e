import { createSafe } from '../../kit/safe';

/**
 * What a picture of this house was drawn from stands in its file, so that it can be drawn anew. People have typed it, and
 * whoever sees the picture can open the file: it is sealed.
 */
export function createNotes(key: Uint8Array) {
  const safe = createSafe(key, 'pictures');
  const write = (note: string) => MARK + safe.seal(note);
  return {
    write,

    /** A sealed note that this server hasn't written is none. */
    read(exif?: Buffer): string | undefined {
      const sealed = noteIn(exif);
      if (!sealed) return openNoteIn(exif);
      try {
        return safe.open(sealed);
      } catch {
        return undefined;
      }
    },

    /** What an older picture says to everybody, sealed. */
    sealed(exif?: Buffer): Buffer | undefined {
      const note = openNoteIn(exif);
      return note === undefined ? exif : Buffer.from(write(note));
    },
  };
}

export type Notes = ReturnType<typeof createNotes>;

export const MARK = 'veskara.sealed:';

const after = (mark: RegExp, exif?: Buffer): string | undefined => mark.exec(exif?.toString('latin1') ?? '')?.[1];

/** The sealed note, if a picture has one. */
export const noteIn = (exif?: Buffer) => after(/veskara\.sealed:([\w+/=]+)/, exif);

/** Only pictures that were drawn before notes were sealed have it: no upload brings one along. */
function openNoteIn(exif?: Buffer) {
  const note = after(/veskara:([\w+/=]+)/, exif);
  return note && Buffer.from(note, 'base64').toString();
}
