import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import type { ServerSettings } from '../server/server';
import { startTestServer } from '../server/testing';

export const webFolder = join(__dirname, '..', 'dist', 'web');

/** Starts a browser and a local server for one measurement. */
export async function withBrowserAndServer<T>(
  work: (tools: { browser: Awaited<ReturnType<typeof chromium.launch>>; server: TestServer }) => Promise<T>,
  { webDir = webFolder, ...settings }: Partial<ServerSettings> = {},
) {
  const server = await startTestServer({ webDir, ...settings });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    return await work({ browser, server: { ...server, url: server.url.replace('127.0.0.1', 'localhost') } });
  } finally {
    await browser.close();
    await server.close();
  }
}

type TestServer = Awaited<ReturnType<typeof startTestServer>>;

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

export function report(what: string, value: number, limit: number, details = '') {
  const verdict = value <= limit ? 'ok' : 'OVER';
  console.log(`${what}: ${value.toFixed(2)} (at most ${limit}) ${verdict}${details && ` · ${details}`}`);
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** CPU time of the thread in microseconds, which excludes time used by other processes. */
  tdur?: number;
  args: { name?: string };
}

/** Longest task on the page's main thread during `act` and for `afterMs` afterwards. */
export async function measureLongestTaskMs(page: Page, act: () => Promise<void>, afterMs: number) {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['toplevel'] });
  await act();
  await page.waitForTimeout(afterMs);
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const main = traceEvents.filter(({ args }) => args.name === 'CrRendererMain').map(threadOf);
  const tasks = traceEvents.filter(event => event.name.endsWith('RunTask') && main.includes(threadOf(event)));
  if (!tasks.length) throw new Error('The browser has told of no task.');
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}
