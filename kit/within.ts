/**
 * Compares the age of a date with a limit: a date that can't be parsed gives NaN and thus false.
 */
export const isWithinLastMs = (ms: number, since?: string | null) => Date.now() - Date.parse(since ?? '') < ms;
