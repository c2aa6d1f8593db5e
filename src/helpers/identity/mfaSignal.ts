type Listener = () => void;

const listeners = new Set<Listener>();

/** Says that the server wants a second factor before it goes on. */
export function emitMfaRequired() {
  for (const listener of [...listeners]) listener();
}

/** Listens for the signal; answers the function that ends the listening. */
export function onMfaRequired(listener: Listener) {
  // A listener of its own, so that the same function registered twice is removed once.
  const entry = () => listener();
  listeners.add(entry);
  return () => {
    listeners.delete(entry);
  };
}
