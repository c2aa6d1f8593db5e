/*
 * Turns inline CSS into separate React Native styles for text and box. Declarations are split and
 * normalised once, then looked up in two tables of readers; a reader returns a piece of style, or
 * undefined to drop the value. The pieces are merged in source order, so a later valid declaration
 * wins, while an invalid one leaves the earlier value in place.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { IS_WEB } from '@/constants/platform';
import { table } from '@/constants/table';
import type { BoxAndTextStyle } from './richTextTree';

interface Options {
  /** Font size of the surrounding text, for relative sizes. */
  fontSize: number;
  /**
   * Replaces the detected platform, as the tests do. It decides whether widths and automatic
   * margins are kept.
   */
  web?: boolean;
}

type Style = Record<string, string | number>;
/**
 * The name lets one reader serve several properties, such as margin and margin-left.
 */
type Reader = (value: string, name: string, options: Required<Options> & { hasWidth: boolean }) => Style | undefined;

/** Only the properties listed below are supported, so that no element can cover other parts of the page. */
export function parseInlineCss(css: string, { fontSize, web = IS_WEB }: Options): BoxAndTextStyle | undefined {
  const declarations = css.split(';').flatMap(declaration => {
    // Lowercasing here lets the readers match lowercase words only. The rest is joined again
    // because a value can contain colons itself.
    const [name = '', ...rest] = declaration.toLowerCase().split(':');
    const value = rest.join(':').trim();
    const plain = value.endsWith('!important') ? value.slice(0, -'!important'.length).trimEnd() : value;
    return /^\s*[\w-]+\s*$/.test(name) && plain ? [[name.trim(), plain] as const] : [];
  });
  // Automatic margins depend on a width that may come later in the CSS, so it is looked for before
  // any reader runs.
  const hasWidth = declarations.some(([name, value]) => name === 'width' && /^[\d.]+(px|pt|r?em|vw|%)$/.test(value));
  const options = { fontSize, web, hasWidth };
  const read = (readers: Record<string, Reader>) => {
    // Object.assign skips undefined, so unknown properties and rejected values change nothing.
    const style = Object.assign({}, ...declarations.map(([name, value]) => readers[name]?.(value, name, options)));
    return Object.keys(style).length ? style : undefined;
  };
  const text: TextStyle | undefined = read(TEXT);
  const box: ViewStyle | undefined = read(BOX);
  return text || box ? { ...(text && { text }), ...(box && { box }) } : undefined;
}

export const mergeBoxAndTextStyle = ({ box, text }: BoxAndTextStyle) => ({ ...box, ...text }) as TextStyle;

/**
 * Pixels per unit, so 12pt is 16. Here em is a fixed 16; the font size reader handles em itself,
 * relative to the surrounding text.
 */
const PIXELS: Record<string, number> = table({ px: 1, '': 1, pt: 4 / 3, em: 16, rem: 16, vw: 4 });
/** Maximum for `min-width` in pixels; more would be wider than a phone. */
const WIDEST_MINIMUM = 200;

/** Maximum size in pixels, so that readers can reach the content below. */
const MAX_PIXELS = 1000;
/** Maximum font size and line height in pixels. */
const [LARGEST_LETTERS, HIGHEST_LINES] = [300, 400];

function pixels(value: string) {
  const [, number, unit = ''] = /^([+-]?(?:\d+(?:\.\d*)?|\.\d+))(px|pt|r?em|vw)?$/.exec(value) ?? [];
  // Only the upper end is limited: 9000000px becomes 1000, but negative numbers pass, and room
  // raises them to 0 for spacing.
  return number === undefined ? undefined : Math.min(Number(number) * PIXELS[unit]!, MAX_PIXELS);
}

/**
 * Limits 99999% to 100%. A minus sign doesn't match, so negative percentages are dropped.
 */
const percent = (value: string) =>
  /^[\d.]+%$/.test(value) ? `${Math.min(Number.parseFloat(value) || 0, 100)}%` : undefined;
const size = (value: string) => pixels(value) ?? percent(value);

/**
 * Accepts hex colours, rgb and hsl functions, and single words. Words are not compared with a list
 * of colour names, but the CSS keywords for inherited or default values are excluded.
 */
const COLOUR =
  /^(?:#(?:[\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})|(?:rgb|hsl)a?\([\d\s.,%/-]+\)|(?!inherit|initial|unset)[a-z]+)$/;
const colour = (value: string) => (COLOUR.test(value) ? value : undefined);

const camel = (name: string) => name.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());
/**
 * Makes a reader out of a value parser. The result is stored under the given name, or under the
 * property name in camel case, so border-color becomes borderColor. The check is for undefined, so
 * that 0 is kept.
 */
const take =
  (read: (value: string) => string | number | undefined, as?: string): Reader =>
  (value, name) => {
    const known = read(value);
    return known === undefined ? undefined : { [as ?? camel(name)]: known };
  };
const oneOf = (...words: string[]) => take(value => (words.includes(value) ? value : undefined));

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];

/** Padding and margins. Negative values are ignored, because the element would cover its neighbours. */
const room = (value: string) => {
  const known = size(value);
  return typeof known === 'number' ? Math.max(0, known) : known;
};

