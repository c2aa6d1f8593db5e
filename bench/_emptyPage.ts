import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(__dirname, '..');
const folder = join(root, 'dist', 'empty');

const sources = {
  'package.json': '{"name":"empty","version":"1.0.0","main":"expo-router/entry"}',
  'app.json':
    '{"expo":{"name":"empty","slug":"empty","web":{"output":"single"},"plugins":[["expo-router",{"asyncRoutes":{"web":true,"default":false}}]]}}',
  'app/index.tsx': "import { Text } from 'react-native';\nexport default () => <Text>Hello</Text>;\n",
};

/** Builds a page of the same framework that shows one word: what every measurement of a first load is compared with. */
export function buildEmptyPage() {
  const stamp = join(folder, '.lock');
  const lock = createHash('sha1')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return folder;
  console.log('Building the empty page to compare with …');
  const project = join(tmpdir(), `veskara-empty-${process.pid}`);
  for (const [name, text] of Object.entries(sources)) {
    mkdirSync(join(project, name, '..'), { recursive: true });
    writeFileSync(join(project, name), text);
  }
  // The router finds the pages beside its own folder, so a link to the packages would show this application's pages.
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
  writeFileSync(stamp, lock);
  return folder;
}
