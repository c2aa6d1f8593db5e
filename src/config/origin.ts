/** Value of an environment variable; an empty one counts as not set. */
export const setting = (value: string | undefined) => value?.trim() || undefined;

/** Converts "example.org/" to "https://example.org". */
export function normalizeOrigin(value: string | undefined) {
  const text = setting(value)?.replace(/(?<!\/)\/+$/, '');
  return text && !/^https?:\/\//i.test(text) ? `https://${text}` : text;
}

const LOCAL_PORT = 8787;

/**
 * Origin of the local server. In browsers, it also serves the page; on phones, its port is forwarded by `npm run
 * android`.
 */
const localOrigin = () =>
  process.env.EXPO_OS === 'web' && typeof window !== 'undefined'
    ? window.location.origin
    : `http://localhost:${LOCAL_PORT}`;

export const baseUrl = normalizeOrigin(process.env.EXPO_PUBLIC_BASE_URL) ?? localOrigin();
