/** Whether the date is less than `ms` milliseconds ago; false without a date. */
export const isWithinLastMs = (ms: number, since?: string | null) => Date.now() - Date.parse(since ?? '') < ms;
