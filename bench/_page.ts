import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { packWeb } from '../scripts/packWeb.mjs';

const root = join(__dirname, '..');

/** Builds a page that shows a single word, with the same framework as the application: the baseline for load times. */
export async function buildEmptyPage() {
  const folder = buildPage('empty', "import { Text } from 'react-native';\nexport default () => <Text>Hello</Text>;\n");
  await packWeb(folder);
  return folder;
}

/** Builds a page for one measurement. `own` lists the application's source files that the page uses. */
export function buildPage(name: string, source: string, own: string[] = []) {
  const folder = join(root, 'dist', name);
  const stamp = join(folder, '.sources');
  const wanted = fingerprint(source, own);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return folder;
  console.log(`Building the page "${name}" to measure with …`);
  const project = join(tmpdir(), `veskara-${name}-${process.pid}`);
  mkdirSync(join(project, 'app'), { recursive: true });
  writeFileSync(join(project, 'package.json'), JSON.stringify({ name, version: '1.0.0', main: 'expo-router/entry' }));
  writeFileSync(join(project, 'app.json'), JSON.stringify({ expo: { name, slug: name, ...settings } }));
  writeFileSync(join(project, 'app', 'index.tsx'), source);
  for (const path of own) cpSync(join(root, path), join(project, path), { recursive: true });
  // Copies the packages as hard links. With a symbolic link, the router would search for pages in this application's
  // folder.
  const packages = join(project, 'node_modules');
  if (spawnSync('cp', ['-al', join(root, 'node_modules'), packages]).status !== 0) {
    cpSync(join(root, 'node_modules'), packages, { recursive: true });
  }
  rmSync(folder, { recursive: true, force: true });
  const { status, stderr } = spawnSync(
    join(packages, '.bin', 'expo'),
    ['export', '-p', 'web', '--output-dir', folder],
    { cwd: project, env: { ...process.env, CI: '1', EXPO_OFFLINE: '1' }, encoding: 'utf8' },
  );
  rmSync(project, { recursive: true, force: true });
  if (status !== 0) throw new Error(stderr);
  writeFileSync(stamp, wanted);
  return folder;
}

const settings = {
  web: { output: 'single' },
  plugins: [['expo-router', { asyncRoutes: { web: true, default: false } }]],
  experiments: { reactCompiler: true },
};

function fingerprint(source: string, own: string[]) {
  const hash = createHash('sha1').update(source);
  hash.update(readFileSync(join(root, 'package-lock.json')));
  for (const path of own) {
    const files = statSync(join(root, path)).isDirectory()
      ? readdirSync(join(root, path), { recursive: true, encoding: 'utf8' }).sort()
      : [''];
    for (const file of files) {
      const { size, mtimeMs } = statSync(join(root, path, file));
      hash.update(`${path}/${file} ${size} ${mtimeMs}\n`);
    }
  }
  return hash.digest('hex');
}
