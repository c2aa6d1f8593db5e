const SPACING = 80;

/** Queue in which covers create their players one after another, because creating many at once blocks the page. */
export function createVideoPlayerQueue() {
  let waiting: (() => void)[] = [];
  let isRunning = false;

  function next() {
    const grant = waiting.shift();
    isRunning = grant !== undefined;
    if (!grant) return;
    setTimeout(next, SPACING);
    grant();
  }

  /** Returns a function that leaves the queue. */
  return (grant: () => void) => {
    waiting.push(grant);
    if (!isRunning) next();
    return () => {
      waiting = waiting.filter(one => one !== grant);
    };
  };
}

export const enqueueVideoPlayerCreation = createVideoPlayerQueue();
