/** Bytes per millisecond. Below this speed, a video of ten seconds takes longer to load than to play. */
const SLOW = 300;
/** The speed is measured only with files of at least this size, because loading smaller ones depends on latency. */
const TELLING_BYTES = 20_000;

interface Connection {
  saveData?: boolean;
  effectiveType?: string;
}

let measured: boolean | undefined;

/**
 * Whether videos should load only on request, judged by the browser's network information and the page's own load time.
 */
export function isSlowConnection() {
  const { connection } = navigator as { connection?: Connection };
  if (connection?.saveData || /2g|3g/.test(connection?.effectiveType ?? '')) return true;
  if (measured !== undefined) return measured;
  const speeds = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
    .filter(({ transferSize }) => transferSize > TELLING_BYTES)
    .map(({ transferSize, responseStart, responseEnd }) => transferSize / (responseEnd - responseStart));
  if (!speeds.length) return false;
  measured = Math.max(...speeds) < SLOW;
  return measured;
}

const LOOK_MS = 100;

const isComing = ({ src, complete }: HTMLImageElement) => src !== '' && !complete;

/** Runs `work` when no images are loading; returns the function to cancel. */
export function runWhenNetworkIsIdle(work: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    if ([...document.images].some(isComing)) timer = setTimeout(look, LOOK_MS);
    else work();
  };
  look();
  return () => clearTimeout(timer);
}
