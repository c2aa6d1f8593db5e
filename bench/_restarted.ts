// Server in a separate process that can be killed at any moment.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { createTestClient } from '../server/testing';

export async function startServerWithDataFolder(folder: string) {
  const host = fork(join(__dirname, '_host.ts'), [folder], { execArgv: ['--import', 'tsx'] });
  const [{ url }] = (await once(host, 'message')) as [{ url: string }];
  const caller = createTestClient(url);
  await caller.call('/control/speed', { body: { full: true } });
  // Listening begins before `kill` can be called, so an exit that came earlier, such as a crash,
  // still settles this promise.
  const gone = once(host, 'exit');
  return {
    ...caller,
    // SIGKILL can't be caught, so the host's own shutdown code doesn't run.
    async kill() {
      host.kill('SIGKILL');
      await gone;
    },
  };
}
export type Restarted = Awaited<ReturnType<typeof startServerWithDataFolder>>;
