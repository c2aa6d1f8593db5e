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
const FIRST = ['(tabs)/index'];
const NEXT = ['storylines/[_storylineId]/index', '(tabs)/explore', 'music/index', 'chats/[_chatId]/index'];

/** On the first screen too, though its code doesn't name them: the terms come by themselves, and the other two with data. */
const ASKED_FIRST = ['square-outline', 'checkbox', 'male', 'female'];

const namesIn = text => text.replace(glyphMap, '').matchAll(/["'`]([a-z0-9][a-z0-9-]+)(["'`]|\$\{)/g);

const name = '"([a-z][a-z0-9]*)"';
/** Names with a hyphen are rarely anything else; a single word is an icon's where one is asked for or chosen. */
const iconName = new RegExp(
  `["'\`]([a-z0-9]+(?:-[a-z0-9]+)+)["'\`]|(?:name|[iI]con|glyph):${name}|\\?${name}:${name}|"(?:ion|material|community)",${name}`,
  'g',
);
const iconsIn = code =>
  new Set([...code.replace(glyphMap, '').matchAll(iconName)].flatMap(([, ...names]) => names.filter(Boolean)));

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
  const [first, next] = [codeOf(site, FIRST), codeOf(site, [...FIRST, ...NEXT])];
  const words = new Set([...namesIn(next)].map(([, name]) => name.replace(/-outline$/, '')));
  /** From what is seen first to what is seldom seen. Any word may be an icon's name, and most are not. */
  const groups = [
    new Set([...iconsIn(first), ...ASKED_FIRST]),
    iconsIn(next),
    { has: name => words.has(name.replace(/-outline$/, '')) },
    { has: isUsed },
  ];

  const rules = [];
  const pieces = {};
  const save = (fontName, { data, range }) => {
    const address = `/assets/${nameFor(fontName, data)}`;
    writeFileSync(join(folder, address), data);
    return [address, range];
  };
  const fonts = readdirSync(join(folder, 'assets'), { recursive: true }).filter(name => name.endsWith('.ttf'));
  for (const name of fonts) {
    const file = join(folder, 'assets', name);
    const font = readFileSync(file);
    const [fontName] = basename(name).split('.');
    rmSync(file);
    if (!name.includes('vector-icons')) {
      pieces[`/${relative(folder, file)}`] = (await cutByScript(font)).map(piece => save(fontName, piece));
      continue;
    }
    const { family, glyphs } = iconFont(root, fontName);
    // An icon may have several names.
    const taken = new Set();
    const together = groups.map(group =>
      glyphs.flatMap(([icon, point]) => {
        if (taken.has(point) || !isUsed(icon) || !group.has(icon)) return [];
        taken.add(point);
        return point;
      }),
    );
    for (const [address, range] of (await cutIcons(font, together)).map(piece => save(fontName, piece))) {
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
