/*
 * Measures, wraps and draws the text of comics. Line breaks are chosen from character widths that
 * are measured once with the bundled font and then remembered. The resulting block carries its
 * size, so that a place can be found for it before it is drawn as SVG, and a finished SVG can be
 * rendered to PNG with the same fonts.
 */
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import { table } from '../../../kit/table';

const find = createRequire(__filename);
const comicFontFiles = [
  '@expo-google-fonts/comic-neue/700Bold/ComicNeue_700Bold.ttf',
  '@expo-google-fonts/comic-neue/700Bold_Italic/ComicNeue_700Bold_Italic.ttf',
  '@expo-google-fonts/bangers/400Regular/Bangers_400Regular.ttf',
].map(file => find.resolve(file));

const HAND = 'Comic Neue';
export const SOUND_EFFECT_FONT = 'Bangers';

const ENTITIES: Readonly<Record<string, string>> = table({ '&': '&amp;', '<': '&lt;', '>': '&gt;' });
/**
 * Quotation marks stay as they are, so this is for text between tags and not for attribute values.
 */
export const escapeXml = (text: string) => text.replace(/[&<>]/g, mark => ENTITIES[mark]!);

/** Only texts with such characters need the system's fonts, which load slowly. */
const hasUnsupportedCharacters = (text: string) => /[^\s!-\u024f\u2010-\u2044€™]/.test(text);

/**
 * `text` is not drawn; it only decides whether the system's fonts are loaded, so it should hold
 * all that the SVG shows.
 */
export function renderLettering(svg: string, text: string) {
  const font = { fontFiles: comicFontFiles, loadSystemFonts: hasUnsupportedCharacters(text), defaultFontFamily: HAND };
  return new Resvg(svg, { font }).render().asPng();
}

const widths = new Map<string, number>();

function getWidthInFontSizes(letter: string) {
  const known = widths.get(letter);
  if (known !== undefined) return known;
  const measure = (text: string) => {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="200"><text x="100" y="120" font-family="${HAND}" font-weight="700" font-size="100">${escapeXml(text)}</text></svg>`;
    return new Resvg(svg, { font: { fontFiles: comicFontFiles, loadSystemFonts: false } }).getBBox()?.width ?? 0;
  };
  // Measured between two letters, because a box leaves out the space around a character, and a
  // blank alone has none. Characters outside the bundled range count as one font size, since
  // system fonts are not loaded here.
  const width = hasUnsupportedCharacters(letter) ? 1 : (measure(`H${letter}H`) - measure('HH')) / 100;
  widths.set(letter, width);
  return width;
}

const lengthOf = (text: string, size: number) =>
  [...text].reduce((sum, one) => sum + getWidthInFontSizes(one), 0) * size;

/** In scripts without spaces, a line may break after every character. */
const splitWhereLinesMayBreak = (text: string) =>
  /[\u3040-\u30ff\u3400-\u9fff]/.test(text) ? [...text.replace(/\s+/g, '')] : text.split(/\s+/);

function wrapped(text: string, size: number, width: number) {
  const words = splitWhereLinesMayBreak(text);
  const gap = words.length > 1 && /\s/.test(text.trim()) ? ' ' : '';
  const lines: string[] = [];
  for (const word of words) {
    const longer = lines.length ? `${lines.at(-1)}${gap}${word}` : word;
    // A word wider than the line gets a line of its own and sticks out. Even an empty text yields
    // one line.
    if (lines.length && lengthOf(longer, size) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

export interface LetteringTextBlock {
  lines: string[];
  width: number;
  height: number;
}

const LEADING = 1.12;

/** The whole block is about `shape` times as wide as high. */
export function wrapTextBlock(text: string, size: number, widest: number, shape = 2.2): LetteringTextBlock {
  const whole = lengthOf(text, size);
  // Text of length 400 at size 20 covers 400 * 22.4; times 2.2, the root is about 140, which makes
  // a block of roughly the wanted shape. `widest` wins over the minimum of four font sizes.
  const ideal = Math.min(widest, Math.max(size * 4, Math.sqrt(whole * size * LEADING * shape)));
  let lines = wrapped(text, size, ideal);
  // Narrows the block until one more line would be needed, which evens out the lines without
  // making it higher.
  for (let width = ideal; width > size * 3; width -= size * 0.4) {
    const tighter = wrapped(text, size, width);
    if (tighter.length > lines.length) break;
    lines = tighter;
  }
  const width = Math.max(...lines.map(line => lengthOf(line, size)));
  return { lines, width, height: lines.length * size * LEADING };
}

export function drawTextBlock({ lines, height }: LetteringTextBlock, x: number, y: number, size: number, look = '') {
  // Baseline of the first line, with `y` as the middle of the block: two lines of size 20 around
  // 100 stand at 94.8 and 117.2.
  const top = y - height / 2 + size * 0.86;
  const row = (line: string, i: number) =>
    `<text x="${x.toFixed(1)}" y="${(top + i * size * LEADING).toFixed(1)}" text-anchor="middle">${escapeXml(line)}</text>`;
  return `<g font-family="${HAND}, DejaVu Sans" font-weight="700" font-size="${size}" ${look}>${lines.map(row).join('')}</g>`;
}
