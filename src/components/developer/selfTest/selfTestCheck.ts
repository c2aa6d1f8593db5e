/** Runs one test. Returns the result, or throws the error. */
export type SelfTestCheck = (log: (line: string) => void) => string | Promise<string>;

const failing =
  (reason: string): SelfTestCheck =>
  () => {
    throw new Error(reason);
  };

export const failBecauseNotInApplication = failing('not part of this application');
export const failBecauseNotAvailableOnWeb = failing('not available on web');

export function assertTrue(isTrue: unknown, otherwise: string): asserts isTrue {
  if (!isTrue) throw new Error(otherwise);
}
