/*
 * Reads German messages in two ways: by a table of tell-tale patterns, and by turning a short
 * sentence round so that an answer can take it up. The table is for a caller that tries it from
 * the top on text in small letters, while `slotsOf` needs the message as typed, because "Sie" and
 * "sie" mean different people. It takes the last sentence or clause and tries it as a deed told
 * with "ich", then as a question. Both ways swap the persons and put the verb at the end, where a
 * German infinitive phrase or subordinate clause has it.
 */
import type { Slot } from '../slots';
import type { Signs } from './signs';

/**
 * Narrow rows stand above wide ones. "du bist schön" would be 'speech' by its first word if
 * 'praise' came later, and "ich bin müde" would be 'do' if 'speech' did not come before that last
 * row, which accepts "ich" with nearly any word.
 */
export const signs: Signs = [
  ['greet', /^(?:hallo|hi|hey|guten (?:tag|morgen|abend)|moin|servus|grüß)/],
  ['bye', /^(?:tschüss|auf wiedersehen|ciao|gute nacht|bis (?:bald|morgen))/],
  ['thank', /\b(?:danke|vielen dank)\b/],
  ['sorry', /\b(?:entschuldig\w*|tut mir leid|verzeih\w*|sorry)\b/],
  [
    'insult',
    /\b(?:idiot\w*|blöd\w*|dumm\w*|hässlich|komisch|verrückt|doof|spinnst|halt die klappe|halt's maul|scheiß\w*|arsch\w*)\b/,
  ],
  ['praise', /\b(?:sie sind|du bist|ihr seid) .{0,20}(?:schön|toll|klug|nett|lieb|mutig|wunderbar|großartig|süß)\b/],
  ['bored', /\b(?:langweilig|egal|weiter|na und)\b[.! ]*$/],
  [
    'confused',
    /^(?:was|hä|wie bitte|hilfe)[?!. ]*$|\b(?:verstehe (?:ich )?nicht|was (?:soll|kann) ich (?:tun|machen))\b/,
  ],
  [
    'question',
    /\?\s*$|^(?:wer|was|wo|wann|warum|wieso|wie|welche\w*|woher|wohin|kann|kannst|können|hast|haben|bist|sind|ist)\b/,
  ],
  ['refuse', /^(?:nein|nee|niemals|nie|ich (?:will|werde|kann|mag) (?:das )?nicht)\b/],
  ['agree', /^(?:ja|gut|klar|okay|ok|einverstanden|gern|na gut|natürlich)\b/],
  ['leave', /\b(?:gehe? (?:nach hause|weg|fort|heim)|haue ab|verlasse)\b/],
  ['fight', /\b(?:schlage|trete|töte|greife .{0,60} an|schieße|ohrfeige|boxe)\b/],
  ['embrace', /\b(?:umarme|küsse|halte (?:seine|ihre) hand)\b/],
  ['wait', /\b(?:warte|schweige|sage nichts)\b/],
  ['perform', /^ich (?:singe|tanze|pfeife|summe|jongliere)\b/],
  [
    'speech',
    /^(?:ich (?:bin|habe|war|hatte|mag|liebe|hasse|glaube|denke|weiß|finde|wohne|arbeite|komme)|mein\w*|du|sie|er|es|wir|das)\b/,
  ],
  ['do', /^(?:ich|wir) \w+/],
];

/** What a verb is called in "ich bin" and what in "Sie sind"; the others follow a rule. */
const irregular: Record<string, [base: string, polite: string]> = {
  bin: ['sein', 'sind'],
  habe: ['haben', 'haben'],
  kann: ['können', 'können'],
  muss: ['müssen', 'müssen'],
  will: ['wollen', 'wollen'],
  soll: ['sollen', 'sollen'],
  darf: ['dürfen', 'dürfen'],
  mag: ['mögen', 'mögen'],
  weiß: ['wissen', 'wissen'],
  tue: ['tun', 'tun'],
  war: ['sein', 'waren'],
};
/**
 * Rebuilds the infinitive from the "ich" form. "sammle" gets its lost "e" back as "sammeln", but
 * "hole" and "stelle" have a vowel or a second "l" before "le" and just take "n". "klettere"
 * becomes "klettern", while "leere" is kept out by its double "e" and becomes "leeren".
 */
const baseOf = (verb: string) =>
  irregular[verb]?.[0] ??
  (/[^aeioulh]le$/.test(verb)
    ? `${verb.slice(0, -2)}eln`
    : /[^e]ere$/.test(verb)
      ? `${verb.slice(0, -1)}n`
      : `${verb}n`);

/** "bist" and "sind" as whoever was asked says them of themselves. */
const ownForms: Record<string, string> = {
  bist: 'bin',
  sind: 'bin',
  hast: 'habe',
  kannst: 'kann',
  können: 'kann',
  musst: 'muss',
  müssen: 'muss',
  willst: 'will',
  wollen: 'will',
  darfst: 'darf',
  dürfen: 'darf',
  magst: 'mag',
  mögen: 'mag',
  weißt: 'weiß',
  wissen: 'weiß',
  warst: 'war',
  waren: 'war',
  isst: 'esse',
  schläfst: 'schlafe',
  gibst: 'gebe',
  nimmst: 'nehme',
  siehst: 'sehe',
  liest: 'lese',
  sprichst: 'spreche',
};
/**
 * "gehst" and "gehen" both become "gehe". Verbs whose vowel or stem changes need a row in the
 * table, or "schläfst" would come out as "schläfe".
 */
const ownForm = (verb: string) =>
  ownForms[verb] ?? (/e?st$/.test(verb) ? verb.replace(/e?st$/, 'e') : verb.replace(/en$/, 'e'));

const prefix =
  /^(?:an|ab|auf|aus|ein|zu|weg|hin|her|mit|um|los|vor|nach|zurück|herum|hoch|runter|rein|raus|hinein|heraus|fest|zusammen|vorbei|weiter|nieder|hinaus|hinunter|hinauf)$/;

/** "meine Uhr" is "Ihre Uhr" to whoever answers, and "seine Uhr" to people in general. */
const turned = (word: string, isAnyone: boolean): string => {
  // The ending is caught apart so that it survives the swap: "meinen" becomes "seinen" or "Ihren".
  const own = /^mein(e[mnrs]?)?$/i.exec(word);
  if (own) return `${isAnyone ? 'sein' : 'Ihr'}${own[1] ?? ''}`;
  if (/^dein(e[mnrs]?)?$/i.test(word)) return word.replace(/^dein/i, 'mein');
  // No "i" flag here: only "Ihr" with a capital is the polite "your", while "ihr" is "her" or
  // "their" and must stay.
  if (/^Ihr(e[mnrs]?)?$/.test(word)) return word.replace(/^Ihr/, 'mein');
  const plain: Record<string, string> = isAnyone
    ? { mich: 'sich', mir: 'sich' }
    : { mich: 'Sie', mir: 'Ihnen', dich: 'mich', dir: 'mir', Ihnen: 'mir' };
  return plain[word] ?? word;
};

const LONGEST = 9;

/** "Ich werfe meine Uhr aus dem Fenster": "seine Uhr aus dem Fenster werfen", as one says what one may do. */
function deedIn(words: string[]): string | undefined {
  const [subject = '', verb = '', ...rest] = words;
  // Modal forms such as "kann" and "will", and "bin", do not end in "e", so "Ich bin müde" is no
  // deed.
  if (!/^ich$/i.test(subject) || !/e$|^tue$/.test(verb)) return undefined;
  const last = rest.at(-1) ?? '';
  // A separable verb leaves its prefix at the end of the sentence. "Ich mache die Tür auf" has
  // "auf" last, so it is taken off the rest and joined to the infinitive: "die Tür aufmachen".
  const isSplit = prefix.test(last);
  const own = (isSplit ? rest.slice(0, -1) : rest).map(word => turned(word, true));
  return [...own, (isSplit ? last : '') + baseOf(verb)].join(' ');
}

/** "Warum geht meine Uhr richtig?": "warum Ihre Uhr richtig geht". */
function questionIn(words: string[]): string | undefined {
  const isWh = /^(?:wer|was|wo|wann|warum|wieso|wie|welche\w*|woher|wohin|wem|wen|weshalb)$/i.test(words[0] ?? '');
  // "Wie alt", "wie viele Uhren" and "welche Uhr" belong together.
  const start = !isWh
    ? 0
    : /^wie viele?$/i.test(words.slice(0, 2).join(' '))
      ? 3
      : /^(?:welche|wie (?:alt|weit|lange|groß|tief|hoch|oft|spät))/i.test(words.slice(0, 2).join(' '))
        ? 2
        : 1;
  const verb = words[start]?.toLowerCase();
  const rest = words.slice(start + 1);
  // "Wer kommt?" has nothing after its verb, so there is nothing to rearrange.
  if (!verb || !rest.length) return undefined;
  // Small letters suit the middle of a sentence, but the noun after "viele" must get its capital
  // back: "wie viele uhren" becomes "wie viele Uhren". A question without a question word is
  // opened by "ob".
  const opening = isWh
    ? words
        .slice(0, start)
        .join(' ')
        .toLowerCase()
        .replace(/(?<=viele? )\p{L}/u, letter => letter.toUpperCase())
    : 'ob';
  // Without such a subject this is -1, so `subject` is undefined, no word is swapped as the
  // subject and the verb keeps its form.
  const at = rest.findIndex(word => /^(?:ich|du|Sie)$/.test(word));
  const subject = rest[at];
  const others = rest.map((word, i) => (i === at ? (subject === 'ich' ? 'Sie' : 'ich') : turned(word, false)));
  // "Kann ich gehen?" becomes "ob Sie gehen können". The polite form is usually the infinitive,
  // but "bin" needs "sind" and "war" needs "waren", hence the second column of the table.
  const form =
    subject === undefined ? verb : subject === 'ich' ? (irregular[verb]?.[1] ?? baseOf(verb)) : ownForm(verb);
  return [opening, ...others, form].join(' ');
}

export function slotsOf(typed: string): Partial<Record<Slot, string>> {
  // The split keeps the closing mark with its sentence, since the test for a question below looks
  // for it. "Hallo, wo bin ich?" leaves "wo bin ich?", which ends as "wo Sie sind".
  const sentence = typed.split(/(?<=[.!?]) |, /).at(-1)!;
  const words = sentence.match(/[\p{L}-]+/gu) ?? [];
  if (words.length > LONGEST || words.length < 2) return {};
  const done = deedIn(words);
  if (done) return { do: done };
  return /\?\s*$|^(?:wer|was|wo|wann|warum|wieso|wie|welche|woher|wohin)/i.test(sentence)
    ? { asked: questionIn(words) }
    : {};
}
