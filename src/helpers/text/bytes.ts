/** Length in bytes as UTF-8. */
export const bytesIn = (text: string) => new TextEncoder().encode(text).length;
