/** Tries one thing: answers what it has found, and throws what is wrong. */
export type Check = (log: (line: string) => void) => string | Promise<string>;

const failing =
  (reason: string): Check =>
  () => {
    throw new Error(reason);
  };

/** Told where the application has no use for a thing, and was built without it. */
export const notPart = failing('not part of this application');
export const notOnWeb = failing('not available on web');

export function expect(isTrue: unknown, otherwise: string): asserts isTrue {
  if (!isTrue) throw new Error(otherwise);
}
