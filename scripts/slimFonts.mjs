// The icon fonts hold ten thousand glyphs, of which the application shows two hundred, and the text fonts every script.
// This step leaves in an exported application what is used, cut into pieces that the browser fetches when it shows them.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join, relative } from 'node:path';
import { cutByScript, cutIcons, nameFor } from './fontPieces.mjs';
import { codeOf, readSite } from './splitWeb.mjs';

const scriptsFolder = '_expo/static/js/web';
const iconPackage = 'node_modules/@expo/vector-icons/build';
/** An object of nothing but names and code points: how an icon font is looked up. */
const glyphMap = /\{(?:(?:"[\w-]+"|[\w$]+):\d[\de]{2,6},){50,}(?:"[\w-]+"|[\w$]+):\d[\de]{2,6}\}/g;

/** The icons that are on the screen first, and those that are one press away. */
const FIRST = ['(tabs)/_layout', '(tabs)/index'];
const NEXT = ['storylines/[_storylineId]/index', '(tabs)/explore', 'music/index', 'chats/[_chatId]/index'];

const namesIn = text => text.replace(glyphMap, '').matchAll(/["'`]([a-z0-9][a-z0-9-]+)(["'`]|\$\{)/g);

/**
 * Whether an icon's name is mentioned anywhere but in the glyph maps. Some names are put together as the application
 * runs: the outline of an icon counts as mentioned with it, and so does all that begins like "logo-" where a text ends
 * there.
 */
function usedIn(texts) {
  const mentioned = new Set();
  const beginnings = new Set();
  const known = name => name.replace(/-outline$/, '');
  for (const text of texts) {
    for (const [, name, end] of namesIn(text)) {
      if (name.endsWith('-')) beginnings.add(name);
      else if (end !== '${') mentioned.add(known(name));
    }
  }
  return name => mentioned.has(known(name)) || [...beginnings].some(beginning => name.startsWith(beginning));
}

/** Takes the icons out of the glyph maps that the application never shows. */
export function pruneGlyphMaps(texts) {
  const isUsed = usedIn(texts);
  return texts.map(text =>
    text.replace(glyphMap, map => {
      const all = Object.entries(new Function(`return ${map}`)());
      return JSON.stringify(Object.fromEntries(all.filter(([name]) => isUsed(name))));
    }),
  );
}

/** Under which family an icon font is asked for, and its glyphs by their names. */
function iconFont(root, name) {
  const [, family] = readFileSync(join(root, iconPackage, `${name}.js`), 'utf8').match(
    /createIconSet\(glyphMap, '([^']+)'/,
  );
  const glyphs = join(root, iconPackage, 'vendor/react-native-vector-icons/glyphmaps', `${name}.json`);
  return { family, glyphs: Object.entries(JSON.parse(readFileSync(glyphs, 'utf8'))) };
}

/** Cuts the fonts of an exported web application, in place, and tells its page where the pieces are. */
export async function slimFonts(folder, root) {
  const files = readdirSync(join(folder, scriptsFolder))
    .filter(name => name.endsWith('.js'))
    .map(name => join(folder, scriptsFolder, name));
  const texts = files.map(file => readFileSync(file, 'utf8'));
  const isUsed = usedIn(texts);
  for (const [i, text] of pruneGlyphMaps(texts).entries()) writeFileSync(files[i], text);

  const site = readSite(folder);
  const shownBy = routes => new Set([...namesIn(codeOf(site, routes))].map(([, name]) => name));
  const [first, next] = [shownBy(FIRST), shownBy(NEXT)];
  const groupOf = name => (first.has(name) ? 0 : next.has(name) ? 1 : 2);

  const rules = [];
  const pieces = {};
  const save = ({ data, range }) => {
    const address = `/assets/${nameFor(data)}`;
    writeFileSync(join(folder, address), data);
    return [address, range];
  };
  const fonts = readdirSync(join(folder, 'assets'), { recursive: true }).filter(name => name.endsWith('.ttf'));
  for (const name of fonts) {
    const file = join(folder, 'assets', name);
    const font = readFileSync(file);
    rmSync(file);
    if (!name.includes('vector-icons')) {
      pieces[`/${relative(folder, file)}`] = (await cutByScript(font)).map(save);
      continue;
    }
    const { family, glyphs } = iconFont(root, basename(name).split('.')[0]);
    const groups = [new Set(), new Set(), new Set()];
    for (const [icon, point] of glyphs) if (isUsed(icon)) groups[groupOf(icon)].add(point);
    const later = groups.map((group, i) => [...group].filter(point => !groups.slice(0, i).some(set => set.has(point))));
    for (const [address, range] of (await cutIcons(font, later)).map(save)) {
      rules.push(`@font-face{font-family:${family};src:url(${address});font-display:block;unicode-range:${range}}`);
    }
  }
  // Icons look for their rules in the sheet of this name, and show themselves at once when these are there.
  const told = `<style id="expo-generated-fonts">${rules.join('')}</style><script>fontPieces=${JSON.stringify(pieces)}</script>`;
  const page = join(folder, 'index.html');
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace('</head>', () => `${told}</head>`),
  );
}
