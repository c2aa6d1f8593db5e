// Like `npm start`, but reloads the application when its source code changes.
import { spawn } from 'node:child_process';
import { bin, ensurePackages, root } from './lib.mjs';

// Has to finish before the children start, because both run commands out of `node_modules/.bin`.
await ensurePackages();
const port = process.env.PORT ?? '8787';
const webPort = process.env.WEB_PORT ?? '8081';
const children = [
  spawn(bin('tsx'), ['watch', 'server/main.ts'], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, PORT: port, QUIET: '1' },
  }),
  spawn(bin('expo'), ['start', '--web', '--port', webPort], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_PUBLIC_BASE_URL: `http://localhost:${port}` },
  }),
];
const stop = () => {
  for (const child of children) child.kill('SIGTERM');
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
// When one of the two ends, for whatever reason, the other is told to stop too, so that neither
// keeps running alone and holds its port.
for (const child of children) child.on('close', stop);
