export interface Turn {
  /** False once a newer load has begun or the place was left: its answer is late and must not be written. */
  isNewest(): boolean;
  signal: AbortSignal;
}

/** Numbers the loads of one place, be it a list, a page or a form. A new load never waits for the one before it. */
export function createLatestOnly() {
  let current: AbortController | null = null;
  const leave = () => {
    current?.abort();
    current = null;
  };
  return {
    begin(): Turn {
      leave();
      const mine = new AbortController();
      current = mine;
      return { isNewest: () => mine === current, signal: mine.signal };
    },
    leave,
  };
}
