// Splits fonts into files by character range, so that browsers load only the ranges that a page uses.
import { createHash } from 'node:crypto';
import subsetFont from 'subset-font';

/** Characters that are used together. Each one is in a single range, so that no text loads two files for it. */
const RANGES = {
  latin: 'U+0000-00FF,U+0131,U+0152-0153,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2190-2193,U+2212',
  latinExtended:
    'U+0100-0130,U+0132-0151,U+0154-019F,U+01A2-01AE,U+01B1-02C5,U+02C7-02D9,U+02DB,U+02DD-02FF,U+1E00-1E9F,U+20A0-20AB,U+20AD-20C0',
  vietnamese: 'U+01A0-01A1,U+01AF-01B0,U+0300-036F,U+1EA0-1EF9',
  cyrillic: 'U+0400-052F,U+2DE0-2DFF,U+A640-A69F',
  greek: 'U+0370-03FF,U+1F00-1FFF',
  devanagari: 'U+0900-097F,U+1CD0-1CFF,U+A8E0-A8FF',
  signs: 'U+2070-209F,U+2100-2121,U+2123-218F,U+2194-2211,U+2213-27BF',
};

/** OpenType features that are kept. Others, such as small capitals, aren't used and would double the size. */
const keepFeatures = ['kern', 'liga', 'ccmp', 'locl', 'mark', 'mkmk', 'tnum'];

function lettersOf(range) {
  const letters = [];
  for (const part of range.split(',')) {
    const [from, to = from] = part.slice(2).split('-');
    for (let point = Number.parseInt(from, 16); point <= Number.parseInt(to, 16); point++) letters.push(point);
  }
  return String.fromCodePoint(...letters);
}

/** Writes code points as a CSS range. Gaps are included unless another file has characters there. */
function rangeOf(points, others) {
  const runs = [];
  for (const point of [...points].sort((a, b) => a - b)) {
    const last = runs.at(-1);
    if (last && !others.some(other => other > last[1] && other < point)) last[1] = point;
    else runs.push([point, point]);
  }
  return runs.map(run => `U+${[...new Set(run)].map(point => point.toString(16)).join('-')}`).join();
}

const cut = (font, letters, options = { keepFeatures }) =>
  subsetFont(font, letters, { targetFormat: 'woff2', noHinting: true, ...options });

export async function cutByScript(font) {
  const nothing = (await cut(font, '')).length;
  const pieces = [];
  for (const [script, range] of Object.entries(RANGES)) {
    // Devanagari needs its own features to join letters.
    const data = await cut(font, lettersOf(range), script === 'devanagari' ? {} : undefined);
    // Leaves out scripts that the font doesn't contain, so that browsers use the next font.
    if (data.length > nothing + 100) pieces.push({ range, data });
  }
  return pieces;
}

export async function cutIcons(font, groups) {
  const pieces = [];
  for (const points of groups) {
    if (!points.length) continue;
    const others = groups.filter(group => group !== points).flat();
    pieces.push({ range: rangeOf(points, others), data: await cut(font, String.fromCodePoint(...points)) });
  }
  return pieces;
}

/** The name contains a hash, because browsers cache files for ever. */
export const nameFor = (font, data) => `${font}.${createHash('sha1').update(data).digest('hex').slice(0, 16)}.woff2`;
