// Builds and starts the Android application on a connected phone or emulator, with the local server. Needs the Android
// tools.
import { execFile, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { bin, ensurePackages, root, run } from './lib.mjs';

const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
if (!sdk || !existsSync(sdk)) {
  console.error('The Android tools were not found. Install Android Studio and set ANDROID_HOME to its SDK folder.');
  process.exit(1);
}
await ensurePackages();
const stop = process.env.EXPO_PUBLIC_BASE_URL?.trim() ? () => {} : await serveLocally();
const { code } = await run(bin('expo'), ['run:android']);
stop();
process.exit(code);

/** Returns a function that stops the server. */
async function serveLocally() {
  const port = process.env.PORT ?? '8787';
  const isRunning = await fetch(`http://127.0.0.1:${port}/api/tags/list`).then(
    ({ ok }) => ok,
    () => false,
  );
  const server = isRunning
    ? undefined
    : spawn(process.execPath, ['scripts/start.mjs'], { cwd: root, stdio: 'inherit' });
  // On a phone, "localhost" is the phone itself, so the port is forwarded to this machine. This is repeated, because
  // the cable may be unplugged in between.
  const cables = setInterval(() => connectPhones(port), 3000);
  const stop = () => {
    clearInterval(cables);
    server?.kill('SIGTERM');
  };
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, stop);
  return stop;
}

function connectPhones(port) {
  const adb = join(sdk, 'platform-tools', 'adb');
  execFile(adb, ['devices'], (_error, devices = '') => {
    for (const [, id] of devices.matchAll(/^(\S+)\tdevice\b/gm))
      execFile(adb, ['-s', id, 'reverse', 'tcp:8787', `tcp:${port}`], () => {});
  });
}
