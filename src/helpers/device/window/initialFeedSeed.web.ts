/**
 * The server's HTML already shows images in a random order. With the same seed, the application shows them in the same
 * order.
 */
export const randomSeedOfPreloadedFeeds = document.getElementById('pictures')?.dataset.seed;
