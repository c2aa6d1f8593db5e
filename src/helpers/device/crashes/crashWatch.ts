import type { CrashReporter } from './crashReporter';

export interface Crash {
  error: unknown;
  route?: string;
}

/** Knows the page that is shown, and what takes over when an error that nobody caught stops the application. */
export function createCrashWatch(reporter: Pick<CrashReporter, 'isIgnored' | 'captureException' | 'flush'>) {
  let route: string | undefined;
  let crashed: ((crash: Crash) => void) | null = null;

  return {
    route: () => route,
    routeIs(path: string) {
      route = path;
    },
    onCrash(listener: (crash: Crash) => void) {
      crashed = listener;
      return () => {
        if (crashed === listener) crashed = null;
      };
    },
    /** Answers whether the error is dealt with; otherwise the platform does what it always does. */
    handle(error: unknown): boolean {
      if (reporter.isIgnored(error)) return true;
      reporter.captureException(error, { tags: { fatal: true, route } });
      void reporter.flush(2000);
      crashed?.({ error, route });
      return crashed !== null;
    },
  };
}
