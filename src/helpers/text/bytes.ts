/** How much room a text takes when it is sent. */
export const bytesIn = (text: string) => new TextEncoder().encode(text).length;
