/*
 * Reads Spanish song prompts by giving the shared Romance parser a Spanish grammar, along with a
 * way to turn a sentence about somebody into one addressed to them. The parser uses the patterns
 * to find the topic and cut the rest into clauses. For a single hero it passes each told clause to
 * the second-person conversion, which skips the small words, changes the verb by its ending and
 * then changes the possessives. Where that conversion gives up with undefined, the parser changes
 * the possessives but leaves the main verb as it was.
 */
import { parseRomanceLanguagePrompt, type RomanceGrammar } from './romance';

/**
 * Forms that the ending rules in verbToYou would miss or get wrong: "fue" would become "fues", and
 * "hizo" has no rule at all. "murió" is here for its wording, since the rule would give "muriste".
 * Keys are lower case, and as this is a Map, a word like "constructor" finds nothing.
 */
const YOURS = new Map(
  Object.entries({
    es: 'eres',
    ha: 'has',
    va: 'vas',
    era: 'eras',
    fue: 'fuiste',
    está: 'estás',
    da: 'das',
    iba: 'ibas',
    hizo: 'hiciste',
    murió: 'te fuiste',
    dijo: 'dijiste',
    quiso: 'quisiste',
    tuvo: 'tuviste',
    vino: 'viniste',
    pudo: 'pudiste',
  }),
);
/**
 * Words to skip on the way to the verb, both here and in the parser, which uses the same list as
 * the grammar's "before". Each must match as a whole word. "día" and "noche" are included so that
 * "cada día canta" still leads to "canta".
 */
const SMALL =
  /^(?:siempre|nunca|no|ya|todavía|también|me|te|se|nos|le|lo|la|les|los|las|aún|casi|ahora|sólo|solo|hoy|cada|día|noche|mañana|todos|todas|días|ella|él)$/i;

/**
 * The table comes first, then the longest ending: if "ó" were tested before "ió", "comió" would
 * become "comiaste" instead of "comiste". Present and imperfect forms just take an "s", as in
 * "cuida" to "cuidas". Other endings, such as "-mos" or "-o", give undefined, so the sentence
 * isn't changed by guesswork.
 */
const verbToYou = (verb: string) =>
  YOURS.has(verb)
    ? YOURS.get(verb)
    : /ió$/.test(verb)
      ? verb.replace(/ió$/, 'iste')
      : /ó$/.test(verb)
        ? verb.replace(/ó$/, 'aste')
        : /[aeá]$/.test(verb)
          ? `${verb}s`
          : undefined;

/** Matches the second of two simultaneous actions, as in "canta mientras trabaja". */
const MEANWHILE =
  /(?<=(?<!\p{L})(?:mientras|cuando|aunque|si) (?:no |se |me |nos )?)(?!(?:nadie|toda|cada|una|llueve|nieva|truena|amanece|anochece|hace|alguna|gente)(?!\p{L}))(\p{Ll}{3,}[ae])(?=$| (?:en|con|por|a|al|el|la|los|las|un|una|su|sus|mucho|tarde|sol[oa])(?!\p{L}))/gu;

/**
 * Also serves alone as the grammar's "possessed", for sentences whose main verb can't be changed.
 * The space after "su" is part of the match, so "sus tomates" becomes "tus tomates" while "suerte"
 * stays as it is. Verbs after "mientras" or "cuando" are changed here because verbToYou sees just
 * the main verb.
 */
const yours = (text: string) =>
  text
    .replace(MEANWHILE, '$1s')
    .replace(/\bsu(s?) /g, 'tu$1 ')
    .replace(/\bconsigo\b/g, 'contigo');

/** Returns undefined if the result would be unreliable. */
function changeToSecondPerson(sentence: string): string | undefined {
  // In "me gusta cuando baila", only the second verb changes to the second person.
  const [, liked, done = ''] = /^(me (?:gusta|encanta|duele) (?:cuando|cómo|que) )(.+)$/i.exec(sentence) ?? [];
  // If the part after "cuando" can't be changed, it is kept as it was, so the opening words are
  // not lost.
  if (liked) return liked + (changeToSecondPerson(done) ?? done);
  const words = sentence.split(' ');
  // Pronouns and adverbs count as small, so "siempre quema la carne" gives 1 and the verb "quema".
  // If there are small words only, the index is -1, the verb is empty and the function ends with
  // undefined.
  const at = words.findIndex(word => !SMALL.test(word));
  const verb = words[at]?.toLowerCase() ?? '';
  const before = words.slice(0, at).join(' ');
  // In "Le gustan los elefantes" and "lo extraño", the person is the object.
  if (
    /(?:^|\s)(?:le|lo|la)$/i.test(before) &&
    (/(?:n|o)$/.test(verb) || /^(?:gusta|encanta|falta|duele|cuesta|da)$/.test(verb))
  )
    return yours([before.replace(/(?:le|lo|la)$/i, 'te'), ...words.slice(at)].join(' ').trim());
  const own = verbToYou(verb);
  // The parser answers undefined with the grammar's "possessed", so a sentence like "Nos
  // conocemos" keeps its own person.
  if (!own || at < 0 || (/^(?:nos|me)$/i.test(words[0]!) && /mos$/.test(verb))) return undefined;
  // The reflexive has to change along with the verb, and a subject pronoun is dropped: "ella se
  // ríe mucho" becomes "te ríes mucho". The filter removes an empty beginning, which would
  // otherwise leave a space before the verb.
  return yours(
    [before.replace(/(?<!\p{L})se$/iu, 'te').replace(/^(?:ella|él) ?/i, ''), own, ...words.slice(at + 1)]
      .filter(Boolean)
      .join(' '),
  );
}

