// Measures delays that users notice, as ratios, because absolute times depend on the machine.
// `npm run bench -- chat` runs one measurement.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { bin, buildWeb, ensureChromium, ensurePackages, root, run } from './lib.mjs';

await ensurePackages();
if (!(await buildWeb())) process.exit(1);
const wanted = process.argv.slice(2);
const names = readdirSync(join(root, 'bench'))
  .filter(file => file.endsWith('.ts') && !file.startsWith('_'))
  .filter(file => !wanted.length || wanted.some(name => file.includes(name)));
let failed = false;
for (const name of names) {
  const { code } = await run(bin('tsx'), [join('bench', name)], { env: { CHROMIUM: ensureChromium() } });
  failed ||= code !== 0;
}
process.exit(failed ? 1 : 0);
