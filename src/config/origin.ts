/** An empty variable counts as unset. */
export const setting = (value: string | undefined) => value?.trim() || undefined;

/** An origin is written without the slash at its end; a bare host is reached over the secure scheme. */
export function origin(value: string | undefined) {
  const text = setting(value)?.replace(/(?<!\/)\/+$/, '');
  return text && !/^https?:\/\//i.test(text) ? `https://${text}` : text;
}

const LOCAL_PORT = 8787;

/** Where the local server is found: a page comes from it, and a phone's port leads to it (`npm run android`). */
const localOrigin = () =>
  process.env.EXPO_OS === 'web' && typeof window !== 'undefined'
    ? window.location.origin
    : `http://localhost:${LOCAL_PORT}`;

export const baseUrl = origin(process.env.EXPO_PUBLIC_BASE_URL) ?? localOrigin();
