const NETWORK_WORDS = /network|timeout|offline|connection|ECONNREFUSED|ETIMEDOUT|fetch failed/i;

/** Whether a failure looks like the network's, not the server's. */
export function isNetworkError(error: unknown) {
  const { message, error: text } = (error ?? {}) as { message?: unknown; error?: unknown };
  return NETWORK_WORDS.test(String(message || text || ''));
}
