import { createCipheriv, createDecipheriv, createHash, createHmac, randomBytes } from 'node:crypto';

/** Data encrypted under one `name` can't be read under another. */
export function createSecretEncryption(key: Uint8Array, name = 'sealed') {
  const secret = createHash('sha256').update(name).update(key).digest();
  return {
    seal: (text: string) => {
      const iv = randomBytes(12);
      const cipher = createCipheriv('aes-256-gcm', secret, iv);
      const sealed = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
      return Buffer.concat([iv, cipher.getAuthTag(), sealed]).toString('base64');
    },
    /**
     * A keyed hash, to recognise a short secret without storing it. Without the key, trying all secrets doesn't help.
     */
    mark: (text: string) => createHmac('sha256', secret).update(text).digest('hex'),
    /** Derives a six-digit code from a text; it can't be guessed without the key. */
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

export type SecretEncryption = ReturnType<typeof createSecretEncryption>;
