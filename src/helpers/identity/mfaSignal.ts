type Listener = () => void;

const listeners = new Set<Listener>();

/** Reports that the server requires a second factor. */
export function emitMfaRequired() {
  for (const listener of [...listeners]) listener();
}

/** Returns the function to unsubscribe. */
export function onMfaRequired(listener: Listener) {
  // The wrapper makes each registration unique: if a function is registered twice, cancelling one registration keeps
  // the other.
  const entry = () => listener();
  listeners.add(entry);
  return () => {
    listeners.delete(entry);
  };
}