/**
 * The parser takes the first lead in this list that matches, even if a later one matches earlier
 * in the text. It reuses just the source of the leads, articles and stops, so flags are lost there
 * and capitals must be spelled out, as in "[Pp]ara". There is no "subjects" entry because Spanish
 * verbs can stand without a pronoun. What "age" matches is cut from the facts: "cumple 65" goes,
 * but "Tiene 80 años y" stays and becomes a fact.
 */
const SPANISH: RomanceGrammar = {
  language: 'es',
  leads: [
    /(?:[Pp]erdón|[Gg]racias|[Aa]diós|[Aa]gradecer|[Ff]elicitar|[Dd]espedir) a/u,
    /(?:el|los)? ?(?:cumpleaños|aniversario|\d{1,3} años) de|(?:la )?(?:boda|despedida|jubilación|graduación) de/u,
    /[Pp]ara/u,
    /[Ss]obre|[Aa]cerca de/u,
    /(?:[Cc]anción|[Bb]alada|[Hh]imno|[Nn]ana) (?:de|a)(?! (?:amor|cuna|cumpleaños|navidad|boda|despedida)(?!\p{L}))/u,
  ],
  articles: /mis|mi|tus|tu|nuestr[oa]s|nuestr[oa]|el|la|los|las|unos|unas|un|una|sus|su|dos|tres/u,
  stops: /que|quien|quienes|con|en|cuando|porque|por|muy|cumple|llena|siempre|nunca|se|es|a/u,
  and: 'y',
  women:
    /^(?:la|una|nuestra) |(?:^|\s)(?:mi|tu|su) (?:mejor )?(?:mamá|madre|mujer|\p{Ll}+a)(?!\p{L})|^(?:Abuela|Tía|Mamá|Doña|Reina|Princesa|Condesa)(?!\p{L})/u,
  she: /(?<!\p{L})ella(?!\p{L})/iu,
  men: /^(?:el|un|nuestro) |(?:^|\s)(?:mi|tu|su) (?:papá|padre|\p{Ll}+o)(?!\p{L})|^(?:Abuelo|Tío|Papá|Don|Rey|Capitán)(?!\p{L})/u,
  many: /^(?:los|las|mis|unos|unas|nuestr[oa]s|dos|tres) /i,
  own: /^(?:mis?|nuestr[oa]s?) /i,
  strange: /^(?:un|una|unos|unas|dos|tres) /i,
  calls: [
    [/^(?:mamá|madre|mami)$/, 'mamá'],
    [/^(?:papá|padre|papi)$/, 'papá'],
    [/^(?:abuela|yaya)$/, 'abuela'],
    [/^(?:abuelo|yayo)$/, 'abuelo'],
    [/^(?:novi[oa]|espos[oa]|marido|mujer|pareja|prometid[oa])$/, 'mi amor'],
    [/^(?:hij[oa]|bebé|niet[oa])$/, 'mi cielo'],
  ],
  who: /^(?:que|quien|quienes)$/i,
  before: SMALL,
  things: /^(?:el|la|los|las|un|una|mi|mis|su|sus|tu|muy|más|de|en|con|por|a|al|del|para)$/i,
  ofMusic:
    /\b(?:canción|tempo|bpm|estribillo|sin voz|que (?:suene|sea)|ritmo)\b|^(?:muy |algo )?(?:alegre|triste|lent[oa]|rápid[oa]|divertid[oa]|suave)/i,
  age: /cumple (\d{1,3})|(\d{1,3}) años (?:de|cumple)|los (\d{1,3}) años/,
  is: 'es',
  was: 'fue',
  moves: /mudanza (de \p{Lu}\p{L}+ a \p{Lu}\p{L}+)/u,
  hasSubject:
    /^(?:ella|él|nos|lo|la|le|les|te|yo|nosotros|todos|nadie) |^(?:siempre |nunca |no |ya )*\p{L}+(?:mos|é|í)(?!\p{L})/iu,
  // "un caballero" becomes "el caballero" and "unas amigas" becomes "las amigas". Phrases with
  // other articles, such as "mi vecino", pass through unchanged.
  definite: found =>
    found
      .replace(/^una /, 'la ')
      .replace(/^un /, 'el ')
      .replace(/^un([oa]s) /, (_, end) => (end === 'os' ? 'los ' : 'las ')),
  toYou: changeToSecondPerson,
  possessed: yours,
  isPast: /\p{L}(?:ó|aba|aron|ieron|é)$/u,
  // Looks at the first two words. An ending in "a" or "e" isn't enough, since nouns like
  // "guitarra" share it, so the next word must be one that often follows a verb: "quema la"
  // passes.
  isClause: ([verb = '', next = '']) =>
    /(?:[^o]ó|aba|ía|an|en|mos)$/.test(verb) ||
    /^(?:tiene|hace|quiere|puede|sabe|dice|ve|va|es|está|ha|come|bebe|lee|vive|juega|baila|canta|llora|duerme|sueña|trabaja|cocina|pierde|gana|llega|sale|vuelve|odia|ama|adora|corre|salta|ronca|lleva|guarda|busca)$/.test(
      verb,
    ) ||
    (/[ae]$/.test(verb) && /^(?:el|la|los|las|un|una|mi|mis|su|sus|a|al|en|de|con|por|todo|siempre)$/.test(next)),
};

/**
 * Without a matching lead there is no hero and no topic, but facts may still be found in the whole
 * text.
 */
export const parseSpanishPrompt = (prompt: string) => parseRomanceLanguagePrompt(prompt, SPANISH);
