// One address with everything behind it: the web application and the local server with its sample world.
import { spawn } from 'node:child_process';
import { buildWeb, ensurePackages, root, webFolder } from './lib.mjs';

await ensurePackages();
if (!(await buildWeb())) process.exit(1);
const server = spawn(process.execPath, ['kit/whole.cjs', 'server/main.ts'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, WEB_DIR: webFolder },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('close', code => process.exit(code ?? 0));
