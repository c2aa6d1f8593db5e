interface Waiter {
  resolve: () => void;
  reject: (reason: Error) => void;
}

interface Options {
  /** Shows the dialog of the check, or takes it away. */
  show: (isVisible: boolean) => void;
  /** Why requests fail whose check was sent away. */
  dismissal: string;
}

/** Holds requests back until a person has passed a check; passed once, it lets all of them go. */
export function createCheckpoint({ show, dismissal }: Options) {
  let waiting: Waiter[] = [];
  return {
    show,
    isAwaited: () => waiting.length > 0,

    /** For the API client: settles when the check is over. */
    ask: () =>
      new Promise<void>((resolve, reject) => {
        waiting.push({ resolve, reject });
        show(true);
      }),

    end(hasPassed: boolean) {
      const settled = waiting;
      // Whatever is refused from now on begins a new check.
      waiting = [];
      show(false);
      for (const { resolve, reject } of settled) {
        if (hasPassed) resolve();
        else reject(new Error(dismissal));
      }
    },
  };
}
