interface Waiter {
  resolve: () => void;
  reject: (reason: Error) => void;
}

interface Options {
  show: (isVisible: boolean) => void;
  /** Error message for requests that fail because the user has closed the check. */
  dismissal: string;
}

/** Pauses requests until the user passes a check (such as a captcha), then continues all of them. */
export function createRequiredUserCheck({ show, dismissal }: Options) {
  let waiting: Waiter[] = [];
  return {
    show,
    isAwaited: () => waiting.length > 0,

    ask: () =>
      new Promise<void>((resolve, reject) => {
        waiting.push({ resolve, reject });
        show(true);
      }),

    end(hasPassed: boolean) {
      const settled = waiting;
      // Requests that are refused from now on start a new check.
      waiting = [];
      show(false);
      for (const { resolve, reject } of settled) {
        if (hasPassed) resolve();
        else reject(new Error(dismissal));
      }
    },
  };
}
