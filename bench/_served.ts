// Server in a separate process with existing data.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

export interface Used {
  /** CPU time that the server has used since its start, in milliseconds. */
  busy: number;
  /** Memory that the server uses, in bytes. */
  memory: number;
}

export async function serve(folder: string) {
  const host = fork(join(__dirname, '_host.ts'), [folder], { execArgv: ['--import', 'tsx', '--expose-gc'] });
  const hear = async () => (await once(host, 'message'))[0];
  const { url, started }: { url: string; started: number } = await hear();
  const used = async (): Promise<Used> => {
    host.send('used');
    return hear();
  };
  const call = async (path: string, body?: object, token = '') => {
    const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: token }) };
    const answer = await fetch(url + path, { method: body ? 'POST' : 'GET', headers, body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
    return answer;
  };
  const request = async (path: string, body?: object, token?: string) => (await call(path, body, token)).json();
  /** Waits until the server has finished its startup work, so that it isn't counted as part of a call. */
  const settled = async () => {
    for (let before = 0, { busy } = await used(); busy - before > 500; ) {
      await setTimeout(1000);
      [before, { busy }] = [busy, await used()];
    }
  };
  const stop = async () => {
    host.disconnect();
    await once(host, 'exit');
  };
  return { started, settled, used, call, request, stop };
}
