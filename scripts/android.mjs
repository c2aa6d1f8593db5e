// Builds and starts the Android application on a connected phone or emulator; needs the Android tools.
import { existsSync } from 'node:fs';
import { bin, ensurePackages, run } from './lib.mjs';

const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
if (!sdk || !existsSync(sdk)) {
  console.error('The Android tools are missing: install Android Studio and set ANDROID_HOME to its SDK folder.');
  process.exit(1);
}
await ensurePackages();
const { code } = await run(bin('expo'), ['run:android']);
process.exit(code);