/** Shorthand with one to four values, such as `margin: 4px 8px`. */
const sides =
  (allowAuto = false): Reader =>
  (value, name, { web, hasWidth }) => {
    // Without a width in a browser, auto becomes 0.
    const read = (side: string) =>
      allowAuto && side === 'auto' ? (web && hasWidth ? 'auto' : 0) : (room(side) as string | number);
    // A name with a hyphen, such as margin-left, stands for one side and takes a single value. The
    // reader made by take doesn't use its third argument.
    if (name.includes('-')) return take(read)(value, name, undefined as never);
    // Missing sides are filled in as in CSS: 4px 8px gives 4 for top and bottom and 8 for right
    // and left.
    const [top, right = top, bottom = top, left = right] = value.split(/\s+/).map(read);
    const values = [top, right, bottom, left];
    return values.includes(undefined)
      ? undefined
      : Object.fromEntries(SIDES.map((side, i) => [name + side, values[i]!]));
  };

const border: Reader = (value, name) => {
  const style: Style = {};
  // Removing the spaces after commas keeps rgba(0, 0, 0, 0.5) together as one word.
  for (const word of value.replace(/,\s+/g, ',').split(/\s+/)) {
    const width = word === 'none' ? 0 : pixels(word);
    // The words can come in any order. Width and colour belong to the named side, so border-left
    // gives borderLeftWidth, but the line style is set for the whole box.
    if (width !== undefined) style[`${camel(name)}Width`] = width;
    else if (/^(solid|dashed|dotted)$/.test(word)) style.borderStyle = word;
    else if (colour(word)) style[`${camel(name)}Color`] = word;
  }
  return style;
};

/** Text with font size 0 can't be rendered. */
const fontSize: Reader = (value, _name, { fontSize: around }) => {
  const [, number, unit] = /^([\d.]+)(r?em|%)$/.exec(value) ?? [];
  // Relative sizes, including rem, refer to the surrounding text: with 20 around, both 0.5em and
  // 50% give 10.
  const result = number ? Number(number) * (unit === '%' ? around / 100 : around) : pixels(value);
  return result === undefined ? undefined : { fontSize: result > 0 ? Math.min(result, LARGEST_LETTERS) : 1 };
};

const lineHeight: Reader = (value, _name, { fontSize: around }) => {
  // A number without a unit is a multiple of the font size. It has to be recognised before pixels
  // is tried, which would read 1.2 as 1.2 pixels.
  const result = /^[\d.]+$/.test(value) ? Number(value) * around : pixels(value);
  return result ? { lineHeight: Math.min(result, HIGHEST_LINES) } : undefined;
};

/** Phones support only the generic font families, which are last in a CSS font list. */
const fontFamily: Reader = value => {
  const family = /(sans-serif|serif|monospace|cursive)\s*$/.exec(value)?.[1];
  return family ? { fontFamily: family } : undefined;
};

/**
 * For text-decoration the first known keyword is enough, so underline dotted gives underline.
 */
const TEXT: Record<string, Reader> = table({
  color: take(colour),
  'font-size': fontSize,
  'font-family': fontFamily,
  'font-style': oneOf('normal', 'italic'),
  'font-weight': oneOf('normal', 'bold', '100', '200', '300', '400', '500', '600', '700', '800', '900'),
  'letter-spacing': take(pixels),
  'line-height': lineHeight,
  'text-align': oneOf('left', 'right', 'center', 'justify'),
  'text-decoration': take(value => /underline|line-through|none/.exec(value)?.[0], 'textDecorationLine'),
  'text-transform': oneOf('none', 'uppercase', 'lowercase', 'capitalize'),
});

const background = take(colour, 'backgroundColor');
const margin = sides(true);
const padding = sides();
const width: Reader = (value, _name, { web }) => {
  const known = size(value);
  // Phones ignore the width. In a browser, a width in pixels also gets a maximum of 100%, so that
  // it shrinks on a narrow page; a percentage doesn't need that.
  if (!web || known === undefined) return undefined;
  return { width: known, ...(typeof known === 'number' && { maxWidth: '100%' }) };
};

/**
 * For min-width, a percentage has no pixel value, so the comparison with the limit is false and
 * the percentage is kept.
 */
const BOX: Record<string, Reader> = table({
  background,
  'background-color': background,
  border,
  ...bySide('border', border),
  'border-color': take(colour),
  'border-radius': take(size),
  'border-style': oneOf('solid', 'dashed', 'dotted'),
  'border-width': take(pixels),
  // CSS lays out flex children in a row, React Native in a column, so the row is set explicitly. A
  // flex-direction further on in the CSS replaces it.
  display: value =>
    value === 'none' || value === 'flex'
      ? { display: value, ...(value === 'flex' && { flexDirection: 'row' }) }
      : undefined,
  'align-items': oneOf('flex-start', 'flex-end', 'center', 'stretch', 'baseline'),
  'flex-direction': oneOf('row', 'column', 'row-reverse', 'column-reverse'),
  'flex-wrap': oneOf('wrap', 'nowrap'),
  flex: take(value => (/^\d+$/.test(value) ? Number(value) : undefined)),
  gap: take(room),
  'justify-content': oneOf('flex-start', 'flex-end', 'center', 'space-between', 'space-around', 'space-evenly'),
  height: take(size),
  margin,
  ...bySide('margin', margin),
  'max-height': take(size),
  'max-width': take(size),
  'min-height': take(size),
  'min-width': take(value => (Number(pixels(value)) > WIDEST_MINIMUM ? undefined : size(value))),
  opacity: take(value => (/^[\d.]+$/.test(value) ? Number(value) : undefined)),
  overflow: oneOf('hidden'),
  padding,
  ...bySide('padding', padding),
  width,
});

/**
 * Gives the four side names of a property the same reader, which tells them apart by name. BOX
 * calls this while the module loads, so SIDES must be defined before BOX.
 */
function bySide(name: string, reader: Reader) {
  return Object.fromEntries(SIDES.map(side => [`${name}-${side.toLowerCase()}`, reader]));
}
