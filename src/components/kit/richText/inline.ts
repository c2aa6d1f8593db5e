/*
 * Turns inline source that mixes Markdown and HTML into groups of formatted text runs, with
 * pictures and videos between them. The source is first split into tokens, then emphasis signs are
 * paired, and finally the open formatting is tracked to build the runs. Pairing needs the whole
 * token list, because a sign is only known to be formatting once its partner is found. Formatting
 * is closed either by tag name, for HTML, or by the identity of its mark object, for Markdown.
 */
import { table } from '@/constants/table';
import { addLineBreakPoints } from '@/helpers/text/lineBreaks';
import { mergeBoxAndTextStyle, parseInlineCss } from './css';
import { decodeHtmlEntities, type HtmlAttributes, parseHtmlAttributes } from './html';
import { parsePictureElement, parseVideoLink } from './media';
import type { FormattedTextRun, InlineHtmlTag, PictureBlock, TextFormatMark, VideoBlock } from './richTextTree';

export interface InlineTextParserOptions {
  /** Closes formatting that is open at the end, because the text may still be streaming. */
  growing: boolean;
  /**
   * If true, a line break in the source becomes a space.
   */
  flowing: boolean;
  fontSize: number;
}

export function parseInlineText(
  source: string,
  options: InlineTextParserOptions,
): (FormattedTextRun[] | PictureBlock | VideoBlock)[] {
  return layRuns(pairEmphasis(tokenise(source, options), options.growing));
}

type Token = { text: string; emoji?: true } | { media: PictureBlock | VideoBlock } | Open | Close | Emphasis;
interface Open {
  open: TextFormatMark;
}
/** The end of a formatting: `close` is the name of its element, or the formatting itself. */
interface Close {
  close: InlineHtmlTag | TextFormatMark;
}
/**
 * A sign that may be formatting; `pairEmphasis` replaces it with an `Open`, a `Close` or plain
 * text.
 */
interface Emphasis {
  sign: string;
  tag: InlineHtmlTag;
  opens: boolean;
  closes: boolean;
}

/**
 * The URL may contain one level of parentheses. `(a.png =200x100)` gives width 200 and height 100;
 * anything else before the closing parenthesis, such as a title, is ignored.
 */
const ADDRESS = '\\(\\s*(?<src>(?:[^\\s()]|\\([^\\s()]*\\))+)(?:\\s+=(?<width>[\\d.]+)x(?<height>[\\d.]+))?[^()]*\\)';
/**
 * The order of the alternatives matters: escapes come first, complete code spans come before a
 * single `tick`, and `br` comes before the general `tag`.
 */
const TOKEN = new RegExp(
  [
    '\\\\(?<escaped>[!-/:-@[-`{-~])',
    '(?<ticks>`+)(?<code>[^`](?:[\\s\\S]*?[^`])?)\\k<ticks>(?!`)',
    '<code(?=[\\s>])[^<>]*>(?<html>[\\s\\S]*?)</code\\s*>',
    `!\\[(?<alt>[^[\\]]*)\\]${ADDRESS}`,
    '\\[(?<label>(?:[^[\\]\\n]|\\[[^[\\]\\n]*\\])*)\\]\\((?:[^\\s()]|\\([^()]*\\)|[ \\t])*\\)',
    '<(?<address>(?:https?:|mailto:)[^\\s<>]+)>',
    '(?<br><br(?=[\\s/>])[^<>]*>\\s*)',
    '<(?<end>/?)(?<tag>[a-z][\\w-]*)(?<attributes>(?:\\s[^<>]*)?)/?>',
    ':(?<emoji>[+-]1|100|\\d*[a-z][\\w+-]*):',
    '(?<signs>\\*+|_+|~~)',
    '(?<tick>`+)',
    // The limit of 99 avoids quadratic time for long runs of spaces.
    '(?<line>[^\\S\\n]{0,99}\\n\\s*)',
  ].join('|'),
  'gi',
);

