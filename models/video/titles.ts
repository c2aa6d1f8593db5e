/*
 * Separates the text of a title from a video prompt, and paints a title over raw frames. The
 * search tries the patterns of `TOLD`, then a greeting, then a title mentioned without its text;
 * the first success decides, and the rest of the prompt is returned as the scene. Drawing is split
 * in two: layout and rendering happen once per title, and the returned function only blends the
 * finished bitmap into the frame it is given.
 */
import sharp from 'sharp';
import { drawLettering, hasLetterShape } from '../../art/lib/letters';
import { clampedEaseInOut } from './easing';

/**
 * Some words spell out both cases of their first letter, because two patterns in `TOLD` can't
 * ignore case.
 */
const NAMED =
  '(?:(?:story|book|film|movie|chapter|main|final|end|golden|white|big|bold|glowing) )?(?:[Tt]itles?|[Tt]exts?|[Cc]aptions?|[Tt]ag ?lines?|slogans?|logos?|words|lettering|credits)(?: ?cards?| ?screens?)?';
const COMES =
  '(?:appears?|appearing|fad(?:es?|ing) in|shows? up|comes? (?:up|in|on)|pops? up|is (?:shown|written|seen)|says?|saying|reads?|reading|shows?|showing|drops?|lights? up|with|of|that says|flies in)';
/**
 * Takes in the linking words before a title, so that no "and then" is left dangling when the match
 * is cut out.
 */
const JOIN =
  '(?:(?:^|[.,;:]|\\b(?:and|then|with|at the end|finally|ending|ends|add|show|put)\\b|\\bin the end\\b)\\s*){0,5}';
const QUOTED = '["“„«]([^"”“«»]{1,60})["”“»]';
const WHERE =
  '(?: (?:slowly|at the end|in the end|on (?:the )?(?:screen|top)|over it|over the (?:picture|scene)|in (?:big|golden|white|red|large|bold|glowing) (?:golden |white |red )?letters|in (?:gold|white|red|flames|fire|smoke|light|the (?:sky|dark))))*';
/**
 * Quoted titles come first. The last two patterns find unquoted titles by their capitals, so they
 * lack the `i` flag, with which `\p{Lu}` would match small letters, too.
 */
const TOLD = [
  new RegExp(
    `${JOIN}(?:the |an? |my |our |some )?${NAMED}(?:[\\s:,–-]+${COMES}){0,2}${WHERE}[\\s:,–-]*${QUOTED}(?: ${COMES})?${WHERE}`,
    'iu',
  ),
  new RegExp(`${JOIN}(?:the |my |our )?(?:${NAMED} )?${QUOTED} ${COMES}${WHERE}`, 'iu'),
  new RegExp(
    `${JOIN}(?:the |an? |my |our )?${NAMED}(?: (?:at|in) the end| is(?: called)?)?:? ((?:\\p{Lu}[\\p{L}'’]{0,20}|of|the|and|in)(?: (?:\\p{Lu}[\\p{L}'’]{0,20}|of|the|and|in)){0,7})(?: ${COMES})?${WHERE}(?=$|[.,;:])`,
    'u',
  ),
  // Matches a title that is part of the scene, as in "the title THE LAST OATH burns itself into old paper".
  new RegExp(
    `${JOIN}(?:[Tt]he |[Mm]y |[Oo]ur )?${NAMED}:? ((?:\\p{Lu}[\\p{L}'’]{0,20}|of|the|and|in)(?: (?:\\p{Lu}[\\p{L}'’]{0,20}|of|the|and|in)){0,7})(?= (?:burns?|burning|is (?:burned|burnt|carved|written)|glows?|forms?|rises?|melts?)\\b)`,
    'u',
  ),
];
const TITLE_WITHOUT_TEXT = new RegExp(
  `${JOIN}(?:the |an? |my |our )${NAMED}(?: of (?:the|my|our) (?:story|book|film))?(?: slowly)? ${COMES}${WHERE}(?=$|[.,;])`,
  'iu',
);

/**
 * Punctuation must follow the name: "the film Ash King, then the title appears" gives "Ash King".
 */
const TITLE_OF_WORK =
  /\b(?:book|novel|story|film|game|series|comic)(?:,? (?:called|named))? ["“]?((?:\p{Lu}[\p{L}'’]{0,20}|of|the|and|in|for)(?: (?:\p{Lu}[\p{L}'’]{0,20}|of|the|and|in|for)){0,6})(?=["”]?[.,:;!])/u;

const GREETING =
  /^\W*(?:(?:an?|the|some) )?(happy (?:birthday|anniversary|new year|halloween|easter|mother['’]?s day|father['’]?s day|valentine['’]?s day)|merry (?:christmas|xmas)|congratulations|welcome home|get well soon)(?: (?:video|film|movie|clip|card|wish(?:es)?|message|greeting))?(?:,? (?:for|to))?(?: (?:(?:my|our) (?:[\p{L}-]{2,12} )?)?(?:sister|brother|mother|father|mum|mom|dad|son|daughter|wife|husband|friend|cousin|aunt|uncle|grandma|grandpa|grandmother|grandfather|niece|nephew|boyfriend|girlfriend|teacher|boss))?(?:,? (?!(?:[Ww]ith|[Ii]n|[Aa]nd)\b)(\p{Lu}[\p{L}'’-]{1,14}))?[,.:;!]*(?: (?:with|and))?(?: (?:s?he|they) (?:really )?(?:loves?|likes?|adores?))?(?: |$)/iu;
