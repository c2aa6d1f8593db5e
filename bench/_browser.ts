import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startTestServer } from '../server/kit/testing';
import type { Settings } from '../server/server';

export const webFolder = join(__dirname, '..', 'dist', 'web');

/** A browser and a local server of its own for one measurement. */
export async function withBrowser<T>(
  work: (tools: { browser: Awaited<ReturnType<typeof chromium.launch>>; server: TestServer }) => Promise<T>,
  { webDir = webFolder, ...settings }: Partial<Settings> = {},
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
