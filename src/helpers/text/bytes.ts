/** Length in bytes as UTF-8. */
export const countBytes = (text: string) => new TextEncoder().encode(text).length;
