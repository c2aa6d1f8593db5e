import { upperFirst } from '../../language/pronouns';
import { splitSentencesKeepingMarkup } from '../../language/sentences';

/** One sentence by the author, with the heading or label that it stands under: "secrets", "chapter 1". */
export interface StoryTextSentence {
  text: string;
  label: string;
  /** Sentences of the same line have the same number. */
  block: number;
  /** It stands in a list. */
  isItem: boolean;
}

const MAX_TEXT_LENGTH = 60_000;
const MAX_SENTENCE_CHARACTERS = 700;
const MAX_LABEL_WORDS = 9;

export const toTypographicQuotes = (text: string) =>
  text
    .replaceAll("'", '’')
    .replace(/"([^"\n]*)"/g, '“$1”')
    .replace(/"/g, '“')
    .replaceAll('...', '…');

/** Stands for the period in "Mr. Hale" or "3 a.m.", which would look like the end of a sentence. */
const ABBREVIATED = '\u2024';
const keepAbbreviations = (text: string) =>
  text.replace(/\b(Mr|Mrs|Ms|Dr|St|Prof|Sgt|Capt|Lt)\.(?= )|\b([ap]\.m)\.(?= )/g, (short: string) =>
    short.replace(/\.$/, ABBREVIATED),
  );

/** Character lists in a machine-readable format: `Age("23") Likes("tea" + "rain")`. */
const listed = /(?<!\p{L})(\p{L}[\p{L} _]{0,30})\((\s*(?:["“][^"”\n]{0,300}["”][\s+]*){1,40})\)/gu;

const plain = (text: string) =>
  toTypographicQuotes(keepAbbreviations(text.replace(/<br\s*\/?>|<\/(?:p|li|h\d|div)>/gi, '\n')))
    .replace(/<[^<>\n]*>/g, '')
    // Some authors write without capital letters.
    .replace(/(?<=\p{L}{3}[.!?] )\p{Ll}/gu, letter => letter.toUpperCase())
    .replace(
      listed,
      (_, name: string, values: string) => `\n${name.trim()}: ${values.replace(/[“”+]+/g, ' ').trim()}\n`,
    )
    .replace(/^\s*\[|\]\s*$/gm, '');

const isLoud = (text: string) => /\p{Lu}{3}/u.test(text) && !/\p{Ll}/u.test(text);

const numbered =
  /^(?:chapter|scene|act|part|day|night|episode) (?:\d+|[ivx]+|one|two|three|four|five|six|seven|eight|nine|ten)\b[^.!?]{0,60}$/i;

/**
 * Returns the text of a heading, in any of these forms: "# Places", "**Places**", "== Places ==", "PLACES", "Places:".
 */
function headingIn(line: string): string | undefined {
  const [, framed, titled] =
    /^(?:#+|\*\*|__|==+|--+)\s*([^*_=]{2,80}?)\s*(?:\*\*|__|==+|--+)?:?$|^([^:.!?“]{2,90}):$/u.exec(line) ?? [];
  if (numbered.test(line)) return line.split(':')[0];
  return framed ?? titled ?? (isLoud(line) && !/[!?,“]/.test(line) && line.length < 60 ? line : undefined);
}

/** Separates a label from the text after it: "Secrets: Odo did it", "**Age:** 40", "PLACES. A round hall". */
function labelIn(line: string): { label: string; rest: string } | undefined {
  const [, loud = '', remark = '', after = ''] =
    /^(\p{Lu}[\p{Lu}\d’' ]{2,60})((?:, | \()[^.:()]{3,120}\)?)?(?:[.:]| [-–—]) (.+)$/su.exec(line) ?? [];
  if (loud && isLoud(loud)) return { label: `${loud}${remark}`, rest: after };
  const [, name = '', rest = ''] = /^([^:.!?“”]{2,80}?)(?::| [-–—])\s+(.+)$/su.exec(line.replace(/\*\*|__/g, '')) ?? [];
  const isShort = name !== '' && name.split(' ').length <= MAX_LABEL_WORDS;
  return isShort && !/\d$|\b(?:is|are|was|were|has|have|had|says?|asks?)\b|,/.test(name)
    ? { label: name, rest }
    : undefined;
}

export const splitTextIntoSentences = (text: string) =>
  splitSentencesKeepingMarkup(keepAbbreviations(text)).map(one => one.replaceAll(ABBREVIATED, '.'));

export function splitAuthorText(written: string | null | undefined): StoryTextSentence[] {
  const all: StoryTextSentence[] = [];
  let heading = '';
  /** A heading such as "Places:" applies only to the paragraph below it, other headings until the next heading. */
  let isBrief = false;
  let block = 0;
  const text = plain((written ?? '').slice(0, MAX_TEXT_LENGTH).replace(/\S{80}(?=\S)/g, '$& '));
  const isAllLoud = isLoud(text);
  for (const row of text.split('\n').flatMap(line => line.match(/.{1,1500}(?:\s|$)|.{1,1500}/g) ?? [''])) {
    const line = row.trim();
    block++;
    if (!line && isBrief && all.at(-1)?.label === heading) heading = '';
    if (!line) continue;
    const found = isAllLoud ? undefined : headingIn(line);
    if (found) {
      heading = found.toLowerCase();
      isBrief = line.endsWith(':');
      continue;
    }
    const bare = line.replace(/^(?:[-•–+*>]|\d+[.)])\s+/, '');
    const { label = '', rest = bare } = (isAllLoud ? undefined : labelIn(bare)) ?? {};
    let own = label;
    for (const sentence of splitTextIntoSentences(rest)) {
      // A sentence can have a label of its own: "She keeps bees. Secret: she put salt in the jam."
      const [, name = '', secret = ''] = /^(\p{Lu}[\p{L}. ]+) has a secret: (?:he|she) (.+)$/u.exec(sentence) ?? [];
      const inner = isAllLoud ? undefined : secret ? { label: 'secret', rest: `${name} ${secret}` } : labelIn(sentence);
      const isShort = inner !== undefined && inner.label.split(' ').length < 4;
      if (isShort) own = inner.label;
      const cut = upperFirst(
        (isShort ? inner.rest : sentence)
          .replace(/[*`]+|(?<!\w)_+|_+(?!\w)/g, '')
          .trim()
          .slice(0, MAX_SENTENCE_CHARACTERS),
      );
      if (!cut) continue;
      all.push({
        text: /[.!?…”)]$/.test(cut) ? cut : `${cut.replace(/[,;:]$/, '')}.`,
        label: [heading, own.toLowerCase()].filter(Boolean).join(': '),
        block,
        isItem: bare !== line,
      });
    }
  }
  return all;
}
