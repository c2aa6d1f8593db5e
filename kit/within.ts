/** Whether something was less than so many milliseconds ago. Of what has no date that is never so. */
export const isWithin = (ms: number, since?: string | null) => Date.now() - Date.parse(since ?? '') < ms;
