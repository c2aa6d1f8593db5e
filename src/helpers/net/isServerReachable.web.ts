/**
 * Resolves to false for an error status as well as for a failed request.
 */
export const isServerReachable = () =>
  fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
