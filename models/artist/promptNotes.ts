import { createSecretEncryption } from '../../kit/secretEncryption';

/** Prompts are encrypted, because all users who see a picture can read its file. */
export function createPromptNoteEncryption(key: Uint8Array) {
  const safe = createSecretEncryption(key, 'pictures');
  const write = (note: string) => PROMPT_NOTE_PREFIX + safe.seal(note);
  return {
    write,

    /** Returns undefined if this server didn't write the prompt. */
    read(exif?: Buffer): string | undefined {
      const sealed = findPromptNote(exif);
      if (!sealed) return findUnencryptedPrompt(exif);
      try {
        return safe.open(sealed);
      } catch {
        return undefined;
      }
    },

    /** Encrypts the prompt in the file of an older picture, where it is still readable. */
    sealed(exif?: Buffer): Buffer | undefined {
      const note = findUnencryptedPrompt(exif);
      return note === undefined ? exif : Buffer.from(write(note));
    },
  };
}

export type PromptNoteEncryption = ReturnType<typeof createPromptNoteEncryption>;

export const PROMPT_NOTE_PREFIX = 'veskara.sealed:';

const after = (mark: RegExp, exif?: Buffer): string | undefined => mark.exec(exif?.toString('latin1') ?? '')?.[1];

export const findPromptNote = (exif?: Buffer) => after(/veskara\.sealed:([\w+/=]+)/, exif);

/** Only older pictures of this server contain an unencrypted prompt; uploaded pictures never do. */
function findUnencryptedPrompt(exif?: Buffer) {
  const note = after(/veskara:([\w+/=]+)/, exif);
  return note && Buffer.from(note, 'base64').toString();
}
