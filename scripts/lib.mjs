/*
 * Prepares what other scripts depend on: installed packages, the exported web and Android bundles,
 * and a Chromium. Installing and building each leave a stamp file with a hash of their inputs, and
 * a matching stamp skips the work next time. The stamp is written last, so work that was
 * interrupted is repeated. A web build exports with Expo and then reworks the exported folder in a
 * fixed order of steps.
 */
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { vouchers } from './appLinks.cjs';
import { findChromium } from './chromium.cjs';
import { packWeb } from './packWeb.mjs';
import { splitWeb } from './splitWeb.mjs';

export const root = fileURLToPath(new URL('..', import.meta.url)).replace(/\/$/, '');
export const webFolder = join(root, 'dist', 'web');

const toolEnv = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  FORCE_COLOR: process.env.FORCE_COLOR ?? '0',
};

/**
 * The promise never rejects, so callers must check `code`: it is 1 for a command that can't be
 * started and for one that a signal ended, whose own code is null. With `quiet`, the printed text
 * is collected in `output` instead of going to the terminal.
 */
export function run(command, args, { env, quiet = false } = {}) {
  return new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...toolEnv, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
    });
    let output = '';
    // Without `quiet`, the child has no `stdout` or `stderr` streams, hence the `?.`.
    child.stdout?.on('data', data => (output += data));
    child.stderr?.on('data', data => (output += data));
    child.on('error', error => resolve({ code: 1, output: String(error) }));
    child.on('close', code => resolve({ code: code ?? 1, output }));
  });
}

export const bin = name => join(root, 'node_modules', '.bin', name);

export async function ensurePackages() {
  const lock = createHash('sha1')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  // `npm ci` deletes `node_modules` and this stamp with it, so a failed installation is tried
  // again at the next start.
  const stamp = join(root, 'node_modules', '.installed');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing packages. The first time, this takes one or two minutes …');
  const { code } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code !== 0) {
    console.error('The packages could not be installed. See the error message of npm above.');
    process.exit(1);
  }
  writeFileSync(stamp, lock);
}

/**
 * Sorted, because the fingerprint depends on the order of the files. A path that doesn't exist
 * yields nothing, and a path to a file yields itself.
 */
function* filesUnder(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) {
    yield path;
    return;
  }
  for (const name of readdirSync(path).sort()) yield* filesUnder(join(path, name));
}

/**
 * Files and folders whose content decides whether a bundle is out of date. A change to a source
 * that isn't listed here doesn't cause a new build.
 */
const bundleSources = [
  'scripts/appLinks.cjs',
  'scripts/fontPieces.mjs',
  'scripts/packWeb.mjs',
  'scripts/slimFonts.mjs',
  'scripts/slimPictures.mjs',
  'scripts/slimStart.mjs',
  'scripts/splitWeb.mjs',
  'app',
  'src',
  'assets',
  'public',
  'index.js',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function fingerprint(env) {
  const hash = createHash('sha1');
  for (const source of bundleSources) {
    for (const file of filesUnder(join(root, source))) {
      if (/\.test\.tsx?$/.test(file)) continue;
      // The path is hashed along with the content, so that renaming or moving a file also counts
      // as a change.
      hash.update(`${relative(root, file)}\n`).update(readFileSync(file));
    }
  }
  // Expo writes variables with this prefix into the bundle, so another value needs another build.
  for (const [name, value] of Object.entries(env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}\n`);
  return hash.digest('hex');
}

/**
 * Resolves to true if the folder is up to date or was built, and to false if the export failed. An
 * error in `finish` rejects instead and leaves no stamp.
 */
async function buildBundle(platform, folder, { env = {}, options = [], finish }) {
  const stamp = join(folder, '.sources');
  const wanted = fingerprint({ ...process.env, ...env });
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return true;
  console.log(`Building the application for ${platform === 'web' ? 'the browser' : 'phones'} …`);
  // Removes the old stamp too, so a half-finished build is never taken for a complete one.
  rmSync(folder, { recursive: true, force: true });
  const args = ['export', '-p', platform, '--output-dir', relative(root, folder), ...options];
  const { code, output } = await run(bin('expo'), args, { env: { CI: '1', ...env }, quiet: true });
  if (code !== 0) {
    console.error(output);
    console.error(`The application could not be built for ${platform}. See the error message above.`);
    return false;
  }
  await finish?.();
  writeFileSync(stamp, wanted);
  return true;
}

/**
 * One text from each translation file, which identifies the file's module in the bundle. Empty translations are left
 * out.
 */
function textOfEachTable() {
  // For example, `de.json` becomes the key `de` with the text at `humanCheck.description` in that
  // file.
  const locales = join(root, 'src/locales');
  const tables = readdirSync(locales).filter(name => /^[\w-]+\.json$/.test(name));
  const texts = tables.map(name => {
    const { humanCheck } = JSON.parse(readFileSync(join(locales, name), 'utf8'));
    return [name.replace('.json', ''), humanCheck?.description];
  });
  return Object.fromEntries(texts.filter(([, text]) => text));
}

export function buildWeb({ folder = webFolder, env = {} } = {}) {
  const finish = async () => {
    // Imported late, because these modules use packages that this file may have to install first.
    const { slimFonts } = await import('./slimFonts.mjs');
    const { slimPictures } = await import('./slimPictures.mjs');
    const { slimStart } = await import('./slimStart.mjs');
    await slimPictures(folder);
    await slimFonts(folder, root);
    splitWeb(folder, textOfEachTable());
    await slimStart(folder);
    // Comes after the steps that rework the bundle, because it puts a compressed copy beside each
    // script. A script changed later would no longer match its copy.
    await packWeb(folder);
    for (const [name, voucher] of Object.entries(vouchers(process.env))) {
      mkdirSync(join(folder, '.well-known'), { recursive: true });
      writeFileSync(join(folder, '.well-known', name), JSON.stringify(voucher));
    }
  };
  return buildBundle('web', folder, { env, finish });
}

export const buildAndroid = () =>
  buildBundle('android', join(root, 'dist', 'android'), { options: ['--no-bytecode', '--no-minify'] });

/**
 * Installs only on a CI machine with `apt-get`. The results of the two commands aren't checked;
 * the second search decides, so callers must expect that nothing is found.
 */
export function ensureChromium() {
  let found = findChromium();
  if (!found && process.env.CI && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    spawnSync('apt-get', ['update', '-q'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', '-q', 'chromium', 'fonts-noto-core', 'fonts-noto-color-emoji'], {
      stdio: 'ignore',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    found = findChromium();
  }
  return found;
}
