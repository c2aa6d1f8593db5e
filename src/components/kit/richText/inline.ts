import { asTextStyle, readCss } from './css';
import { type Attributes, decode, readAttributes } from './html';
import { readPicture, readVideoLink } from './media';
import type { InlineTag, Mark, Picture, Run, Video } from './tree';

export interface InlineOptions {
  /** What is still open at the end closes there: the rest of the text may be on its way. */
  growing: boolean;
  flowing: boolean;
  fontSize: number;
}

/** The letters of a paragraph, and the pictures and videos that interrupt them. */
export function readInline(source: string, options: InlineOptions): (Run[] | Picture | Video)[] {
  return layRuns(pairEmphasis(tokenise(source, options), options.growing));
}

type Token = { text: string; emoji?: true } | { media: Picture | Video } | Open | Close | Emphasis;
interface Open {
  open: Mark;
}
/** Closes the newest open mark of the element, or the one named. */
interface Close {
  close: InlineTag | Mark;
}
interface Emphasis {
  sign: string;
  tag: InlineTag;
  opens: boolean;
  closes: boolean;
}

const ADDRESS = '\\(\\s*(?<src>(?:[^\\s()]|\\([^\\s()]*\\))+)(?:\\s+=(?<width>[\\d.]+)x(?<height>[\\d.]+))?[^()]*\\)';
const TOKEN = new RegExp(
  [
    '\\\\(?<escaped>[!-/:-@[-`{-~])',
    '(?<ticks>`+)(?<code>[^`](?:[\\s\\S]*?[^`])?)\\k<ticks>(?!`)',
    '<code(?=[\\s>])[^<>]*>(?<html>[\\s\\S]*?)</code\\s*>',
    `!\\[(?<alt>[^\\]]*)\\]${ADDRESS}`,
    '\\[(?<label>(?:[^[\\]\\n]|\\[[^[\\]\\n]*\\])*)\\]\\((?:[^\\s()]|\\([^()]*\\)|[ \\t])*\\)',
    '<(?<address>(?:https?:|mailto:)[^\\s<>]+)>',
    '<(?<end>/?)(?<tag>[a-z][\\w-]*)(?<attributes>(?:\\s[^<>]*)?)/?>',
    ':(?<emoji>[+-]1|100|\\d*[a-z][\\w+-]*):',
    '(?<signs>\\*+|_+|~~)',
    '(?<tick>`+)',
    '(?<line>\\s*\\n\\s*)',
  ].join('|'),
  'gi',
);

function tokenise(source: string, options: InlineOptions): Token[] {
  const tokens: Token[] = [];
  const pattern = new RegExp(TOKEN);
  let from = 0;
  let isNewLine = false;
  const write = (text: string) => {
    if (text) tokens.push({ text: decode(text.replace(/[ \t]+/g, ' ')) });
  };
  for (let found = pattern.exec(source); found; found = pattern.exec(source)) {
    const { index, 0: all, groups = {} } = found;
    if (index > from) isNewLine = false;
    write(source.slice(from, index));
    from = pattern.lastIndex;
    if (groups.line) {
      // A written line break and the end of the line behind it are one.
      if (!isNewLine) tokens.push({ text: options.flowing ? ' ' : '\n' });
      continue;
    }
    isNewLine = groups.tag?.toLowerCase() === 'br';
    if (isNewLine) tokens.push({ text: '\n' });
    else if (groups.escaped) tokens.push({ text: groups.escaped });
    else if (groups.code) tokens.push(...marked('code', [{ text: groups.code.replace(/\s+/g, ' ') }]));
    else if (groups.html !== undefined) tokens.push(...marked('code', [{ text: decode(withoutTags(groups.html)) }]));
    else if (groups.src) tokens.push(...media(readVideoLink(groups.src) ?? readPicture(groups, true)));
    else if (groups.label !== undefined) tokens.push(...marked('a', tokenise(groups.label, options)));
    else if (groups.address) tokens.push(...marked('a', [{ text: groups.address }]));
    else if (groups.tag) tokens.push(...readTag(groups as unknown as FoundTag, options));
    else if (groups.emoji) tokens.push({ text: all, emoji: true });
    else if (groups.signs) tokens.push(...readSigns(source, index, groups.signs));
    else if (groups.tick && options.growing) {
      from = pattern.lastIndex = source.length;
      tokens.push(...marked('code', [{ text: source.slice(index + groups.tick.length) }]));
    } else write(all);
  }
  write(source.slice(from));
  return tokens;
}

