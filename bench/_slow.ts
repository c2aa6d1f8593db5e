import type { BrowserContext, Page } from '@playwright/test';

/**
 * Simulates a phone on a slow mobile network. `latency` is in milliseconds; `SLOWER` is the factor by which the
 * processor is slower.
 */
const LINE = { bitsPerSecond: 1_600_000, latency: 150 };
const SLOWER = 4;
/** Resources that load later aren't measured. */
const WATCHED_MS = 30_000;
const QUIET_MS = 3000;

const kinds = { Script: 'scripts', Font: 'fonts', Image: 'pictures', Media: 'films', Fetch: 'answers', XHR: 'answers' };
export const RESOURCE_KINDS = ['scripts', 'fonts', 'pictures', 'films', 'answers'] as const;

export interface PageLoadMeasurements {
  /** Milliseconds until the page shows any text. */
  words: number;
  own: number;
  picture: number;
  /** Cumulative layout shift (CLS). */
  shift: number;
  /** Transferred bytes by type. */
  bytes: Record<(typeof RESOURCE_KINDS)[number], number>;
  requests: FetchedResource[];
}

export interface FetchedResource {
  url: string;
  kind: string;
  /** When the request was sent, in milliseconds after the page was opened. */
  asked: number;
  came?: number;
  bytes: number;
}

/** Opens a URL on the slow network and waits until nothing more loads. */
export async function visit(context: BrowserContext, url: string, look?: (page: Page) => Promise<void>) {
  const page = await context.newPage();
  await page.addInitScript(watch);
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  const throughput = LINE.bitsPerSecond / 8;
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LINE.latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput / 2,
  });
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });

  const requests = new Map<string, FetchedResource>();
  let start = 0;
  let lastByte = 0;
  session.on('Network.requestWillBeSent', ({ requestId, request, timestamp, type }) => {
    start ||= timestamp;
    const kind = kinds[type as keyof typeof kinds] ?? 'page';
    requests.set(requestId, { url: request.url, kind, asked: 1000 * (timestamp - start), bytes: 0 });
  });
  session.on('Network.responseReceived', ({ requestId, type }) => {
    const known = requests.get(requestId);
    if (known) known.kind = kinds[type as keyof typeof kinds] ?? known.kind;
  });
  // Videos load in parts, and their requests may never finish, so bytes are counted as they arrive.
  session.on('Network.dataReceived', ({ requestId, encodedDataLength }) => {
    lastByte = Date.now();
    const known = requests.get(requestId);
    if (known) known.bytes += encodedDataLength;
  });
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength, timestamp }) => {
    const known = requests.get(requestId);
    if (known) Object.assign(known, { bytes: encodedDataLength, came: 1000 * (timestamp - start) });
  });

  const opened = Date.now();
  await page.goto(url, { waitUntil: 'commit' });
  await look?.(page);
  const seenBy = () => page.evaluate(() => (window as unknown as { seen: Seen }).seen);
  const isOver = async () => Date.now() - lastByte > QUIET_MS && (await seenBy()).own;
  while (Date.now() - opened < WATCHED_MS && !(await isOver())) await page.waitForTimeout(500);
  const seen = await seenBy();
  await page.close();
  const all = [...requests.values()];
  const bytesOf = (kind: string) => all.reduce((sum, one) => sum + (one.kind === kind ? one.bytes : 0), 0);
  const bytes = Object.fromEntries(RESOURCE_KINDS.map(kind => [kind, bytesOf(kind)])) as PageLoadMeasurements['bytes'];
  return { ...seen, bytes, requests: all } satisfies PageLoadMeasurements;
}

type Seen = Pick<PageLoadMeasurements, 'words' | 'own' | 'picture' | 'shift'>;

/** Runs in the page before its own scripts. */
function watch() {
  const seen = { words: 0, own: 0, picture: 0, shift: 0 };
  Object.assign(window, { seen });
  const observe = (type: string, note: (entry: PerformanceEntry) => void) =>
    new PerformanceObserver(list => list.getEntries().forEach(note)).observe({ type, buffered: true });
  observe('largest-contentful-paint', ({ startTime }) => {
    seen.picture = startTime;
  });
  // CLS is the highest sum within a window of at most five seconds, without gaps of a second or more.
  let [first, last, sum] = [0, 0, 0];
  observe('layout-shift', entry => {
    const { startTime, value, hadRecentInput } = entry as PerformanceEntry & { value: number; hadRecentInput: boolean };
    if (hadRecentInput) return;
    if (startTime - last > 1000 || startTime - first > 5000) [first, sum] = [startTime, 0];
    last = startTime;
    sum += value;
    seen.shift = Math.max(seen.shift, sum);
  });
  const isReadable = (root: Element | null) => {
    const texts = root && document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    while (texts?.nextNode()) {
      const { data, parentElement } = texts.currentNode as Text;
      // Icons are characters of a font and don't count as text.
      if (!/\p{L}{2}/u.test(data) || !parentElement?.checkVisibility({ opacityProperty: true })) continue;
      const { width, top, bottom } = parentElement.getBoundingClientRect();
      if (width && bottom > 0 && top < innerHeight) return true;
    }
    return false;
  };
  const look = () => {
    const own = isReadable(document.getElementById('root'));
    if (own) seen.own = performance.now();
    if (
      !seen.words &&
      (own || isReadable(document.querySelector('#splash')) || isReadable(document.querySelector('#sight')))
    )
      seen.words = performance.now();
    if (!own) requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}