/**
 * `GREETING` ignores case, so its name group can also catch a word in small letters, which must
 * not get into the title.
 */
const nameIn = (word = '') => (/^\p{Lu}/u.test(word) ? `, ${word}` : '');

/** `isUnnamed` is set if the prompt asks for a title, but doesn't give its text. */
export function separateTitleFromPrompt(prompt: string): { told: string; title?: string; isUnnamed?: boolean } {
  for (const pattern of TOLD) {
    const [whole, title = ''] = pattern.exec(prompt) ?? [];
    // A match without a single drawable letter is skipped, and the next pattern gets its chance.
    if (whole && [...title.toUpperCase()].some(hasLetterShape))
      return { told: without(prompt, whole), title: title.trim() };
  }
  // The pattern is anchored at the start, so cutting off the length of the match leaves exactly
  // the rest of the prompt.
  const [greeting, words = '', name] = GREETING.exec(prompt) ?? [];
  if (greeting)
    return {
      told: prompt.slice(greeting.length).trim() || 'a birthday cake with candles and balloons',
      title: `${words}${nameIn(name)}`,
    };
  const [unnamed] = TITLE_WITHOUT_TEXT.exec(prompt) ?? [];
  if (!unnamed) return { told: prompt };
  const title = TITLE_OF_WORK.exec(prompt)?.[1];
  return { told: without(prompt, unnamed), ...(title ? { title } : { isUnnamed: true }) };
}

/**
 * Cuts out the first occurrence and tidies the edges; a final full stop stays. "over the sunset"
 * becomes "the sunset", since the preposition has lost its verb. If nothing is left, a default
 * scene is returned, so the result is never empty.
 */
const without = (prompt: string, part: string) =>
  prompt
    .replace(part, () => ' ')
    .replace(/\s+/g, ' ')
    .replace(/^[\s.,;:–-]+|[\s,;:–-]+$/g, '')
    .replace(/^(?:over|above|on|in|before) (?=(?:the|an?) )/i, '') || 'the stars at night';

/** How long the title is visible, and how long it fades in, as shares of the video. */
const [SEEN, COMING] = [0.36, 0.1];
const [INK, LIGHT] = ['#0A0613', '#FFF6DC'];
const MAX_ROWS = 4;

export async function drawTitleOverPicture(title: string, width: number, height: number, seenFor = SEEN) {
  // Decomposing first turns "É" into "E" plus an accent, so that removing the marks keeps the
  // letter.
  const words = [...title.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase()]
    .filter(hasLetterShape)
    .join('')
    .trim()
    .split(/\s+/);
  // Characters per row: a title of 32 characters gets 20 in a wide picture, but about 10.7 in a
  // tall or square one.
  const max = Math.max(10, title.length / (width > height ? 1.6 : 3));
  const rows = words.reduce<string[]>((list, word) => {
    const last = list.at(-1);
    // Once there are `MAX_ROWS` rows, further words extend the last one, however long it gets; the
    // scale below makes up for it.
    if (last !== undefined && (`${last} ${word}`.length <= max || list.length === MAX_ROWS))
      list[list.length - 1] = `${last} ${word}`;
    else list.push(word);
    return list;
  }, []);
  const widest = Math.max(...rows.map(row => drawLettering(row, INK).width));
  // The strictest limit wins: 80% of the width, half the height for all rows at 52 units each, or
  // a cap for short titles. At a height of 90, one row could be scaled by 0.87, but the cap allows
  // 0.45.
  const size = Math.min((0.8 * width) / widest, (0.5 * height) / (rows.length * 52), height / 200);
  const top = height / 2 - (rows.length * 52 * size) / 2;
  const drawn = rows.map((row, i) => {
    const x = width / 2 - (drawLettering(row, INK).width * size) / 2;
    // The order matters: the thick dark strokes lie below the thin light ones and form their
    // outline.
    const letters = [drawLettering(row, INK, { weight: 12 }), drawLettering(row, LIGHT, { weight: 6 })];
    return `<g transform="translate(${x} ${top + i * 52 * size}) scale(${size})">${letters.map(one => one.drawing).join('')}</g>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawn.join('')}</svg>`;
  const letters = await sharp(Buffer.from(svg)).ensureAlpha().raw().toBuffer();
  // Changes `frame` in place. It must have three bytes per pixel and the size given above, while
  // the bitmap has four, hence the two counters. `part` is the position in the video from 0 to 1;
  // by default the title fades in from 0.64 to 0.74.
  return (frame: Buffer, part: number) => {
    const seen = clampedEaseInOut((part - 1 + seenFor) / COMING);
    if (!seen) return;
    for (let at = 0, to = 0; at < letters.length; at += 4, to += 3) {
      const cover = (letters[at + 3]! / 255) * seen;
      for (let c = 0; c < 3; c++) {
        // The whole picture gets darker, not only the part below the letters: at full strength,
        // 200 becomes 110.
        const dark = frame[to + c]! * (1 - 0.45 * seen);
        frame[to + c] = dark + (letters[at + c]! - dark) * cover;
      }
    }
  };
}