function tokenise(source: string, options: InlineTextParserOptions): Token[] {
  const tokens: Token[] = [];
  // A copy with its own `lastIndex`, because link labels call `tokenise` again while this loop is
  // still running.
  const pattern = new RegExp(TOKEN);
  let at = 0;
  const write = (text: string) => {
    // Spaces are merged before decoding, so spaces written as entities are kept.
    if (text) tokens.push({ text: decodeHtmlEntities(text.replace(/[ \t]+/g, ' ')) });
  };
  for (let found = pattern.exec(source); found; found = pattern.exec(source)) {
    write(source.slice(at, found.index));
    at = pattern.lastIndex;
    const groups = found.groups!;
    // Compared with undefined, because a group can match an empty string, as in `[](url)`.
    const kind = KINDS.find(name => groups[name] !== undefined)!;
    // The closing backtick may still arrive, so the rest is shown as code already.
    if (kind === 'tick' && options.growing) {
      tokens.push(...marked('code', [{ text: source.slice(at) }]));
      return tokens;
    }
    tokens.push(...READERS[kind](groups[kind]!, { groups, source, index: found.index, options }));
  }
  write(source.slice(at));
  return tokens;
}

interface Found {
  groups: Record<string, string | undefined>;
  source: string;
  index: number;
  options: InlineTextParserOptions;
}

/** One parser function for each named group of the regular expression `TOKEN`. */
const READERS = {
  escaped: text => [{ text }],
  code: text => marked('code', [{ text: text.replace(/\s+/g, ' ') }]),
  html: text => marked('code', [{ text: decodeHtmlEntities(text.replace(/<[^<>]*>/g, '')) }]),
  // The named groups `alt`, `width` and `height` serve as the attributes of the picture.
  src: (src, { groups }) => media(parseVideoLink(src) ?? parsePictureElement(groups, true)),
  // The label can contain formatting of its own; the URL of the link is not kept.
  label: (text, { options }) => marked('a', tokenise(text, options)),
  address: text => marked('a', [{ text }]),
  // A `<br>` followed by a line break counts as one line break.
  br: () => [{ text: '\n' }],
  tag: readTag,
  emoji: text => [{ text: `:${text}:`, emoji: true }],
  signs: readSigns,
  tick: text => [{ text }],
  line: (_, { options }) => [{ text: options.flowing ? ' ' : '\n' }],
} satisfies Record<string, (text: string, found: Found) => Token[]>;

const KINDS = Object.keys(READERS) as (keyof typeof READERS)[];

const media = (found: PictureBlock | VideoBlock | undefined) => (found ? [{ media: found }] : []);

/**
 * Both ends share one mark object, so that closing removes exactly this mark and no other with the
 * same tag.
 */
function marked(tag: InlineHtmlTag, inside: Token[]): Token[] {
  const mark: TextFormatMark = { tag };
  return [{ open: mark }, ...inside, { close: mark }];
}

function readTag(tag: string, { groups, options }: Found): Token[] {
  const name = tag.toLowerCase();
  const attributes = parseHtmlAttributes(groups.attributes ?? '');
  if (name === 'img') return groups.end ? [] : media(parsePictureElement(attributes, false));
  const known = INLINE_ELEMENTS[name];
  // The tag disappears, but the text around it consists of separate tokens and stays.
  if (!known) return [];
  // Closes by mapped name, so `</strong>` also ends `<b>`.
  if (groups.end) return [{ close: known }];
  const style = inlineStyle(attributes, options.fontSize);
  return [{ open: { tag: known, ...(style && { style }) } }];
}

function inlineStyle({ style: css, color }: HtmlAttributes, fontSize: number) {
  const style = parseInlineCss(`${color ? `color:${color};` : ''}${css ?? ''}`, { fontSize });
  return style && mergeBoxAndTextStyle(style);
}

export const INLINE_ELEMENTS: Record<string, InlineHtmlTag> = table({
  a: 'a',
  b: 'strong',
  big: 'big',
  cite: 'em',
  code: 'code',
  del: 'del',
  em: 'em',
  font: 'span',
  i: 'em',
  ins: 'u',
  kbd: 'code',
  mark: 'mark',
  q: 'q',
  s: 'del',
  samp: 'code',
  small: 'small',
  span: 'span',
  strike: 'del',
  strong: 'strong',
  sub: 'sub',
  sup: 'sup',
  t: 't',
  tt: 'code',
  u: 'u',
});

/**
 * Three signs are two emphases, each paired on its own, so `***a** b*` works. Other lengths, such
 * as `****`, have no entry and stay text.
 */
const SIGNS: Record<string, [string, InlineHtmlTag][]> = table({
  '*': [['*', 'em']],
  '**': [['**', 'strong']],
  '***': [
    ['**', 'strong'],
    ['*', 'em'],
  ],
  _: [['_', 'em']],
  __: [['__', 'u']],
  ___: [
    ['__', 'u'],
    ['_', 'em'],
  ],
  '~~': [['~~', 'del']],
});

