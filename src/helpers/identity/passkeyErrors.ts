/** Browsers report this in the error's `name`, phones in `error`. */
export function isPasskeyCancelled(failure: unknown) {
  const { name, error } = (failure ?? {}) as { name?: unknown; error?: unknown };
  return name === 'NotAllowedError' || name === 'AbortError' || error === 'UserCancelled' || error === 'Cancelled';
}
