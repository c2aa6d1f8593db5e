import { sentencesIn } from '../../language/sentences';

/** One sentence that an author has written, and what stood before it: "Floor 1", "Secret". */
export interface Statement {
  text: string;
  label?: string;
  /** Lines that belong together have the same number. */
  block: number;
}

const LONGEST_LABEL = 5;
const isLabel = (text: string) =>
  text.split(/\s+/).length <= LONGEST_LABEL &&
  !/["“”{}]|\b(?:is|are|was|were|has|have|says?|asks?|knows?)\b/i.test(text);

/** Apostrophes that somebody in a hurry leaves out. */
const hasty: [RegExp, string][] = [
  [/(?<=\b(?:do|does|did|is|are|was|were|has|have|had|ca|wo|could|would|should))nt\b/gi, 'n’t'],
  [/(?<=\b(?:I|you|they|we))(?=(?:ve|re|ll)\b)(?!(?<=\bwe)(?:re|ll)|(?<=\bi)ll)/gi, '’'],
  [/\bim\b/g, 'I’m'],
  [
    /(?<=\b(?:he|she|that|what|there|who))s\b(?= (?:a|an|the|not|been|going|in|on|too|very|so|got|always|never|just)\b)/gi,
    '’s',
  ],
  [/\bits\b(?= (?:a|an|the|not|been|going|too|very|so|just|like|all|about)\b)/g, 'it’s'],
  [/(?<=^|[.!?] )Its\b(?= (?:a|an|the|not|been|going|too|very|so|just|like|all|about)\b)/g, 'It’s'],
];

/** Lists as some write them for machines: `Age("23") Likes("tea" + "rain")`. */
const listed = /(?<!\p{L})(\p{L}[\p{L} _]{0,30})\((\s*(?:["“][^"”\n]{0,300}["”][\s+]*){1,40})\)/gu;

/** "Mr. Hale" ends no sentence. */
export const withoutStops = (text: string) => text.replace(/\b(Mr|Mrs|Ms|Dr|St|Prof|Sgt|Capt|Lt)\.(?= )/g, '$1');

const plain = (text: string) =>
  withoutStops(text)
    .replace(/<br\s*\/?>|<\/(?:p|li|h\d|div)>/gi, '\n')
    .replace(/<[^<>\n]*>/g, '')
    .replace(listed, (_, name: string, values: string) => {
      const all = [...values.matchAll(/["“]([^"”]*)["”]/g)].map(([, value]) => value!.trim());
      return `\n${name.trim()}: ${all.join(', ')}\n`;
    })
    .replace(/^\s*\[|\]\s*$/gm, '')
    .replace(/[*_`]+/g, '')
    .replace(/^\((.*)\)$|(?<=[.!?] )\(([^()]*[.!?])\)/gm, '$1$2')
    .replaceAll("'", '’');

/** Plain quotation marks as they are printed. */
export const printed = (text: string) =>
  text
    .replaceAll("'", '’')
    .replace(/"([^"\n]*)"/g, '“$1”')
    .replace(/"/g, '“')
    .replaceAll('...', '…');

const finished = (sentence: string) => (/[.!?…”]$/.test(sentence) ? sentence : `${sentence.replace(/[,;:]$/, '')}.`);
const upper = (text: string) => text.replace(/^\p{Ll}/u, letter => letter.toUpperCase());

/** Nobody plays more of a plot than this in one story, and nobody waits for it to be read. */
const MOST = 60_000;
/** A sentence that never ends is cut. */
const LONGEST = 700;

/** Lines as they are read: one without an end is taken apart where it can be, and so is a word without one. */
const linesIn = (text: string) =>
  text
    .slice(0, MOST)
    .replace(/\S{80}(?=\S)/g, '$& ')
    .split('\n')
    .flatMap(line => line.match(/.{1,1500}(?:\s|$)|.{1,1500}/g) ?? ['']);

/** What an author has written, sentence by sentence. Where nothing has to be sorted, headings stay in their sentences. */
export function statementsOf(written: string | null | undefined, isSorted = true): Statement[] {
  const all: Statement[] = [];
  let label: string | undefined;
  let block = 0;
  for (const line of linesIn(written ?? '').flatMap(line => plain(line).split('\n'))) {
    const isBullet = /^\s*(?:[-•–+]|\d+[.)])\s/.test(line);
    const isHeading = /^\s*#/.test(line);
    const text = line.replace(/^\s*(?:[-•–+#>]+|\d+[.)])\s*/, '').trim();
    if (!text) {
      block++;
      // A heading goes for the paragraphs below it, a label for its own.
      if (!all.some(one => one.label === label)) continue;
      label = undefined;
      continue;
    }
    const [, name = '', rest = ''] = /^([^:.!?]{2,40}):(?!\/\/|\d)\s*(.*)$/.exec(text) ?? [];
    const isNamed = isSorted && name !== '' && isLabel(name);
    if (isHeading || (isNamed && !rest)) {
      label = (name || text).toLowerCase();
      block++;
      continue;
    }
    if (isNamed) {
      label = name.toLowerCase();
      block++;
    } else if (isBullet) block++;
    // Some write all in small letters.
    const whole = hasty
      .reduce((all, [said, meant]) => all.replace(said, () => meant), printed(isNamed ? rest : text))
      .replace(/(?<=\p{L}{3}[.!?] )\p{Ll}/gu, letter => letter.toUpperCase());
    for (const sentence of sentencesIn(whole)) {
      const [, own = '', more = ''] = /^([\p{L} ]{3,20}): (\p{L}.{8,})$/su.exec(sentence) ?? [];
      const isOwn = isSorted && own !== '' && isLabel(own);
      if (isOwn) {
        label = own.toLowerCase();
        block++;
      }
      all.push({ text: upper(finished((isOwn ? more : sentence).slice(0, LONGEST))), label, block });
    }
  }
  return all;
}
