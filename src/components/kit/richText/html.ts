/*
 * Reads HTML with regular expressions instead of a DOM. It splits an element into tag, attributes
 * and inner source, finds where an element ends, removes invisible parts and decodes entities.
 * Offsets refer to the source string that is passed in, so a caller must keep using the same
 * string with them. The global and sticky expressions keep their position in `lastIndex`, which is
 * set before each `exec` or `test` that relies on it. Measured element ends are cached for one
 * source at a time.
 */
import { table } from '@/constants/table';
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
/**
 * Block elements. If an element is neither here nor in `INLINE_ELEMENTS`, its tags are removed and its text is kept.
 */
export const BLOCK_TAGS = [
  'address|article|aside|blockquote|center|dd|details|div|dl|dt|fieldset|figcaption|figure|footer|form|h[1-6]|header|hr',
  'li|main|nav|ol|p|pre|section|summary|table|tbody|td|tfoot|th|thead|tr|ul|video',
].join('|');

export type HtmlAttributes = Readonly<Record<string, string | undefined>>;

export interface ParsedHtmlElement {
  tag: string;
  attributes: HtmlAttributes;
  /**
   * Source between the two tags, with nested tags and entities left as they are.
   */
  inner: string;
}

/**
 * Sticky, so it matches only exactly at `lastIndex` and doesn't search ahead.
 */
const START = /<([a-z][\w-]*)((?:\s[^<>]*)?)>/iy;
const ATTRIBUTE = /([a-z][\w-]*)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'/]+)))?/gi;

export function parseHtmlAttributes(source: string): HtmlAttributes {
  // At most one of the three value groups is set; a name without a value, such as `controls`,
  // becomes an empty string.
  const found = Array.from(source.matchAll(ATTRIBUTE), ([, name, double, single, bare]) => [
    name!.toLowerCase(),
    decodeHtmlEntities(double ?? single ?? bare ?? ''),
  ]);
  // If an attribute is repeated, the last one wins: `width=1 width=2` gives '2'.
  return Object.fromEntries(found);
}

/**
 * Expects the element to begin at the first character: `<b class="x">hi</b>` gives tag 'b' and
 * inner 'hi'. Without a start tag there, the tag is empty.
 */
export function parseHtmlElement(text: string): ParsedHtmlElement {
  START.lastIndex = 0;
  const [start = '', tag = '', attributes = ''] = START.exec(text) ?? [];
  // Only a closing tag at the very end counts, so those of nested elements of the same name stay
  // in `inner`. If it is absent, `inner` runs to the end of the text.
  const end = new RegExp(`</${escapeRegExp(tag)}\\s*>$`, 'i').exec(text)?.index ?? text.length;
  return {
    tag: tag.toLowerCase(),
    attributes: parseHtmlAttributes(attributes),
    inner: text.slice(start.length, Math.max(end, start.length)),
  };
}

interface Extent {
  /**
   * Offset just after the element.
   */
  end: number;
  closed: boolean;
}

export function findHtmlElementEnd(source: string, at: number): Extent | undefined {
  START.lastIndex = at;
  const [start, name, attributes] = START.exec(source) ?? [];
  if (!start || !name) return undefined;
  const from = at + start.length;
  if (/^(?:br|hr|img)$/i.test(name) || attributes?.endsWith('/')) return { end: from, closed: true };
  return extentsOf(source, name.toLowerCase()).get(at);
}

/**
 * Calls for many elements of one source share this, so each tag name is scanned once. Another
 * source replaces it.
 */
let measured = { source: '', extents: new Map<string, Map<number, Extent>>() };

