/**
 * Requests a single byte of a picture; only a successful answer with an image content type counts,
 * while errors and timeouts give false.
 */
const TIME_LIMIT = 5000;

export async function isPictureReachable(url: string) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
  try {
    const answer = await fetch(url, { headers: { Range: 'bytes=0-0' }, cache: 'no-store', signal: controller.signal });
    return answer.ok && Boolean(answer.headers.get('content-type')?.startsWith('image/'));
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