/** Letters and digits of scripts that separate words with spaces. */
const isLetter = (sign: string) => /\d/.test(sign) || sign.toLowerCase() !== sign.toUpperCase();

/** Emphasis must touch its text; inside a word, underscores and single opening asterisks are normal characters. */
function readSigns(signs: string, { source, index }: Found): Token[] {
  // The start and end of the source count as spaces.
  const before = source[index - 1] ?? ' ';
  const after = source[index + signs.length] ?? ' ';
  const inWord = isLetter(before) && isLetter(after);
  // `snake_case` and `2*3` open nothing, but `un**real**` does.
  const opens = /\S/.test(after) && !(inWord && (signs === '*' || signs[0] === '_'));
  // An asterisk may close inside a word: `*un*real` emphasises 'un'.
  const closes = /\S/.test(before) && !(inWord && signs[0] === '_');
  return SIGNS[signs]?.map(([sign, tag]) => ({ sign, tag, opens, closes })) ?? [{ text: signs }];
}

function pairEmphasis(tokens: Token[], growing: boolean): Token[] {
  const result = [...tokens];
  // Positions of unpaired opening signs, with a stack for each sign.
  const waiting = new Map<string, number[]>();
  tokens.forEach((token, i) => {
    if (!('sign' in token)) return;
    const openers = waiting.get(token.sign) ?? [];
    waiting.set(token.sign, openers);
    // A sign that could do both closes first, if an opener is waiting.
    const opener = token.closes ? openers.pop() : undefined;
    if (opener !== undefined) {
      const open: TextFormatMark = { tag: token.tag };
      result[opener] = { open };
      result[i] = { close: open };
    } else {
      // Stays text unless a later sign closes it.
      result[i] = { text: token.sign };
      if (token.opens) openers.push(i);
    }
  });
  if (growing) {
    // `layRuns` needs no closing token: the formatting simply lasts to the end.
    for (const i of [...waiting.values()].flat()) result[i] = { open: { tag: (tokens[i] as Emphasis).tag } };
  }
  return result;
}

/** Maximum nesting of formatting, to limit the rendering time. */
const MAX_MARKS = 24;

function layRuns(tokens: Token[]) {
  const result: (FormattedTextRun[] | PictureBlock | VideoBlock)[] = [];
  let marks: readonly TextFormatMark[] = [];
  let runs: FormattedTextRun[] = [];
  const endRuns = () => {
    // `trim` relies on this check, as it needs at least one run that isn't blank.
    if (runs.some(run => run.text.trim())) result.push(trim(runs));
    runs = [];
  };
  for (const token of tokens) {
    // `marks` is replaced, never changed in place, so runs can be compared by its identity below.
    if ('open' in token) marks = marks.length < MAX_MARKS ? [...marks, token.open] : marks;
    else if ('close' in token) {
      const { close } = token;
      // A name closes the innermost mark with that tag; marks opened inside it stay open, as in
      // `<b><i>a</b>b</i>`.
      const closed = typeof close === 'string' ? marks.findLast(mark => mark.tag === close) : close;
      marks = marks.filter(mark => mark !== closed);
    } else if ('media' in token) {
      // Only the runs end here; open formatting continues after the picture.
      endRuns();
      result.push(token.media);
    } else if ('text' in token && !marks.some(isInvisible)) {
      const last = runs.at(-1);
      // Emoji stay separate runs. Appending is possible because each run is a copy of its token.
      if (last && last.marks === marks && !last.emoji && !token.emoji) last.text += token.text;
      else runs.push({ ...token, marks });
    }
  }
  endRuns();
  return result;
}

const isInvisible = ({ style }: TextFormatMark) => style?.display === 'none';

function trim(runs: FormattedTextRun[]) {
  const shown = runs.filter(run => run.text);
  const first = shown.findIndex(run => run.text.trim());
  const last = shown.findLastIndex(run => run.text.trim());
  const kept = shown.slice(first, last + 1);
  kept[0] = { ...kept[0]!, text: kept[0]!.text.trimStart() };
  // Reads the array again, because with a single run this is the one trimmed in the line above.
  kept[kept.length - 1] = { ...kept.at(-1)!, text: kept.at(-1)!.text.trimEnd() };
  return kept.map(run => ({ ...run, text: addLineBreakPoints(run.text) }));
}
