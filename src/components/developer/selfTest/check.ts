/** Runs one test. Returns the result, or throws the error. */
export type Check = (log: (line: string) => void) => string | Promise<string>;

const failing =
  (reason: string): Check =>
  () => {
    throw new Error(reason);
  };

/** Result for features that the application was built without. */
export const notPart = failing('not part of this application');
export const notOnWeb = failing('not available on web');

export function expect(isTrue: unknown, otherwise: string): asserts isTrue {
  if (!isTrue) throw new Error(otherwise);
}