/** All ends are found in one pass, which stays fast if thousands of tags are not closed. */
function extentsOf(source: string, name: string) {
  if (measured.source !== source) measured = { source, extents: new Map() };
  const known = measured.extents.get(name);
  if (known) return known;
  const extents = new Map<number, Extent>();
  measured.extents.set(name, extents);
  const starts: number[] = [];
  // Stack of start tags that still wait for a closing tag; the latest is closed first, and a
  // surplus closing tag is ignored.
  let open: number[] = [];
  for (const { 0: tag, 1: slash, index } of source.matchAll(
    new RegExp(`<(/?)${escapeRegExp(name)}(?=[\\s/>])[^<>]*>`, 'gi'),
  )) {
    if (slash) {
      const start = open.pop();
      if (start !== undefined) extents.set(start, { end: index + tag.length, closed: true });
    } else {
      // Paragraphs can't be nested.
      if (name === 'p') open = [];
      starts.push(index);
      open.push(index);
    }
  }
  // For these elements the closing tag is optional: the next element of the same kind ends them.
  const endsByItself = /^(?:p|li|td|th|tr|dd|dt)$/.test(name);
  // In `<p>a<p>b</p>`, the first paragraph ends at 4, where the second starts, and the second is
  // closed at 12. An unclosed `div` runs to the end of the source.
  for (const [i, start] of starts.entries()) {
    if (extents.has(start)) continue;
    extents.set(start, { end: (endsByItself && starts[i + 1]) || source.length, closed: false });
  }
  return extents;
}

const UNSEEN =
  /(?<!`)(`+)(?!`)[^`]+\1|<!--|<(script|style|title|template|iframe|object|svg|math|audio|canvas|select|textarea|h)(?=[\s>])[^<>]*>/gi;

/** Removes comments, scripts and other invisible elements, but not inside code. */
export function removeInvisibleHtml(source: string) {
  if (!source.includes('<')) return source;
  let seen = '';
  let from = 0;
  // Once a search for `</h>` has failed, it would fail from any later position too, so it isn't
  // repeated.
  let isForgotten = false;
  UNSEEN.lastIndex = 0;
  for (let found = UNSEEN.exec(source); found; found = UNSEEN.exec(source)) {
    const [, ticks, tag] = found;
    if (ticks) continue;
    const isHidden = tag?.toLowerCase() === 'h';
    let end =
      isHidden && isForgotten
        ? -1
        : after(tag ? new RegExp(`</${escapeRegExp(tag)}\\s*>`, 'gi') : /-->/g, source, UNSEEN.lastIndex);
    if (end < 0 && isHidden) {
      // Without a closing tag, only the text up to the next empty line is hidden, not the rest of the story.
      isForgotten = true;
      // The lookahead consumes nothing, so the empty line itself stays in the text.
      end = after(/(?=\n[ \t]*\n)/g, source, UNSEEN.lastIndex);
    }
    seen += source.slice(from, found.index);
    // Skips matches inside the removed part. Without any end, everything that follows is removed.
    from = UNSEEN.lastIndex = end < 0 ? source.length : end;
  }
  return seen + source.slice(from);
}

/**
 * Returns the offset after the next match, or -1. `search` needs the `g` flag, otherwise
 * `lastIndex` would be ignored.
 */
function after(search: RegExp, source: string, from: number) {
  search.lastIndex = from;
  return search.test(source) ? search.lastIndex : -1;
}

/**
 * The order matters, because the position gives the character code: `copy` is at index 9, so it is
 * 160 + 9 = 169.
 */
const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';

const ENTITIES: Record<string, string> = table({
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  ensp: '\u2002',
  emsp: '\u2003',
  thinsp: '\u2009',
  zwnj: '\u200c',
  zwj: '\u200d',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  sbquo: '‚',
  ldquo: '“',
  rdquo: '”',
  bdquo: '„',
  lsaquo: '‹',
  rsaquo: '›',
  dagger: '†',
  bull: '•',
  hellip: '…',
  prime: '′',
  euro: '€',
  trade: '™',
  larr: '←',
  uarr: '↑',
  rarr: '→',
  darr: '↓',
  minus: '−',
  infin: '∞',
  ne: '≠',
  le: '≤',
  ge: '≥',
  spades: '♠',
  clubs: '♣',
  hearts: '♥',
  diams: '♦',
  oelig: 'œ',
  OElig: 'Œ',
  ...Object.fromEntries(LATIN.split(' ').map((name, i) => [name, String.fromCharCode(160 + i)])),
});

/**
 * Decodes once only: `&amp;lt;` becomes `&lt;`, not `<`.
 */
export const decodeHtmlEntities = (text: string) =>
  text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|(\w+));/gi, (entity, decimal, hex, name) => {
    // Names are case-sensitive, as `Auml` and `auml` differ; an unknown one stays as written.
    if (name) return ENTITIES[name] ?? entity;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    // `String.fromCodePoint` throws above 0x10ffff, which seven decimal digits can exceed.
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
  });
