/** The random order in which a web page has come with its first pictures; a phone has none. */
export const openingSeed: string | undefined = undefined;