const withoutTags = (text: string) => text.replace(/<[^<>]*>/g, '');
const media = (found: Picture | Video | undefined) => (found ? [{ media: found }] : []);

function marked(tag: InlineTag, inside: Token[]): Token[] {
  const mark: Mark = { tag };
  return [{ open: mark }, ...inside, { close: mark }];
}

type FoundTag = Record<'end' | 'tag' | 'attributes', string>;

function readTag({ end, tag, attributes }: FoundTag, { fontSize }: InlineOptions): Token[] {
  const name = tag.toLowerCase();
  const known = INLINE_ELEMENTS[name];
  if (name === 'img') return end ? [] : media(readPicture(readAttributes(attributes), false));
  if (!known) return [];
  if (end) return [{ close: known }];
  const style = inlineStyle(readAttributes(attributes), fontSize);
  return [{ open: { tag: known, ...(style && { style }) } }];
}

function inlineStyle({ style: css, color }: Attributes, fontSize: number) {
  const style = readCss(`${color ? `color:${color};` : ''}${css ?? ''}`, { fontSize });
  return style && asTextStyle(style);
}

/** The elements within a line, and what they are here. */
export const INLINE_ELEMENTS: Record<string, InlineTag> = {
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
};

const SIGNS: Record<string, [string, InlineTag][]> = {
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
};

/** Of a script that parts its words. */
const isLetter = (sign: string) => /\d/.test(sign) || sign.toLowerCase() !== sign.toUpperCase();

/** Emphasis hugs its text. Inside a word, underscores are only letters, and so is a single star that would open there. */
function readSigns(source: string, at: number, signs: string): Token[] {
  const before = source[at - 1] ?? ' ';
  const after = source[at + signs.length] ?? ' ';
  const inWord = isLetter(before) && isLetter(after);
  const opens = /\S/.test(after) && !(inWord && (signs === '*' || signs[0] === '_'));
  const closes = /\S/.test(before) && !(inWord && signs[0] === '_');
  return SIGNS[signs]?.map(([sign, tag]) => ({ sign, tag, opens, closes })) ?? [{ text: signs }];
}

/** Turns the signs of emphasis that belong together into marks, and the others into letters. */
function pairEmphasis(tokens: Token[], growing: boolean): Token[] {
  const result = [...tokens];
  const waiting = new Map<string, number[]>();
  tokens.forEach((token, i) => {
    if (!('sign' in token)) return;
    const openers = waiting.get(token.sign) ?? [];
    waiting.set(token.sign, openers);
    const opener = token.closes ? openers.pop() : undefined;
    if (opener !== undefined) {
      const open: Mark = { tag: token.tag };
      result[opener] = { open };
      result[i] = { close: open };
    } else {
      result[i] = { text: token.sign };
      if (token.opens) openers.push(i);
    }
  });
  if (growing) {
    for (const i of [...waiting.values()].flat()) result[i] = { open: { tag: (tokens[i] as Emphasis).tag } };
  }
  return result;
}

function layRuns(tokens: Token[]) {
  const result: (Run[] | Picture | Video)[] = [];
  let marks: readonly Mark[] = [];
  let runs: Run[] = [];
  const endRuns = () => {
    if (runs.some(run => run.text.trim())) result.push(trim(runs));
    runs = [];
  };
  for (const token of tokens) {
    if ('open' in token) marks = [...marks, token.open];
    else if ('close' in token) {
      const { close } = token;
      const closed = typeof close === 'string' ? marks.findLast(mark => mark.tag === close) : close;
      marks = marks.filter(mark => mark !== closed);
    } else if ('media' in token) {
      endRuns();
      result.push(token.media);
    } else if ('text' in token && !marks.some(isInvisible)) {
      const last = runs.at(-1);
      if (last && last.marks === marks && !last.emoji && !token.emoji) last.text += token.text;
      else runs.push({ ...token, marks });
    }
  }
  endRuns();
  return result;
}

const isInvisible = ({ style }: Mark) => style?.display === 'none';

function trim(runs: Run[]) {
  const shown = runs.filter(run => run.text);
  const first = shown.findIndex(run => run.text.trim());
  const last = shown.findLastIndex(run => run.text.trim());
  const kept = shown.slice(first, last + 1);
  kept[0] = { ...kept[0]!, text: kept[0]!.text.trimStart() };
  kept[kept.length - 1] = { ...kept.at(-1)!, text: kept.at(-1)!.text.trimEnd() };
  return kept;
}
