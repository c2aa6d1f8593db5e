import type { Auth } from 'firebase/auth';

/** Undefined until the identity SDK has loaded. In browsers, that may happen only when the user signs in. */
let service: Auth | undefined;
const waiting = new Set<(service: Auth) => void>();

export const getIdentityService = () => service;

export function setIdentityService(opened: Auth) {
  service = opened;
  for (const listen of waiting) listen(opened);
}

export function onIdentityServiceReady(listen: (service: Auth) => void): () => void {
  if (service) listen(service);
  else waiting.add(listen);
  return () => void waiting.delete(listen);
}
