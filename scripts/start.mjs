// Starts the local server with the web application and the sample world, all at one address.
import { spawn } from 'node:child_process';
import { buildWeb, ensurePackages, root, webFolder } from './lib.mjs';

await ensurePackages();
if (!(await buildWeb())) process.exit(1);
const server = spawn(process.execPath, ['kit/runTypeScript.cjs', 'server/main.ts'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, WEB_DIR: webFolder },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('close', code => process.exit(code ?? 0));
