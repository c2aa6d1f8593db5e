/*
 * Runs four device checks in turn and writes their outcomes to a test report. Each check logs what
 * it read and returns a message; runAll turns that message, or the error thrown, into a result
 * under the check's name. The volume listener is the only state kept here between runs, and leave
 * must be called to remove it.
 */
import type { TestReport } from '../testReport';
import type { DeviceInfoReader } from './deviceInfoReader.types';

const MB = 1024 ** 2;
const GB = 1024 ** 3;
const percent = (volume: number) => `${Math.round(volume * 100)}%`;

export function formatBytes(bytes: number | null | undefined) {
  // Null, undefined and NaN all give 'unknown', while 0 is a real size and gives '0 MB'.
  if (typeof bytes !== 'number' || Number.isNaN(bytes)) return 'unknown';
  return bytes >= GB ? `${(bytes / GB).toFixed(2)} GB` : `${Math.round(bytes / MB)} MB`;
}

export function createDeviceTests(facts: DeviceInfoReader, report: TestReport, platform: string) {
  const { log, addResult } = report;
  let stopListening: (() => void) | undefined;

  const tests = {
    async volume() {
      log('Testing the volume...');
      const volume = await facts.volume();
      log(`Current volume: ${percent(volume)}`);
      // Attached once and kept across runs; without the check each run would add another listener
      // and changes would be logged several times.
      if (!stopListening) {
        stopListening = facts.watchVolume(now => {
          log(`Volume changed: ${percent(now)}`);
          addResult('volume', true, `Live: ${percent(now)} (listener working)`);
        });
        log('Volume listener attached');
      }
      return `${percent(volume)} — press hardware volume buttons to test the listener`;
    },
    async network() {
      log('Testing the network (connection type)...');
      const { type, isConnected, generation, isMetered } = await facts.network();
      log(`Type: ${type}, connected: ${isConnected}`);
      const summary = [type];
      // A metered cellular link with no generation reads 'cellular · unknown gen · metered'.
      if (type === 'cellular') summary.push(generation ?? 'unknown gen');
      if (isMetered !== undefined) {
        summary.push(isMetered ? 'metered' : 'unmetered');
        log(`Metered connection: ${isMetered}`);
      }
      return summary.join(' · ');
    },
    async layout() {
      log('Testing device layout...');
      const { name, model } = await facts.layout();
      log(`Device type: ${name}, model: ${model}`);
      return `${name} — ${model || 'unknown model'}`;
    },
    async ram() {
      log('Testing RAM...');
      const { total, used } = await facts.memory();
      log(`Total device RAM: ${formatBytes(total)}`);
      log(`App memory usage: ${formatBytes(used)}`);
      return `Total: ${formatBytes(total)} · App using: ${formatBytes(used)}`;
    },
  };

  return {
    async runAll() {
      report.clear();
      log(`Platform: ${platform}`);
      log('--- Running Tests ---');
      // One at a time, so the log lines of different checks don't mix. A failure is caught here,
      // and the next check still runs.
      for (const [name, test] of Object.entries(tests)) {
        try {
          addResult(name, true, await test());
        } catch (error) {
          addResult(name, false, (error as Error).message);
        }
      }
      log('--- Tests Complete (music player is manual, below) ---');
    },
    leave() {
      stopListening?.();
      // Forgetting the function lets a later run attach a listener again.
      stopListening = undefined;
    },
  };
}
