/*
 * Checks the device tests against a made-up reader, covering the messages, a failing reading, the
 * life of the volume listener and the wording of sizes.
 */
import { createTestReport } from '../testReport';
import type { DeviceInfoReader } from './deviceInfoReader.types';
import { createDeviceTests, formatBytes } from './deviceTests';

test('reports the device test results, and keeps one volume listener until the page is left', async () => {
  const report = createTestReport();
  // Every subscription passes a new closure, so a second one would raise the size to 2.
  const listeners = new Set<(volume: number) => void>();
  const facts: DeviceInfoReader = {
    volume: async () => 0.254,
    watchVolume(changed) {
      listeners.add(changed);
      return () => listeners.delete(changed);
    },
    network: async () => ({ type: 'cellular', isConnected: true, isMetered: true }),
    layout: async () => ({ name: 'Tablet', model: null }),
    // A rejected reading must end as a failed row, not stop the run.
    memory: async () => Promise.reject(new Error('it does not tell')),
  };
  const tests = createDeviceTests(facts, report, 'android');
  await tests.runAll();
  await tests.runAll();
  expect(report.results.get()).toEqual({
    volume: { success: true, message: '25% — press hardware volume buttons to test the listener' },
    network: { success: true, message: 'cellular · unknown gen · metered' },
    layout: { success: true, message: 'Tablet — unknown model' },
    ram: { success: false, message: 'it does not tell' },
  });
  expect(listeners.size).toBe(1);
  // Clearing the report leaves the listener attached, so the next change still writes a live
  // result.
  report.clear();
  for (const changed of listeners) changed(0.5);
  expect(report.results.get().volume?.message).toBe('Live: 50% (listener working)');
  tests.leave();
  expect(listeners.size).toBe(0);
});

test('formats memory sizes in GB or MB, and missing ones as unknown', () => {
  // 512.4 MB rounds to 512, as sizes below one GB are shown in whole megabytes.
  expect([3.5 * 1024 ** 3, 0, 512.4 * 1024 ** 2, null, Number.NaN].map(formatBytes)).toEqual([
    '3.50 GB',
    '0 MB',
    '512 MB',
    'unknown',
    'unknown',
  ]);
});
