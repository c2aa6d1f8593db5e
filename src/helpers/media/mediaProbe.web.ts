const TIME_LIMIT = 5000;

/** Uses an image element to check the media host, because `fetch` would need CORS headers. */
export function isPictureReachable(url: string) {
  return new Promise<boolean>(resolve => {
    const image = new Image();
    const end = (healthy: boolean) => {
      clearTimeout(timer);
      image.onload = null;
      image.onerror = null;
      resolve(healthy);
    };
    const timer = setTimeout(() => {
      end(false);
      image.src = '';
    }, TIME_LIMIT);
    image.onload = () => end(true);
    image.onerror = () => end(false);
    image.src = `${url}?mfp=${Date.now()}`;
  });
}
