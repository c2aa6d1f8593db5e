/** Below this speed, a video of ten seconds takes longer to load than to play. */
const SLOW_BYTES_PER_MS = 300;
/** The loading time of smaller files depends mostly on latency. */
const MIN_MEASURABLE_FILE_BYTES = 20_000;

interface Connection {
  saveData?: boolean;
  effectiveType?: string;
}

let measured: boolean | undefined;

export function isSlowConnection() {
  const { connection } = navigator as { connection?: Connection };
  if (connection?.saveData || /2g|3g/.test(connection?.effectiveType ?? '')) return true;
  if (measured !== undefined) return measured;
  const speeds = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
    .filter(({ transferSize }) => transferSize > MIN_MEASURABLE_FILE_BYTES)
    .map(({ transferSize, responseStart, responseEnd }) => transferSize / (responseEnd - responseStart));
  if (!speeds.length) return false;
  measured = Math.max(...speeds) < SLOW_BYTES_PER_MS;
  return measured;
}

const LOOK_MS = 100;

const isComing = ({ src, complete }: HTMLImageElement) => src !== '' && !complete;

export function runWhenNetworkIsIdle(work: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    if ([...document.images].some(isComing)) timer = setTimeout(look, LOOK_MS);
    else work();
  };
  look();
  return () => clearTimeout(timer);
}
