/** Seed of the random order of the images in the server's HTML; undefined on phones. */
export const preloadedFeedSeed: string | undefined = undefined;
