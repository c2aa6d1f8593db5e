/** Whether somebody closed the passkey prompt: browsers say so by the error's `name`, phones by its `error`. */
export function isPasskeyCancelled(failure: unknown) {
  const { name, error } = (failure ?? {}) as { name?: unknown; error?: unknown };
  return name === 'NotAllowedError' || name === 'AbortError' || error === 'UserCancelled' || error === 'Cancelled';
}
