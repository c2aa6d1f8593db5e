/*
 * Connects a crash reporter with whatever shows the crash to the user. It remembers the latest
 * route and one listener; `handle` reports an error that isn't ignored, tagged with that route,
 * and then tells the listener.
 */
import type { CrashReporter } from './crashReporter';

export interface Crash {
  error: unknown;
  route?: string;
}

export function createCrashWatcher(reporter: Pick<CrashReporter, 'isIgnored' | 'captureException' | 'flush'>) {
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
        // After a newer listener has taken over, the older one's cleanup must not remove it.
        if (crashed === listener) crashed = null;
      };
    },
    /** Returns true if the error was handled; otherwise the platform's default handling runs. */
    handle(error: unknown): boolean {
      if (reporter.isIgnored(error)) return true;
      reporter.captureException(error, { tags: { fatal: true, route } });
      // Not awaited, so the listener is told without waiting for the network.
      void reporter.flush(2000);
      crashed?.({ error, route });
      return crashed !== null;
    },
  };
}
