// Server in a separate process that reports its CPU time and memory.
import { createServer } from '../server/server';

async function main() {
  const begin = performance.now();
  const app = await createServer({ dataDir: process.argv[2]!, test: true, print: () => {} });
  const url = await app.listen({ port: 0, host: '127.0.0.1' });
  process.send!({ url, started: performance.now() - begin });
  process.on('message', () => {
    const { user, system } = process.cpuUsage();
    global.gc?.();
    process.send!({ busy: (user + system) / 1000, memory: process.memoryUsage().rss });
  });
  process.on('disconnect', () => process.exit());
}

void main();
