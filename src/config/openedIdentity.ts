import type { Auth } from 'firebase/auth';

/** The identity service, once its code has been loaded: visitors do without it. */
let service: Auth | undefined;
const waiting = new Set<(service: Auth) => void>();

export const openedIdentity = () => service;

export function setOpenedIdentity(opened: Auth) {
  service = opened;
  for (const listen of waiting) listen(opened);
}

/** Calls back when the service is there, now or later. The function returned cancels that. */
export function whenIdentityOpens(listen: (service: Auth) => void): () => void {
  if (service) listen(service);
  else waiting.add(listen);
  return () => void waiting.delete(listen);
}
