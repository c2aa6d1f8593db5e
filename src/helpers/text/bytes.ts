/**
 * Counts UTF-8 bytes: "é" has length 1 but gives 2.
 */
export const countBytes = (text: string) => new TextEncoder().encode(text).length;
