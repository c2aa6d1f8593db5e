// The bundler shortens the names of each module by itself, so the same things are called differently in a thousand
// places, which packs badly. Named all together, the start is smaller by a twenty-fifth on the line.
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const require = createRequire(import.meta.url);

/** Names anew, in place, what the page of an exported web application loads first. */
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
