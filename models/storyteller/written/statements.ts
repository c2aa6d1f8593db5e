import { upperFirst } from '../../language/pronouns';
import { splitSentencesKeepingMarkup } from '../../language/sentences';
import { isLivingBeing, isVerb } from '../reading';
import { baseFormOfPresentVerb } from './grammaticalPerson';

/** One sentence by the author, with its heading or label: "Floor 1", "Secret". */
export interface Statement {
  text: string;
  label?: string;
  /** Emphasized text before it, in a section that already has a heading: "**Drop the Gate.** The Rafts live." */
  lead?: string;
  /** Sentences of the same paragraph have the same number. */
  block: number;
  isItem?: true;
}

const LONGEST_LABEL = 5;
const isLabel = (text: string) =>
  text.split(/\s+/).length <= LONGEST_LABEL &&
  !/["“”{}]|\b(?:is|are|was|were|has|have|says?|asks?|knows?)\b/i.test(text);

const parts =
  'setting|world|places?|locations?|where|time|background|backstory|lore|context|premise|people|characters?|cast|who is who|npcs?|suspects?|clues?|secrets?|twists?|truth|the truth|plot|story|the story|events?|what happens|scenes?|chapters?|rules?|tone|style|mood|notes?|goals?|objectives?|the goal|beginning|start|opening|middle|ends?|the end|endings?|possible endings|how (?:it|this|the story) (?:(?:can|could|may|might) )?ends?|the decision|decisions?|finale|conclusion|mechanics|instructions?|guidelines?|reminders?';
const isPart = new RegExp(`^(?:${parts})$`, 'iu');
const beginsWithPart = new RegExp(`^(${parts})(?:\\.| [-–—]+) (?=[\\p{Lu}“])`, 'iu');

const LONGEST_HEADING = 6;
/** In words: maximum length of a heading above a list, such as "What you can find by looking or asking:". */
const LONGEST_LEAD = 14;
/** Remarks that mark a section as secret. */
const kept =
  /\b(?:not to be (?:told|shown|revealed)|(?:don|do no)[’']?t (?:tell|show|reveal|say)|do not (?:tell|show|reveal|say)|never (?:tell|reveal)|hidden|secret)\b/i;
const isLoud = (text: string) => /\p{Lu}{2}/u.test(text) && !/\p{Ll}/u.test(text);

/** Removes the symbols around a heading: "== The mill ==". Undefined if they are missing on one side. */
function unframed(text: string): string | undefined {
  const isSign = (at: number) => '=~-[]*_ '.includes(text[at] ?? 'x');
  let [from, to] = [0, text.length];
  while (isSign(from)) from++;
  while (to > from && isSign(to - 1)) to--;
  return from > 0 && to < text.length && text[from - 1] !== '-' ? text.slice(from, to) : undefined;
}

/**
 * Finds a heading on its own line ("PLACES", "Secrets.", "== The mill ==") or at the beginning of a line ("PLACES. A
 * round hall").
 */
function headingIn(line: string, areAllLoud: boolean): { name: string; rest: string } | undefined {
  const text = line.trim();
  const framed = unframed(text);
  const bare = (framed ?? text).replace(/(?<![\s.:–—-])[\s.:–—-]+$/, '').trim();
  const isShort = bare !== '' && bare.split(/\s+/).length <= LONGEST_HEADING;
  if (isShort && (framed || isPart.test(bare) || (!areAllLoud && isLoud(bare) && !/[!?,“”"]/.test(text))))
    return { name: bare, rest: '' };
  // Examples: "SECRET, not to be told before noon: Ann did it", "WHO COMES (let it happen). Bert comes."
  const [remarked = '', loud = '', remark = ''] =
    (areAllLoud ? null : /^(\p{Lu}[\p{Lu}\d’' ]{2,60})(?:, | \()([^.:()]{3,120})(?:\)?[.:](?= |$)|\)$)/u.exec(text)) ??
    [];
  if (loud && isLoud(loud))
    return { name: kept.test(remark) ? `${loud} (secret)` : loud, rest: text.slice(remarked.length) };
  const [begun = '', name = ''] =
    beginsWithPart.exec(text) ??
    (areAllLoud ? [] : (/^(\p{Lu}[\p{Lu}\d’' ]{2,40})(?:\.| [-–—]+) (?=\p{Lu}[\p{Ll} ’]|\{|“)/u.exec(text) ?? []));
  return name ? { name, rest: text.slice(begun.length) } : undefined;
}

/**
 * Emphasized text at the beginning of a line is its label: "**What he knows:** everything", "1. *Down.* Black water".
 */
function leadIn(line: string): { lead: string; rest: string } | undefined {
  const [, sign = '', lead = '', colon = '', rest = ''] =
    /^\s*(?:(?:[-•–+]|\d+[.)])\s+)?(\*\*|__|\*)([^*_\n“"!?]{2,80}?)\1(:?)\s+(\S.*)$/u.exec(line) ?? [];
  const bare = lead.replace(/[.:]$/, '');
  const isSet = colon !== '' || bare !== lead;
  return sign && isSet && /^[\p{Lu}\d]/u.test(bare) ? { lead: bare, rest } : undefined;
}

const hasty: [RegExp, string][] = [
  [/\b(?:he or she|she or he|he\/she|s\/he)\b/g, 'they'],
  [/\b(?:his or her|her or his|his\/her)\b/g, 'their'],
  [/(?<=\b(?:do|does|did|is|are|was|were|has|have|had|ca|wo|could|would|should))nt\b/gi, 'n’t'],
  [/(?<=\b(?:I|you|they|we))(?=(?:ve|re|ll)\b)(?!(?<=\bwe)(?:re|ll)|(?<=\bi)ll)/gi, '’'],
  [/\bim\b/g, 'I’m'],
  [/(?<=\bs?he)s\b/gi, '’s'],
  [
    /(?<=\b(?:he|she|that|what|there|who))s\b(?= (?:a|an|the|not|been|going|in|on|too|very|so|got|always|never|just)\b)/gi,
    '’s',
  ],
  [
    /\bits\b(?= (?:a|an|the|not|been|going|too|very|so|just|only|like|all|about|warm|cold|dark|hot|safe|easy|hard|better|true|late|raining|snowing|because|there|here|in|on|his|her|my|your|their)\b)/g,
    'it’s',
  ],
  [/(?<=^|[.!?] )Its\b(?= (?:a|an|the|not|been|going|too|very|so|just|like|all|about)\b)/g, 'It’s'],
];

/** The text in brackets is a secret: "He carries a stone and doesn’t tell why (Ilse gave it to him)". */
const bracketed =
  /,? (?:and|but) (?:doesn’t|does not|never|won’t|will not) (?:tells?|says?)(?: anybody| anyone| you)? (?:why|where|what for) \(([^)]+)\)\.?/giu;

/** Some authors write without capital letters. */
const readable = (text: string) =>
  hasty
    .reduce((all, [said, meant]) => all.replace(said, () => meant), toTypographicQuotes(text))
    .replace(bracketed, '. Secret: $1.')
    .replace(/(?<=\p{L}{3}[.!?] )\p{Ll}/gu, letter => letter.toUpperCase());

/** Character lists in a machine-readable format: `Age("23") Likes("tea" + "rain")`. */
const listed = /(?<!\p{L})(\p{L}[\p{L} _]{0,30})\((\s*(?:["“][^"”\n]{0,300}["”][\s+]*){1,40})\)/gu;

/** Removes the period in "Mr. Hale", which would look like the end of a sentence. */
export const removeTitlePeriods = (text: string) => text.replace(/\b(Mr|Mrs|Ms|Dr|St|Prof|Sgt|Capt|Lt)\.(?= )/g, '$1');

const plain = (text: string) =>
  removeTitlePeriods(text)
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

/** Replaces plain quotation marks by typographic ones. */
export const toTypographicQuotes = (text: string) =>
  text
    .replaceAll("'", '’')
    .replace(/"([^"\n]*)"/g, '“$1”')
    .replace(/"/g, '“')
    .replaceAll('...', '…');

const finished = (sentence: string) => (/[.!?…”]$/.test(sentence) ? sentence : `${sentence.replace(/[,;:]$/, '')}.`);

/** In characters: maximum length of a plot that is read. */
const MOST = 60_000;
/** In characters: longer sentences are cut. */
const LONGEST = 700;

/** Splits the text into lines. Very long lines and words are divided, to limit the work of the patterns. */
const linesIn = (text: string) =>
  text
    .slice(0, MOST)
    .replace(/\S{80}(?=\S)/g, '$& ')
    .split('\n')
    .flatMap(line => line.match(/.{1,1500}(?:\s|$)|.{1,1500}/g) ?? ['']);

const numberedPart =
  /^(?:chapter|scene|act|part|episode|level|stage|step) (?:\d+|[ivx]+|one|two|three|four|five|six|seven|eight|nine|ten)$/i;

const ofEnds = /\bend(?:s|ings?)?\b/;

/** Sections about scenes, secrets and endings keep their own labels. */
const isKept = (name: string, section: string) =>
  /scene|event|happens|plot|story|ending/i.test(section) ||
  /secret|truth|ending|rule|goal|act|chapter|day|night|part/i.test(name);

const isSomebody = (word: string) =>
  isLivingBeing(word) || /(?:er|or|ist|ian|man|woman|ess|smith|keeper|boss|thief|spy)$/.test(word);

/** Turns a label and its text into a sentence: "Vera: smuggler", "Tobias: the cabin boy, saw something". */
export function labelToSentence(name: string, text: string): string {
  const [first = ''] = text.split(/[ ,.]/);
  if (/^(?:He|She|They|It|“)/.test(text) || text.startsWith(name)) return text;
  const does = (verb: string) =>
    /^(?:wants|needs|claims|seems|says)$/i.test(verb) ||
    (isVerb(baseFormOfPresentVerb(verb.toLowerCase())) && /s$/.test(verb));
  if (does(first) || /^(?:is|was|has|had|will|can|must|never|always|saw|knew)$/i.test(first))
    return `${name} ${lowercaseFirstLetter(text)}`;
  // "A pistol in her belt" is a possession, not a description of her.
  if (/^an? [^.,]+ (?:in|on|round|around|over) (?:his|her|their) /iu.test(text))
    return `${name} has ${lowercaseFirstLetter(text)}`;
  const [, who = text, doing = ''] =
    /^([^.]+?), ((?:saw|heard|knows?|has|is|was|wants|keeps|hides|loves|hates|owes|runs) .+)$/isu.exec(text) ?? [];
  const article =
    /^(?:An?|The|His|Her|In|From|\d|Very|Too)\b/i.test(who) || !isSomebody(who.split(/[ ,]/)[0]!.toLowerCase())
      ? ''
      : 'a ';
  return `${name} is ${article}${lowercaseFirstLetter(who)}${doing ? `. ${name} ${doing}` : ''}`;
}
export const lowercaseFirstLetter = (text: string) =>
  text.replace(/^\p{Lu}(?=\p{Ll})/u, letter => letter.toLowerCase());

export const closed = (text: string) => (/[.!?…”]$/.test(text) ? text : `${text}.`);

/** "Outside: the frost" becomes "Outside is the frost". */
function joinedTo(name: string, text: string): string {
  if (/^(?:\d+|two|three|four|five|six|seven|some|many) /i.test(name))
    return `There are ${name.toLowerCase()}: ${lower(text)}`;
  return /[^s]s$/.test(name) && !/^\p{Lu}/u.test(name) ? `${name}: ${lower(text)}` : labelToSentence(name, text);
}
const lower = (text: string) => text.replace(/^(?:The|An?|One|In|On|At|His|Her|Its)\b/, word => word.toLowerCase());

/** Splits an author's text into sentences. With `isSorted = false`, headings stay part of their sentences. */
export function splitAuthorText(written: string | null | undefined, isSorted = true): Statement[] {
  const all: Statement[] = [];
  /** A heading applies to everything after it, a label only to its paragraph. */
  let section: string | undefined;
  let label: string | undefined;
  let isInLine = false;
  /** The previous heading, which applies again after a list with a heading of its own. */
  let above: { section?: string } | undefined;
  let block = 0;
  const areAllLoud = isLoud((written ?? '').slice(0, MOST));
  const begin = (heading: string) => {
    section = heading.toLowerCase();
    label = section;
    block++;
  };
  const lines = linesIn(written ?? '').flatMap(
    (row): (string | { heading: string } | { lead: string; rest: string })[] => {
      // Asterisks mark emphasis, or the item of a list if only one stands at the beginning.
      const line = row.replace(/^(\s{0,20})\*\s/, '$1- ');
      const led = isSorted ? leadIn(line) : undefined;
      if (led) return [{ ...led, rest: plain(led.rest) }];
      const heading = isSorted ? headingIn(line, areAllLoud) : undefined;
      if (!heading) return plain(line).split('\n');
      return [{ heading: heading.name }, ...(heading.rest ? plain(heading.rest).split('\n') : [])];
    },
  );
  for (const line of lines) {
    if (typeof line !== 'string' && 'lead' in line) {
      const isPlace = section !== undefined && !isPart.test(line.lead);
      label = isPlace ? section : line.lead.toLowerCase();
      isInLine = !isPlace;
      block++;
      for (const text of splitSentencesKeepingMarkup(readable(line.rest)))
        all.push({
          text: upperFirst(finished(text.slice(0, LONGEST))),
          label,
          ...(isPlace && { lead: line.lead }),
          block,
        });
      continue;
    }
    if (typeof line !== 'string') {
      begin(line.heading);
      continue;
    }
    const isBullet = /^\s*(?:[-•–+]|\d+[.)])\s/.test(line);
    const isHeading = /^\s*#/.test(line);
    // A label applies to the text in its line, or else to the list below it.
    if (isInLine && !isBullet) label = section;
    isInLine = false;
    const bare = line.replace(/^\s*(?:[-•–+#>]+|\d+[.)])\s*/, '');
    const text = timed(isSorted && (isBullet || ofEnds.test(section ?? '')) ? asCondition(bare) : bare)
      // Example: "Silas Crane - first mate"
      .replace(/^(\p{Lu}[\p{L}’'.]*(?: \p{Lu}[\p{L}’'.]*){0,3}) [-–—] (?=\p{L})/u, '$1: ')
      .trim();
    if (!text) {
      block++;
      if (above && all.some(one => one.label === section)) {
        section = above.section;
        label = section;
        above = undefined;
      }
      if (all.some(one => one.label === label)) label = section;
      continue;
    }
    const [, name = '', rest = ''] = /^([^:.!?]{2,40}):(?!\/\/|\d)\s*(.*)$/.exec(text) ?? [];
    const isNamed = isSorted && name !== '' && isLabel(name);
    if (isHeading) {
      begin(name || text);
      continue;
    }
    // The heading applies only to the list directly below it.
    if (
      isSorted &&
      /[^:]:$/.test(text) &&
      !isNamed &&
      text.split(' ').length <= LONGEST_LEAD &&
      !/[“”.!?]/.test(text)
    ) {
      above = { section };
      begin(text.slice(0, -1));
      continue;
    }
    // "Chapter 1: Arrival" is a heading.
    if (isNamed && numberedPart.test(name) && rest.split(' ').length < 6 && !/[.!?]$/.test(rest)) {
      begin(name);
      continue;
    }
    if (isNamed && !rest) {
      label = name.toLowerCase();
      block++;
      continue;
    }
    if (isNamed) {
      label = name.toLowerCase();
      isInLine = true;
      block++;
    } else if (isBullet || section !== undefined) block++;
    const whole = readable(isNamed ? rest : text);
    // Example: "Good: the ship is saved", below "Endings"
    if (isNamed && section !== undefined && /\bend(?:s|ings?)?\b/.test(section) && !/\bend/i.test(name))
      label = `${name.toLowerCase()} ending`;
    // "Outside: the frost" below "Setting" belongs to that section.
    const isInSection = isNamed && section !== undefined && !isPart.test(name) && !isKept(name, section);
    const sentences = splitSentencesKeepingMarkup(whole);
    if (isInSection) {
      label = section;
      sentences[0] = joinedTo(name, sentences[0] ?? '');
    }
    for (const sentence of sentences) {
      const [, own = '', more = ''] = /^([\p{L} ]{3,20}): (\p{L}.{8,})$/su.exec(sentence) ?? [];
      const isOwn = isSorted && own !== '' && isLabel(own);
      const isOfSection = isOwn && section !== undefined && !isPart.test(own) && !isKept(own, section);
      if (isOwn && !isOfSection) {
        label = own.toLowerCase();
        block++;
      }
      const text = isOfSection ? joinedTo(own, more) : isOwn ? more : sentence;
      all.push({
        text: upperFirst(finished(text.slice(0, LONGEST))),
        label,
        block,
        ...(isBullet && { isItem: true as const }),
      });
    }
  }
  return all;
}

/** "7 pm - The guests arrive" is an event at seven. */
const timed = (line: string) =>
  line.replace(
    /^(\d{1,2}[:.]\d\d(?: ?(?:am|pm))?|\d{1,2} ?(?:am|pm|o[’']clock)|noon|midnight|midday|dawn|dusk)\s*[-–—:]\s+(The|An?|Some\p{L}*|You|They)?(?=[ \p{L}])/iu,
    (_, hour: string, first?: string) => `At ${hour.toLowerCase()} ${first?.toLowerCase() ?? ''}`,
  );

/**
 * Turns an action and its result into a condition: "The player lights the lamp: the ship is saved", "Health reaches 0:
 * you die".
 */
const asCondition = (line: string) =>
  line
    .replace(
      /^(?:the )?(?:player|user|\{\{user\}\}|you) ((?!(?:are|is|have|has|can|must|will|may|plays?|starts?|finds?)\b)\p{L}+ [^:.!?]{2,90}): (?=\p{L})/iu,
      (_, does: string) => `If the player ${does}, `,
    )
    .replace(
      /^(\p{Lu}\p{L}+ (?:reaches|hits|drops to|falls to|gets to) \d+): (?=\p{L})/u,
      (_, limit: string) => `If ${limit}, `,
    );

/** Splits "Jules is 28, a vet, loves dogs" into three sentences. */
export function splitEnumeration(one: Statement): Statement[] {
  const [, who = '', rest = ''] =
    /^(He|She|They|It|\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)?) is ([^.:]+)\.$/u.exec(one.text) ?? [];
  const items = rest.split(/, (?:and )?/);
  const isDone = (item: string) => {
    const [verb = ''] = item.split(' ');
    return (
      /^\p{Ll}{3,}s$/u.test(verb) &&
      verb !== baseFormOfPresentVerb(verb) &&
      isVerb(baseFormOfPresentVerb(verb)) &&
      item.includes(' ')
    );
  };
  if (items.length < 2 || !items.slice(1).some(isDone)) return [one];
  const said: string[] = [];
  for (const item of items) {
    if (said.length === 0 || isDone(item) || isDone(said.at(-1)!)) said.push(item);
    else said[said.length - 1] += `, ${item}`;
  }
  return said.map(item => ({ ...one, text: `${who} ${isDone(item) ? '' : 'is '}${item}.` }));
}

/** Whether the line is a sentence, not only a name. */
export const hasVerb = (text: string) =>
  /\b(?:is|are|was|were|has|have|had|can|must|will|does|do)\b/.test(text) ||
  text
    .split(' ')
    .slice(1)
    .some(word => /^\p{Ll}+s$/u.test(word) && isVerb(word)) ||
  /^You\b/.test(text);
