/*
 * Recognises what a German clause does and retells the player's own actions in the second person.
 * The patterns split messages, mark questions, proposals and requests, and sort verbs into kinds
 * of action. Narration finds "ich", conjugates the verb after it, swaps the pronouns and restores
 * capitals. Requests for permission take another path, because their verb is an infinitive at the
 * end. Clauses that don't suit these steps give undefined instead of a sentence.
 */
import { table } from '../../../../kit/table';
import { upperFirst } from '../../../language/pronouns';
import type { SentencePatterns } from './sentencePatterns';

/**
 * Looked up by the verb as typed, then without its final "e", so one stem serves both "nehme" and
 * "nehm". The whole word has to match, which is why "zerbrech" is listed beside "brech".
 */
const irregularDuForms: Record<string, string> = table({
  hab: 'hast',
  habe: 'hast',
  bin: 'bist',
  will: 'willst',
  kann: 'kannst',
  muss: 'musst',
  darf: 'darfst',
  weiß: 'weißt',
  werd: 'wirst',
  nehm: 'nimmst',
  geb: 'gibst',
  les: 'liest',
  seh: 'siehst',
  ess: 'isst',
  werf: 'wirfst',
  halt: 'hältst',
  lass: 'lässt',
  fall: 'fällst',
  schlaf: 'schläfst',
  lauf: 'läufst',
  trag: 'trägst',
  fahr: 'fährst',
  brech: 'brichst',
  zerbrech: 'zerbrichst',
  sprech: 'sprichst',
  helf: 'hilfst',
  tret: 'trittst',
  treff: 'triffst',
  stehl: 'stiehlst',
  grab: 'gräbst',
  schlag: 'schlägst',
  wasch: 'wäschst',
  tu: 'tust',
  lad: 'lädst',
  verlass: 'verlässt',
  vergess: 'vergisst',
  fang: 'fängst',
  blas: 'bläst',
  stoß: 'stößt',
});

/**
 * Expects a first-person form or a bare stem in lower case. Irregular forms are tried before the
 * spelling rules.
 */
function ofYou(verb: string): string {
  const stem = verb.replace(/e$/, '');
  if (irregularDuForms[verb] ?? irregularDuForms[stem]) return (irregularDuForms[verb] ?? irregularDuForms[stem])!;
  // Stems such as "wart" and "öffn" need an "e" to be pronounceable: "wartest", "öffnest". After
  // "l", "r", "h" or a doubled consonant they don't: "lernst", "wohnst", "kommst".
  if (/(?:[td]|[^lrh][mn])$/.test(stem) && !/(?:mm|nn)$/.test(stem)) return `${stem}est`;
  // Verbs with "-eln" lose an "e" in the first person: "ich sammle" becomes "du sammelst".
  if (/[^aeiouäöü]l$/.test(stem) && /e$/.test(verb)) return `${stem.slice(0, -1)}elst`;
  // After an "s" sound the ending loses its own "s": "sitze" becomes "sitzt".
  return /(?:s|ß|z|x)$/.test(stem) ? `${stem}t` : `${stem}st`;
}

/**
 * Searched in lower case, so the polite "Sie" comes out as "sie": "Ich frage Sie" becomes "Du
 * fragst sie", now about the character instead of to them.
 */
const persons: Record<string, string> = table({
  mich: 'dich',
  mir: 'dir',
  uns: 'euch',
  sie: 'sie',
  ihnen: 'ihr',
  selbst: 'selbst',
  selber: 'selbst',
});

const article =
  /^(?:der|die|das|den|dem|des|ein|eine|einen|einem|einer|mein\p{L}*|dein\p{L}*|sein\p{L}*|ihr\p{L}*|kein\p{L}*|diese\p{L}*|im|am|zum|zur|vom|beim|ins|ans|alle|zwei|drei)$/u;
/**
 * Words that end a noun phrase. In "die tür auf" the search stops before "auf", so "tür" gets the
 * capital.
 */
