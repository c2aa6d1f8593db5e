// A server in a process of its own, on a folder of records.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

export interface Used {
  /** Processor time since its start, in milliseconds. */
  busy: number;
  /** In bytes. */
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
  const ask = async (path: string, body?: object, token?: string) => (await call(path, body, token)).json();
  /** After its start a server still wakes its threads: that belongs to no call. */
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
  return { started, settled, used, call, ask, stop };
}
