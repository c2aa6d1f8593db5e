/**
 * Seed of the random order of the images in the server's HTML. The application uses the same order when it replaces
 * them.
 */
export const preloadedFeedSeed = document.getElementById('pictures')?.dataset.seed;
