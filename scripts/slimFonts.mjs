// The icon fonts hold ten thousand glyphs, of which the application shows two hundred, and the browser would wait for
// megabytes of them. This step leaves in an exported application what is used, and packs every font for the web.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { convert } from 'fontverter';
import subsetFont from 'subset-font';

const scriptsFolder = '_expo/static/js/web';
/** An object of nothing but names and code points: how an icon font is looked up. */
const glyphMap = /\{(?:(?:"[\w-]+"|[\w$]+):\d[\de]{2,6},){50,}(?:"[\w-]+"|[\w$]+):\d[\de]{2,6}\}/g;
const style = /-(?:outline|sharp)$/;

/**
 * Takes the names out of the glyph maps that no other text mentions; answers the new texts and the code points left.
 * Some names are put together as the application runs: the styles of one icon stay, and so does all that begins like
 * "logo-" where a text ends there.
 */
export function pruneGlyphMaps(texts) {
  const mentioned = new Set();
  const beginnings = new Set();
  for (const text of texts) {
    for (const [, name, end] of text.replace(glyphMap, '').matchAll(/["'`]([a-z0-9][a-z0-9-]+)(["'`]|\$\{)/g)) {
      if (name.endsWith('-')) beginnings.add(name);
      else if (end !== '${') mentioned.add(name.replace(style, ''));
    }
  }
  const isUsed = name =>
    mentioned.has(name.replace(style, '')) || [...beginnings].some(beginning => name.startsWith(beginning));
  const points = new Set();
  const pruned = texts.map(text =>
    text.replace(glyphMap, map => {
      const all = Object.entries(new Function(`return ${map}`)());
      const used = all.filter(([name]) => isUsed(name));
      for (const [, point] of used) points.add(point);
      return JSON.stringify(Object.fromEntries(used));
    }),
  );
  return { texts: pruned, points: [...points] };
}

/** Makes the fonts of an exported web application small, in place. */
export async function slimFonts(folder) {
  const files = readdirSync(join(folder, scriptsFolder))
    .filter(name => name.endsWith('.js'))
    .map(name => join(folder, scriptsFolder, name));
  let { texts, points } = pruneGlyphMaps(files.map(file => readFileSync(file, 'utf8')));
  const glyphs = String.fromCodePoint(...points);

  const fonts = readdirSync(join(folder, 'assets'), { recursive: true }).filter(name => name.endsWith('.ttf'));
  for (const name of fonts) {
    const file = join(folder, 'assets', name);
    const font = readFileSync(file);
    const small = name.includes('vector-icons')
      ? await subsetFont(font, glyphs, { targetFormat: 'woff2' })
      : await convert(font, 'woff2');
    // Browsers keep a file under its name for good, so another content needs another name.
    const digest = createHash('md5').update(small).digest('hex');
    const renamed = file.replace(/\.[0-9a-f]{32}\.ttf$/, `.${digest}.woff2`);
    rmSync(file);
    writeFileSync(renamed, small);
    const address = path => `/${relative(folder, path)}`;
    texts = texts.map(text => text.replaceAll(address(file), () => address(renamed)));
  }
  for (const [i, file] of files.entries()) writeFileSync(file, texts[i]);
}
