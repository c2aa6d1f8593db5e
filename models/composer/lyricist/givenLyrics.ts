/*
 * Finds words in the prompt that must be sung exactly as written, and arranges lines into a whole
 * song. `extractGivenLyrics` looks for quoted text first and for an unquoted chorus second, and
 * returns the prompt without the words it took. `splitIntoSingableLines` turns such text into
 * lines, and `buildSongFromLines` repeats or divides lines to fill all sections.
 */
import { capitalizeLine, removeFinalPunctuation } from './lines';
import { isMusicWord } from './musicWords';

/** Text that the user wants sung word for word. */
interface Given {
  chorus?: string[];
  /** The song contains only the user's text, without additional lines. */
  isOnly: boolean;
  /** Rest of the prompt, without the text that will be sung. */
  prompt: string;
}

/** Matches text in single quotes, such as 'the night is not over', but not apostrophes. */
const SINGLE = /(?<![\p{L}\d])['‘‚]((?:[^'‘’"\n]|(?<=\p{L})['’](?=\p{L})){3,300})['’‘](?![\p{L}\d])/gu;
const INTRODUCES_SUNG_QUOTE =
  /\b(?:chorus|hook|refrain|lines?|lyrics?|words?|repeats?|repeating|sings?|singing|chants?|shouts?|estribillo|letra|palabras|repite|paroles|mots|répète|worte|zeile|text|refrain)\b[^"“”„«».;\n]{0,40}["“„«]([^"“”„«»]{3,300})["”“»]/iu;
const ALLOWS_NO_OTHER_TEXT =
  /\b(?:just|only|nothing but|nur|solo|sólo|solamente|únicamente|juste|seulement|uniquement)\b[^"“”„«».;\n]{0,40}["“„«]([^"“”„«»]{3,300})["”“»]/iu;
const ALONE =
  /["”»],?;? ?(?:and )?(?:nothing else|that's (?:it|all)|no other (?:words|lyrics)|over and over|sonst nichts|nada más|rien d'autre)/iu;
const CHORUS_WITHOUT_QUOTES =
  /(?:^|[.,;!?\n] ?)(?:the )?(?:chorus|refrain|hook|estribillo)(?: is| goes)?: ?([^".;\n]{6,200})/iu;
const DESCRIBES_CHORUS =
  /^(?:about|of|where|when|how|with|by|sung|he|she|they|everyone|everybody|all|something|on|über|sobre|sur)\b/i;
/**
 * A quote after such words is a title or a name, so it isn't sung.
 */
const INTRODUCES_NAME =
  /\b(?:called|named|titled|title|word for|heißt|namens|llamad[oa]|appelée?)\b[^"“„«]{0,12}["“„«]/iu;

/**
 * Single quotes become double quotes first, since the later patterns don't know them. "Only"
 * before a quote or "nothing else" after it takes precedence over a plain introduction.
 */
export function extractGivenLyrics(wish: string): Given {
  const prompt = wish.replace(SINGLE, (_, words: string) => `"${words}"`);
  const only =
    ALLOWS_NO_OTHER_TEXT.exec(prompt) ?? (ALONE.test(prompt) ? /["“„«]([^"“”„«»]{3,300})["”“»]/u.exec(prompt) : null);
  const quoted = only ?? INTRODUCES_SUNG_QUOTE.exec(prompt);
  if (quoted && !INTRODUCES_NAME.test(quoted[0]))
    return {
      chorus: splitIntoSingableLines(quoted[1]!),
      isOnly: Boolean(only) && !/\b(?:chorus|hook|refrain)\b/i.test(quoted[0]),
      prompt: `${prompt
        .slice(0, quoted.index)
        .trimEnd()
        .replace(/(?:,? (?:and|with|und|y|et))?(?: the)?$/i, '')}. ${prompt.slice(quoted.index + quoted[0].length)}`,
    };
  const plain = CHORUS_WITHOUT_QUOTES.exec(prompt);
  const words = plain?.[1]?.trim() ?? '';
  // Without quotes, the text could be a description, so it needs at least three words and one that
  // isn't a music word.
  if (plain && words.split(' ').length > 2 && !DESCRIBES_CHORUS.test(words) && !words.split(' ').every(isMusicWord))
    return {
      chorus: splitIntoSingableLines(words),
      isOnly: false,
      prompt: `${prompt.slice(0, plain.index)}. ${prompt.slice(plain.index + plain[0].length)}`,
    };
  return { isOnly: false, prompt };
}

function splitIntoSingableLines(text: string) {
  const lines: string[] = [];
  for (const part of text.split(/\s{0,99}(?:\n|\/|(?<=[,.;!?])\s)\s*/).filter(Boolean)) {
    const last = lines.at(-1);
    // Joins a short part to a line that ends in a comma, as long as the result stays under 42
    // characters.
    if (last !== undefined && /,$/.test(last) && `${last} ${part}`.length < 42)
      lines[lines.length - 1] = `${last} ${part}`;
    else lines.push(part);
  }
  return lines.map(line => capitalizeLine(removeFinalPunctuation(line.trim()))).filter(Boolean);
}

/**
 * Needs at least one line: with none, `4 / lines.length` is infinite. One or two lines are
 * repeated to make a refrain of four; seven are split into verses of four and three.
 */
export function buildSongFromLines(
  lines: readonly string[],
  [verse, chorus, bridge]: readonly [string, string, string],
) {
  const all = (times: number) => Array.from({ length: times }, () => lines).flat();
  const half = Math.ceil(lines.length / 2);
  const verses = lines.length > 5 ? [lines.slice(0, half), lines.slice(half)] : [all(lines.length > 2 ? 1 : 2), all(2)];
  const refrain = lines.length > 5 ? lines.slice(0, 4) : all(lines.length > 2 ? 1 : 4 / lines.length);
  return [
    [verse, verses[0]!],
    [chorus, refrain],
    [verse, verses[1]!],
    [chorus, refrain],
    [bridge, lines.slice(0, 1)],
    [chorus, refrain],
  ]
    .map(([name, sung]) => [`[${name as string}]`, ...(sung as string[])].join('\n'))
    .join('\n\n');
}
