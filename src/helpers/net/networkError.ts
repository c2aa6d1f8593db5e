const NETWORK_WORDS = /network|timeout|offline|connection|ECONNREFUSED|ETIMEDOUT|fetch failed/i;

/** Whether a failure looks like the network's, not the server's. */
export function isNetworkError(error: unknown) {
  const { code, message, error: text } = (error ?? {}) as { code?: unknown; message?: unknown; error?: unknown };
  return code === 'ERR_NETWORK' || NETWORK_WORDS.test(String(message || text || ''));
}