const small =
  /^(?:und|oder|aber|auf|in|an|aus|unter|über|hinter|vor|neben|zwischen|mit|von|zu|nach|für|durch|um|bei|weg|ab|hoch|runter|rein|raus|auf|zurück|her|hin|mal|nur|doch|jetzt|dann|noch|schon|ganz|sehr|so|wieder|nicht|dir|dich|du|ihm|ihn|ihr|ihnen|sie|es|er|fest|los|weiter|herum|hinein|heraus|hinaus|allein|leise|schnell|vorsichtig|langsam|kurz|lieber|auch|selbst|zu|als|wie|dass|ob|damit|bis)$/;

/**
 * Takes the last of up to three words after an article as the noun: "die alte lampe" becomes "die
 * alte Lampe". Nouns without an article stay as typed, unless the lookup knows them as names.
 */
function capitalizeGermanNouns(words: string[], findNameSpelling: (word: string) => string | undefined): string[] {
  const written = [...words];
  for (let at = 0; at < words.length; at++) {
    if (!article.test(words[at]!.toLowerCase())) continue;
    let last = at;
    while (last + 1 < words.length && !small.test(words[last + 1]!) && !article.test(words[last + 1]!) && last - at < 3)
      last++;
    // An article with nothing suitable after it, such as "ihr" used as a pronoun, changes nothing.
    if (last > at) written[last] = upperFirst(written[last]!);
  }
  return written.map(word => findNameSpelling(word.toLowerCase()) ?? word);
}

const LONGEST = 14;
/**
 * Prefixes that move to the end of the sentence. At least four letters must follow, so "herzen"
 * isn't split after "her".
 */
const apart =
  /^(an|ab|auf|aus|ein|zu|weg|hin|her|mit|um|vor|nach|zurück|hoch|runter|rein|raus|fest|herunter|hinein|heraus)(?=\p{L}{4,})/u;

/** Turns a request for permission into the action: "Darf ich Platz nehmen?" becomes "Du nimmst Platz." */
function allowed(words: string[], findNameSpelling: (word: string) => string | undefined): string | undefined {
  const base = words.at(-1)?.toLowerCase() ?? '';
  // Without an infinitive at the end there is no action to tell, as in "Darf ich das?"
  if (!/(?:en|ern|eln|tun)$/.test(base) || words.length > LONGEST) return undefined;
  const [prefix = ''] = apart.exec(base) ?? [];
  const rest = words
    .slice(0, -1)
    .filter(word => !/^(?:bitte|mal|vielleicht)$/i.test(word))
    .map(word => persons[word.toLowerCase()] ?? word.replace(/^mein/i, 'dein').replace(/^Ihr(?=e?[mnrs]?$)/, 'ihr'));
  // "Kann ich die tür aufmachen?" arrives here as the prefix "auf", the stem "mach" and the rest
  // "die tür", and becomes "Du machst die Tür auf." An empty prefix is filtered out, or a space
  // would precede the full stop.
  return `Du ${[ofYou(base.slice(prefix.length).replace(/e?n$/, '')), ...capitalizeGermanNouns(rest, findNameSpelling), prefix].filter(Boolean).join(' ')}.`;
}

/**
 * The order of the deeds settles overlaps: "haue ab" is leaving, although "hau" alone also stands
 * among the verbs that hurt.
 */
