import { createSecretEncryption } from '../../kit/secretEncryption';

/**
 * Stores the prompt in the picture's file, so that the picture can be drawn again. It is encrypted, because all users
 * who see the picture can read the file.
 */
export function createPromptNoteEncryption(key: Uint8Array) {
  const safe = createSecretEncryption(key, 'pictures');
  const write = (note: string) => PROMPT_NOTE_PREFIX + safe.seal(note);
  return {
    write,

    /** Decrypts the prompt in a picture's file; undefined if this server didn't write it. */
    read(exif?: Buffer): string | undefined {
      const sealed = findPromptNote(exif);
      if (!sealed) return openNoteIn(exif);
      try {
        return safe.open(sealed);
      } catch {
        return undefined;
      }
    },

    /** Encrypts the prompt in the file of an older picture, where it is still readable. */
    sealed(exif?: Buffer): Buffer | undefined {
      const note = openNoteIn(exif);
      return note === undefined ? exif : Buffer.from(write(note));
    },
  };
}

export type PromptNoteEncryption = ReturnType<typeof createPromptNoteEncryption>;

export const PROMPT_NOTE_PREFIX = 'veskara.sealed:';

const after = (mark: RegExp, exif?: Buffer): string | undefined => mark.exec(exif?.toString('latin1') ?? '')?.[1];

/** Finds the encrypted prompt in a picture's file; undefined if there is none. */
export const findPromptNote = (exif?: Buffer) => after(/veskara\.sealed:([\w+/=]+)/, exif);

/** Finds an unencrypted prompt, which only older pictures of this server contain; uploaded pictures never do. */
function openNoteIn(exif?: Buffer) {
  const note = after(/veskara:([\w+/=]+)/, exif);
  return note && Buffer.from(note, 'base64').toString();
}
