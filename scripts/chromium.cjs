const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

/** Uses the path in the environment variable `CHROMIUM` if there is one, and otherwise searches the PATH. */
exports.findChromium = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) if (existsSync(join(folder, name))) return join(folder, name);
  }
  return undefined;
};