export const germanSentencePatterns: SentencePatterns = {
  clauses:
    /(?<=[.!?…])\s+|[;\n()]+|(?:,\s+|(?<![\s,])\s+)(?:und|dann|aber)\s+(?=ich\b)|,\s+(?=(?:ich|mich|das|weil|komm|gib|du|sie|er|wer|was|wo|warum|wie|kann|können|hast|haben|bist|sind)\b)/i,
  joined: /(?<!\s)\s+und\s+(?=(?:\p{L}+e?)\b)/iu,
  own: /^(?:(?:ok|okay|gut|also|dann|na gut|und|nee|nein|ja|nö),? )*ich\b/i,
  asks: /\?\s*$|^(?:wer|was|wo|wann|warum|wieso|wie|welche\p{L}*|woher|wohin|wem|wen)\b/iu,
  proposes: /^(?:kann|darf|soll|könnte|dürfte) ich\b|^(?:können|sollen|wollen) wir\b/i,
  bids: /^(?:bitte )?(?:komm|gib|geh|hör|sag|zeig|hilf|wart|setz|bleib|nimm|mach|lass|halt|sing|spiel|bring|hol|erzähl)\p{L}*\b(?! ich)|^(?:kannst|könntest|würdest) du\b|^(?:können|könnten|würden) sie\b/iu,
  refuses: /^(?:nein|nee|nö|niemals|keins?)\b|\bich (?:\p{L}+ ){1,4}nicht\b/iu,
  deeds: [
    ['left', /geh\p{L}{0,3} (?:nach hause|heim|weg)|hau\p{L}{0,3} ab|verlass|reise ab/u],
    ['given', /\b(?:geb|gib|schenk|reich|biet)/],
    [
      'held',
      /umarm|küss|streichel|tröst|\bdrück|\bhelf|\bhalt\p{L}* (?:\p{L}+ )?(?:seine|ihre|deine|emils|mathildas)? ?hand/u,
    ],
    ['hurt', /\b(?:schlag|hau|tret|schubs|stoß|box|ohrfeig|kneif)/],
    ['broken', /\b(?:werf|schmei|zerreiß|reiß|verbrenn|zünd|zerbrech|brech|zerschlag|kipp|schütt|spuck)/],
    ['taken', /\b(?:nehm|greif|pack|steck|klau|stehl|heb|schnapp|hol)/],
    ['eaten', /\b(?:ess|trink|beiß|probier|schluck)/],
    ['looked', /\b(?:guck|schau|seh|such|hör|lausch|les|riech|zähl|untersuch|betracht)/],
    ['gone', /\b(?:geh|lauf|renn|kletter|steig|kriech|versteck|folg|spring|komm)/],
    ['played', /\b(?:sing|tanz|pfeif|lach|wink|spiel|summ|klatsch|tu so)/],
    ['rested', /\b(?:wart|sitz|setz|schlaf|leg mich|steh|schweig)/],
    [
      'made',
      /\b(?:mal|zeichn|schreib|bau|reparier|zieh|stell|leg|klemm|öffn|mach|schließ|dreh|putz|kauf|bezahl|schraub|verkauf|näh|koch)/,
    ],
  ],
  // "Ich nehme jetzt meine Lampe" loses its filler word and becomes "Du nimmst deine Lampe." A
  // proposal with "wir" has no "ich" and so gets no narration.
  narrate(clause, findNameSpelling) {
    const words = clause.match(/[\p{L}\d-]+/gu) ?? [];
    const at = words.findIndex(word => /^ich$/i.test(word));
    const isAllowed = /^(?:darf|kann|soll|könnte|dürfte)$/i.test(words[at - 1] ?? '');
    // Has to come before the verb is read, since the word after "ich" isn't the verb in "Darf ich
    // Platz nehmen?"
    if (isAllowed) return allowed(words.slice(at + 1), findNameSpelling);
    const verb = words[at + 1]?.toLowerCase();
    if (at < 0 || !verb || words.length > LONGEST || /^(?:ich|nicht)$/.test(verb)) return undefined;
    const rest = words
      .slice(at + 2)
      .filter(word => !/^(?:halt|eben|mal|einfach|jetzt|dann|doch|ja|nämlich)$/i.test(word));
    // A second subject or a subordinate clause would need more than swapped pronouns. This must be
    // tested before the swap, which itself turns "mich" and "mir" into "dich" and "dir".
    if (rest.some(word => /^(?:ich|du|dass|weil|wenn|ob|dich|dir)$/i.test(word))) return undefined;
    const turned = rest.map(word => {
      const plain = persons[word.toLowerCase()];
      if (plain) return plain;
      return word
        .replace(/^mein/i, 'dein')
        .replace(/^Ihr(?=e?[mnrs]?$)/, 'ihr')
        .replace(/^'?n(?:e|en)?$/i, 'eine');
    });
    return `Du ${[ofYou(verb), ...capitalizeGermanNouns(turned, findNameSpelling)].join(' ')}.`;
  },
};
