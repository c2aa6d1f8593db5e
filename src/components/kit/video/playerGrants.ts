const SPACING = 80;

/** Lets covers make their players one after another: a screen full of them in one moment would stutter. */
export function createTurnstile() {
  let waiting: (() => void)[] = [];
  let isRunning = false;

  function next() {
    const grant = waiting.shift();
    isRunning = grant !== undefined;
    if (!grant) return;
    setTimeout(next, SPACING);
    grant();
  }

  /** Answers how to step out of the queue. */
  return (grant: () => void) => {
    waiting.push(grant);
    if (!isRunning) next();
    return () => {
      waiting = waiting.filter(one => one !== grant);
    };
  };
}

export const requestPlayer = createTurnstile();
