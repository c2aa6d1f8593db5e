// Removes unused icons from the exported web application and splits its fonts, so that browsers load only what a page
// shows.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join, relative } from 'node:path';
import { cutByScript, cutIcons, nameFor } from './fontPieces.mjs';
import { codeOf, readSite } from './splitWeb.mjs';

const scriptsFolder = '_expo/static/js/web';
const iconPackage = 'node_modules/@expo/vector-icons/build';
const iconCodePointsPattern = /\{(?:(?:"[\w-]+"|[\w$]+):\d[\de]{2,6},){50,}(?:"[\w-]+"|[\w$]+):\d[\de]{2,6}\}/g;

const ROUTES_LOADED_FIRST = ['(tabs)/index'];
const NEXT = ['storylines/[_storylineId]/index', '(tabs)/explore', 'music/index', 'chats/[_chatId]/index'];

/** Icons that the home page needs although its own code doesn't contain their names. */
const ASKED_FIRST = ['square-outline', 'checkbox', 'male', 'female'];

const namesIn = text => text.replace(iconCodePointsPattern, '').matchAll(/["'`]([a-z0-9][a-z0-9-]+)(["'`]|\$\{)/g);

const name = '"([a-z][a-z0-9]*)"';
/** A name with a hyphen is nearly always an icon; a single word only where the code expects an icon. */
const iconName = new RegExp(
  `["'\`]([a-z0-9]+(?:-[a-z0-9]+)+)["'\`]|(?:name|[iI]con|glyph):${name}|\\?${name}:${name}|"(?:ion|material|community)",${name}`,
  'g',
);
const iconsIn = code =>
  new Set(
    [...code.replace(iconCodePointsPattern, '').matchAll(iconName)].flatMap(([, ...names]) => names.filter(Boolean)),
  );

/**
 * Returns a function that tells whether the code mentions an icon. Composed names such as `logo-${name}` keep all icons
 * with that beginning, and an icon keeps its "-outline" version.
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

export function pruneGlyphMaps(texts) {
  const isUsed = usedIn(texts);
  return texts.map(text =>
    text.replace(iconCodePointsPattern, map => {
      const all = Object.entries(new Function(`return ${map}`)());
      return JSON.stringify(Object.fromEntries(all.filter(([name]) => isUsed(name))));
    }),
  );
}

function iconFont(root, name) {
  const [, family] = readFileSync(join(root, iconPackage, `${name}.js`), 'utf8').match(
    /createIconSet\(glyphMap, '([^']+)'/,
  );
  const glyphs = join(root, iconPackage, 'vendor/react-native-vector-icons/glyphmaps', `${name}.json`);
  return { family, glyphs: Object.entries(JSON.parse(readFileSync(glyphs, 'utf8'))) };
}

export async function slimFonts(folder, root) {
  const files = readdirSync(join(folder, scriptsFolder))
    .filter(name => name.endsWith('.js'))
    .map(name => join(folder, scriptsFolder, name));
  const texts = files.map(file => readFileSync(file, 'utf8'));
  const isUsed = usedIn(texts);
  for (const [i, text] of pruneGlyphMaps(texts).entries()) writeFileSync(files[i], text);

  const site = readSite(folder);
  const [first, next] = [codeOf(site, ROUTES_LOADED_FIRST), codeOf(site, [...ROUTES_LOADED_FIRST, ...NEXT])];
  const words = new Set([...namesIn(next)].map(([, name]) => name.replace(/-outline$/, '')));
  /** Ordered by when the icons are needed. The third group is imprecise: any word may be an icon's name. */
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
    const codePointsInGroups = new Set();
    const together = groups.map(group =>
      glyphs.flatMap(([icon, point]) => {
        if (codePointsInGroups.has(point) || !isUsed(icon) || !group.has(icon)) return [];
        codePointsInGroups.add(point);
        return point;
      }),
    );
    for (const [address, range] of (await cutIcons(font, together)).map(piece => save(fontName, piece))) {
      rules.push(`@font-face{font-family:${family};src:url(${address});font-display:block;unicode-range:${range}}`);
    }
  }
  // The icon components look for this id and don't load the whole font if it exists.
  const text = `<style id="expo-generated-fonts">${rules.join('')}</style><script>fontPieces=${JSON.stringify(pieces)}</script>`;
  const page = join(folder, 'index.html');
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace('</head>', () => `${text}</head>`),
  );
}
