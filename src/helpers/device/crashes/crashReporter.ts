/**
 * Turns thrown values and messages into uniform crash reports and hands them to a `send` function
 * supplied by the caller. `captureException` first checks the ignore list, then both capture
 * methods build a whole report with parsed stack frames and the current user, which `keep` can
 * still reject. Sends run in the background and their failures are swallowed. The reporter
 * remembers unfinished sends, so that `flush` can wait for them.
 */
interface StackFrame {
  function: string;
  file: string;
}

export interface CrashReport {
  level: 'error' | 'info';
  type: string;
  message: string;
  stack?: string;
  frames: StackFrame[];
  tags: Record<string, string | boolean | undefined>;
  extra?: unknown;
  user?: CrashUser | null;
  at: string;
}

interface CrashUser {
  id: string;
  username?: string;
  uid?: string;
}

interface Details {
  tags?: CrashReport['tags'];
  extra?: unknown;
}

interface Options {
  /** Sends one report. Without this function, reports are dropped. */
  send?: (report: CrashReport) => Promise<unknown>;
  ignore: readonly RegExp[];
  /** Last filter before a report is sent: false drops it. */
  keep?: (report: CrashReport) => boolean;
}

export type CrashReporter = ReturnType<typeof createCrashReporter>;

export function createCrashReporter({ send, ignore, keep = () => true }: Options) {
  // Holds the sends that haven't settled yet; each removes itself when it ends.
  const underWay = new Set<Promise<unknown>>();
  let user: CrashUser | null = null;

  const isIgnored = (error: unknown) => {
    const { name, message } = describeError(error);
    // Testing both forms lets a pattern anchor to the bare message, as in `^Network Error$`, or
    // include the error's name, as in `^NetworkError: `.
    return ignore.some(pattern => pattern.test(message) || pattern.test(`${name}: ${message}`));
  };

  const capture = (report: Pick<CrashReport, 'level' | 'type' | 'message' | 'stack'>, details: Details = {}) => {
    const whole: CrashReport = {
      ...report,
      frames: framesOf(report.stack),
      tags: details.tags ?? {},
      extra: details.extra,
      user,
      at: new Date().toISOString(),
    };
    if (!send || !keep(whole)) return;
    // The `finally` callback runs only after the current code has finished, so the deletion comes
    // after the `add` below.
    const sending: Promise<unknown> = send(whole)
      .catch(() => {})
      .finally(() => underWay.delete(sending));
    underWay.add(sending);
  };

  return {
    isIgnored,
    captureException(error: unknown, details?: Details) {
      if (isIgnored(error)) return;
      const { name, message, stack } = describeError(error);
      capture({ level: 'error', type: name, message, stack }, details);
    },
    // Messages skip the ignore list; only `keep` can hold them back.
    captureMessage(message: string, level: CrashReport['level'] = 'info', details?: Details) {
      capture({ level, type: 'Message', message }, details);
    },
    setUser(next: CrashUser | null) {
      user = next;
    },
    /** `timeout` is in milliseconds. */
    async flush(timeout: number) {
      const late = new Promise(resolve => setTimeout(resolve, timeout));
      // Waits only for sends already under way at the call. With none, it resolves without waiting
      // for the timer.
      await Promise.race([Promise.all(underWay), late]);
    },
  };
}

export function describeError(error: unknown): { name: string; message: string; stack?: string } {
  // Anything can be thrown: `undefined` gives an empty message, and the string "boom" becomes the
  // message itself.
  if (typeof error !== 'object' || error === null) return { name: 'Error', message: String(error ?? '') };
  const { name, message, stack } = error as Partial<Error>;
  return { name: String(name ?? 'Error'), message: String(message ?? ''), stack };
}

/** Chromium and Hermes write "at name (file:1:2)", Safari and Firefox "name@file:1:2". */
function framesOf(stack = ''): StackFrame[] {
  return stack.split('\n').flatMap(line => {
    const [, name, file] = /^\s*at (?:(\S+) )?\(?(.+?)\)?$/.exec(line) ?? /^([^@]*)@(.*)$/.exec(line) ?? [];
    return file ? [{ function: name ?? '', file }] : [];
  });
}
