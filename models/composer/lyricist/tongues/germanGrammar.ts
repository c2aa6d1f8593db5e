/**
 * Recognises German verb forms by spelling alone, using two word lists and patterns, and rebuilds
 * sentences around them. One path moves a clause-final verb behind its subject:
 * buildGermanMainClause has the verb split, and a split counts only if the remaining stem itself
 * passes the verb tests. The other path turns an "er/sie/es" sentence into "du", changing the verb
 * first and then possessives and reflexives, and gives up with undefined when the verb form can't
 * be derived.
 */
const setOf = (words: string) => new Set(words.split(/\s+/).filter(Boolean));

const IRREGULAR =
  setOf(`ist war hat wird kann muss will mag darf soll weiß ging kam sah fand gab blieb starb sang trank schlief
  lief rief ließ hielt fiel saß stand lag las schrieb zog verlor vergaß verließ fuhr trug wusch schlug half traf nahm sprach
  brach flog bot schob aß bekam begann gewann verschwand bin habe möchte liebe vermisse würde sollte wurde sind haben`);
const VERB_LIKE_WORDS =
  setOf(`nicht oft fast jetzt sonst selbst laut bunt alt kalt gut seit mit zuletzt erst längst meist leicht nett
  schlecht recht echt weit breit fest satt dort samt statt heut damit somit acht insgesamt verrückt verliebt bekannt beliebt
  berühmt hart dicht zart sanft bereit nackt exakt perfekt direkt komplett violett rot tot spät überhaupt wohnhaft zuerst hat's
  nachts nebst geheimnisvoll unbekannt vielleicht umsonst angst beste bitte heute gute`);

/**
 * Nouns drop out through their capital letter, and an empty word fails the same test. The "ge"
 * pattern rejects participles such as "gesagt" and "aufgemacht", which also end in "t"; real verbs
 * of that shape, such as "gehört", are let back in by the last pattern.
 */
export const isSingularGermanVerb = (word = '') =>
  /^\p{Ll}/u.test(word) &&
  !VERB_LIKE_WORDS.has(word) &&
  (IRREGULAR.has(word) ||
    (/(?:t|te)$/.test(word) && !/^(?:ge|\p{L}{2,4}ge)\p{L}{2,}t$/u.test(word)) ||
    /^ge(?:hört|fällt|winnt|nießt|lingt|steht|raten|ht)$|^gibt$/.test(word));
/** Whether a word can be a plural verb. The form is the same as the infinitive, so the subject must be plural, too. */
export const isPluralGermanVerb = (word = '') =>
  /^\p{Ll}{2,}(?:en|ern|eln)$/u.test(word) &&
  (/^ge(?:b|h|winn|nieß|hör|fall)en$/.test(word) || !/^(?:ge\p{L}+en)$/u.test(word)) &&
  !/^(?:morgen|gegen|neben|zwischen|eben|oben|unten|hinten|\p{L}*einen|keinen|meinen|seinen|ihren|unseren|allen|vielen|wegen|zusammen|selten)$/u.test(
    word,
  );

/**
 * Alternatives are tried from left to right, so longer prefixes must precede shorter ones:
 * "zurückkommt" has to give "zurück" + "kommt", not "zu" + "rückkommt".
 */
const PREFIX =
  /^(zurück|zusammen|weiter|vorbei|kennen|herum|hinunter|durch|runter|heim|fest|fern|teil|hoch|raus|rein|nach|weg|los|auf|aus|bei|ein|her|hin|mit|vor|ab|an|um|zu)(\p{L}{3,})$/u;
/**
 * Beginnings of verbs that only look prefixed. Without this list, "antwortet" would be split into
 * "an" and "twortet", which passes as a verb because of its final "t".
 */
const WHOLE =
  /^(?:antwort|ankert|angelt|arbeit|umarm|unter|überleg|beiß|einig|zuck|zünd|zupf|zahl|zeig|zeichn|ernt|erinner|herrsch|hinkt|ärger|atmet|achtet|altert|ab(?:er|end)|miaut|hint|durchsucht|durchquert|umgibt|umkreist|nacht)/;

