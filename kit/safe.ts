import { createCipheriv, createDecipheriv, createHash, createHmac, randomBytes } from 'node:crypto';

/** Keeps secrets that have to be read again, such as an authenticator's, unreadable on disk. One safe opens nothing of another. */
export function createSafe(key: Uint8Array, name = 'sealed') {
  const secret = createHash('sha256').update(name).update(key).digest();
  return {
    seal: (text: string) => {
      const iv = randomBytes(12);
      const cipher = createCipheriv('aes-256-gcm', secret, iv);
      const sealed = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
      return Buffer.concat([iv, cipher.getAuthTag(), sealed]).toString('base64');
    },
    /** Recognises a short secret again without keeping it: nobody can try them all without the key. */
    mark: (text: string) => createHmac('sha256', secret).update(text).digest('hex'),
    /** Six digits that follow from a text, and that nobody can tell without the key. */
    digits: (text: string) => {
      const mark = createHmac('sha256', secret).update(`digits ${text}`).digest();
      return String(mark.readUIntBE(0, 6) % 1_000_000).padStart(6, '0');
    },
    open: (text: string) => {
      const data = Buffer.from(text, 'base64');
      const decipher = createDecipheriv('aes-256-gcm', secret, data.subarray(0, 12)).setAuthTag(data.subarray(12, 28));
      return Buffer.concat([decipher.update(data.subarray(28)), decipher.final()]).toString('utf8');
    },
  };
}

export type Safe = ReturnType<typeof createSafe>;
