type Frame = Record<string, unknown>;

interface Delta {
  d: 1;
  /** Text to append to the previous values, by field name. */
  a?: Record<string, string>;
  /** Values that replace the previous ones, by field name. */
  s?: Frame;
}

const isDelta = (frame: unknown): frame is Delta => (frame as Delta | null)?.d === 1;

/** Earlier data stays unchanged, because only the top level is copied. */
export function applyDeltaFrame(base: Frame | null, frame: unknown): Frame {
  if (!isDelta(frame)) return frame as Frame;
  const merged = { ...base };
  for (const [field, text] of Object.entries(frame.a ?? {})) {
    const told = merged[field];
    merged[field] = typeof told === 'string' ? told + text : text;
  }
  return { ...merged, ...frame.s };
}
