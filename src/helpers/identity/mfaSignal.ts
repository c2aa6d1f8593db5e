type Listener = () => void;

const listeners = new Set<Listener>();

export function emitMfaRequired() {
  for (const listener of [...listeners]) listener();
}

export function onMfaRequired(listener: Listener) {
  // The wrapper makes each registration unique: if a function is registered twice, cancelling one registration keeps
  // the other.
  const entry = () => listener();
  listeners.add(entry);
  return () => {
    listeners.delete(entry);
  };
}