function splitSeparableVerb(verb: string): [string, string] {
  const [, prefix = '', stem = ''] = WHOLE.test(verb) ? [] : (PREFIX.exec(verb) ?? []);
  // An empty prefix means that the verb stays whole. "einschläft" gives ["schläft", "ein"].
  return prefix && /^[^aeiouäöü]*[aeiouäöü]/.test(stem) && isVerbish(stem) ? [stem, prefix] : [verb, ''];
}
const isVerbish = (stem: string) => isSingularGermanVerb(stem) || isPluralGermanVerb(stem);

/** Builds a main clause: "immer meine Socken klaut" becomes "er klaut immer meine Socken". */
export function buildGermanMainClause(subject: string, words: readonly string[]): string {
  const [verb, prefix] = splitSeparableVerb(words.at(-1)!);
  // The prefix goes to the end: "jeden Abend einschläft" becomes "er schläft jeden Abend ein". The
  // filter drops an empty prefix, which would leave a trailing space.
  return [subject, verb, ...words.slice(0, -1), prefix].filter(Boolean).join(' ');
}

/**
 * Looked up before the spelling rules, which would leave "ist" unchanged and find no form for
 * "ging".
 */
const TO_YOU = new Map(
  Object.entries({
    ist: 'bist',
    war: 'warst',
    hat: 'hast',
    hatte: 'hattest',
    wird: 'wirst',
    wurde: 'wurdest',
    kann: 'kannst',
    muss: 'musst',
    will: 'willst',
    mag: 'magst',
    darf: 'darfst',
    soll: 'sollst',
    weiß: 'weißt',
    möchte: 'möchtest',
    ging: 'gingst',
    kam: 'kamst',
    sah: 'sahst',
    gab: 'gabst',
    blieb: 'bliebst',
    starb: 'starbst',
    sang: 'sangst',
    trank: 'trankst',
    schlief: 'schliefst',
    lief: 'liefst',
    rief: 'riefst',
    fiel: 'fielst',
    lag: 'lagst',
    schrieb: 'schriebst',
    zog: 'zogst',
    verlor: 'verlorst',
    fuhr: 'fuhrst',
    trug: 'trugst',
    half: 'halfst',
    nahm: 'nahmst',
    sprach: 'sprachst',
    flog: 'flogst',
  }),
);

export function germanVerbToSecondPerson(verb: string): string | undefined {
  if (TO_YOU.has(verb)) return TO_YOU.get(verb);
  if (/te$/.test(verb)) return `${verb}st`;
  if (!/t$/.test(verb)) return undefined;
  const stem = verb.slice(0, -1);
  // After an s sound only "t" is added, so "tanzt" serves both persons, while "macht" becomes
  // "machst".
  return /(?:s|ß|z|x)$/.test(stem) ? verb : `${stem}st`;
}

/** Returns undefined if the result would be unreliable. */
export function germanSentenceToSecondPerson(sentence: string): string | undefined {
  const [subject = '', verb = '', ...rest] = sentence.split(' ');
  const yours = germanVerbToSecondPerson(verb);
  // Plural "sie" is rejected through its verb: "singen" has no entry and no final "t".
  if (!/^(?:er|sie|es)$/i.test(subject) || !yours) return undefined;
  return `du ${yours} ${germanPossessivesToSecondPerson(rest.join(' '))}`.trim();
}

/**
 * A possessive must be followed by another word, so a final infinitive "sein" survives. The "dir"
 * rule must run before the last one, which turns each remaining "sich" into "dich": "sich die
 * Hände" needs "dir".
 */
export const germanPossessivesToSecondPerson = (text: string) =>
  text
    .replace(/\b(?:sein|ihr)(e[nmrs]?)?(?= \p{L})/gu, (_, end = '') => `dein${end}`)
    .replace(/\bsich (?=\p{Lu}|(?:die|den|das|einen|eine|ein|viel|keine?) )/gu, 'dir ')
    .replace(/\bsich\b/g, 'dich');
