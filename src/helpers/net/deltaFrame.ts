type Frame = Record<string, unknown>;

interface Delta {
  d: 1;
  /** Texts to append to fields. */
  a?: Record<string, string>;
  /** Values that replace fields whole. */
  s?: Frame;
}

const isDelta = (frame: unknown): frame is Delta => (frame as Delta | null)?.d === 1;

/**
 * The object that a frame makes of the one before it. A delta always yields a new object and copies only the top level,
 * so what was delivered stays as it was and a frame costs the same however long the reply has grown.
 */
export function mergeFrame(base: Frame | null, frame: unknown): Frame {
  if (!isDelta(frame)) return frame as Frame;
  const merged = { ...base };
  for (const [field, text] of Object.entries(frame.a ?? {})) {
    const told = merged[field];
    merged[field] = typeof told === 'string' ? told + text : text;
  }
  return { ...merged, ...frame.s };
}
