/**
 * Waits until both loaders have settled or the timeout has passed, whichever comes first. A
 * rejected loader is only logged, so it neither fails the start nor cuts the other's loading
 * short.
 */
interface Options {
  loadFonts: () => Promise<unknown>;
  loadPictures: () => Promise<unknown>;
  timeoutMs: number;
}

export async function waitForStartAssets({ loadFonts, loadPictures, timeoutMs }: Options) {
  const ready = Promise.all([
    loadFonts().catch(error => console.warn('Fonts could not be loaded, the system font stands in:', error)),
    loadPictures().catch(error => console.warn('Error caching assets: ', error)),
  ]);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const enough = new Promise(resolve => {
    timer = setTimeout(resolve, timeoutMs);
  });
  await Promise.race([ready, enough]);
  clearTimeout(timer);
}
