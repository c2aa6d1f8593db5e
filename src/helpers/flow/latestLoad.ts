export interface TrackedLoad {
  /** False if a newer request has started or the page was closed; the response must then be ignored. */
  isNewest(): boolean;
  signal: AbortSignal;
}

export function createLatestLoadTracker() {
  let current: AbortController | null = null;
  const leave = () => {
    current?.abort();
    current = null;
  };
  return {
    begin(): TrackedLoad {
      leave();
      const mine = new AbortController();
      current = mine;
      return { isNewest: () => mine === current, signal: mine.signal };
    },
    leave,
  };
}
