/** In bytes a millisecond: below this, a film of ten seconds takes longer to come than to see. */
const SLOW = 300;
/** Smaller files tell of the distance, not of the line. */
const TELLING_BYTES = 20_000;

interface Connection {
  saveData?: boolean;
  effectiveType?: string;
}

let measured: boolean | undefined;

/** Whether films should wait to be asked for: by what the browser says, and by how fast this page has come. */
export function isSlowLine() {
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

/** Runs `work` when no picture is on its way; answers how to give it up. */
export function whenLineIsFree(work: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    if ([...document.images].some(isComing)) timer = setTimeout(look, LOOK_MS);
    else work();
  };
  look();
  return () => clearTimeout(timer);
}
