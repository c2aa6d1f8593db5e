/** Phones draw text without a family of its own in the system's font. */
export const nameBodyFont = (_files: Record<number, number>) => {};
