// The bundler minifies each module separately. Minifying the first file as a whole makes it 4% smaller when compressed.
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const require = createRequire(import.meta.url);

export async function slimStart(folder) {
  const { transformer } = require('../metro.config.js');
  const minify = require(transformer.minifierPath);
  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  for (const [, name] of html.matchAll(/<script src="\/([^"]+\.js)" defer>/g)) {
    const file = join(folder, name);
    const { code } = await minify({ code: readFileSync(file, 'utf8'), config: transformer.minifierConfig });
    writeFileSync(file, code);
  }
}
