/*
 * Keeps the results and log lines of the self tests in two observables, so tests can write from
 * outside React while a component renders the current state.
 */
import { useState, useSyncExternalStore } from 'react';
import { createObservable } from '@/helpers/flow/observable';

export interface TestResult {
  success: boolean;
  message: string;
}

interface Line {
  time: string;
  message: string;
}

export type TestReport = ReturnType<typeof createTestReport>;

export function createTestReport(tag?: string) {
  const results = createObservable<Readonly<Partial<Record<string, TestResult>>>>({});
  const lines = createObservable<readonly Line[]>([]);
  return {
    results,
    lines,
    addResult(key: string, success: boolean, message: string) {
      // Sets a new object each time, because React compares snapshots by identity. A test that
      // runs again replaces its earlier result.
      results.set({ ...results.get(), [key]: { success, message } });
      if (tag) console.log(`${tag} ${success ? 'PASS' : 'FAIL'} ${key}: ${message}`);
    },
    log(message: string) {
      lines.set([...lines.get(), { time: new Date().toLocaleTimeString(), message }]);
    },
    clear() {
      results.set({});
      lines.set([]);
    },
  };
}

export function useTestReport(tag?: string) {
  // The initializer runs once, so the report stays the same across renders, and a tag changed
  // later has no effect.
  const [report] = useState(() => createTestReport(tag));
  return {
    report,
    results: useSyncExternalStore(report.results.subscribe, report.results.get),
    lines: useSyncExternalStore(report.lines.subscribe, report.lines.get),
  };
}
