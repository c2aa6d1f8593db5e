/*
 * Runs the self tests one after another and records each outcome in the test report. The checks,
 * the display of the scenes and the pause are passed in, so the runner knows neither the platform
 * nor the screen. A full run clears the report, goes through four groups of keys and switches the
 * scenes and views on between them.
 */
import type { TestReport } from '../testReport';
import type { SelfTestCheck } from './selfTestCheck';

interface Options {
  report: TestReport;
  checks: Record<string, SelfTestCheck>;
  show: (parts: { cube?: boolean; model?: boolean; views?: boolean }) => void;
  platform: string;
  /**
   * Can be replaced, for example to run without a real delay.
   */
  wait?: (ms: number) => Promise<unknown>;
}

const FIRST = ['secureStore', 'sqlite', 'fileSystem', 'crypto', 'localAuth'];
const AFTER_CUBE = ['haptics', 'netInfo'];
const CAPABILITIES =
  'fonts systemUI deviceInfoLib volume authSession videoPlayer audioPlayer videoThumb sse deviceInfo clipboard asyncStorage localization sensors sharing storeReview permissions tracking linking sha256 imageManipulator blob glassEffect ageRange passkey'.split(
    ' ',
  );
const LAST = ['camReq', 'micReq', 'localNotif', 'pushToken', 'viewShot'];

/** The views need this time to render before a screenshot. */
const SETTLING_MS = 1500;
const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** A failed test doesn't stop the run. */
export function createSelfTestRunner({ report, checks, show, platform, wait = pause }: Options) {
  const { log, addResult } = report;

  async function tryOut(key: string) {
    try {
      // Both the lookup and the call stand inside the try, so a key without a check or a check
      // that throws before its first await is recorded as a failure too.
      addResult(key, true, await checks[key]!(log));
    } catch (error) {
      // Anything can be thrown: null has no message, so it is recorded as "null".
      addResult(key, false, (error as Error | null)?.message ?? String(error));
    }
  }
  async function tryAll(keys: readonly string[]) {
    // One at a time, so the log lines of two tests don't mix and two permission dialogs don't
    // compete.
    for (const key of keys) await tryOut(key);
  }
  function showCube() {
    log('Testing three on expo-gl...');
    show({ cube: true });
  }

  return {
    tryOut,
    showCube,
    showModel() {
      log('Testing GLB with separate textures...');
      show({ model: true });
    },
    async runAll() {
      report.clear();
      // Switches off scenes left on by an earlier run, so that showing them later is a real
      // change.
      show({ cube: false, model: false });
      log(`Platform: ${platform}`);
      log('--- Running Tests ---');
      await tryAll(FIRST);
      showCube();
      await tryAll(AFTER_CUBE);
      log('--- Native capabilities ---');
      await tryAll(CAPABILITIES);
      // The views must be on screen before the last group, because viewShot captures one.
      show({ views: true, cube: true, model: true });
      await wait(SETTLING_MS);
      log('--- Permissions & capture ---');
      await tryAll(LAST);
      log('--- Tests Complete ---');
    },
  };
}
