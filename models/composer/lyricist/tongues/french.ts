/*
 * Describes French to the parser shared by the Romance languages, as a set of patterns, word lists
 * and functions. The functions turn sentences about a person into sentences to this person: the
 * pronoun, the verb and the possessives change together. A sentence that can't be changed reliably
 * gives undefined instead of a wrong form.
 */
import { parseRomanceLanguagePrompt, type RomanceGrammar } from './romance';

/**
 * Exceptions to the endings in verbToYou, which would turn "est" into "ess" and "peut" into
 * "peus".
 */
const YOURS = new Map(
  Object.entries({
    est: 'es',
    a: 'as',
    va: 'vas',
    peut: 'peux',
    veut: 'veux',
    vaut: 'vaux',
    était: 'étais',
    avait: 'avais',
  }),
);

/**
 * "Finit" becomes "finis", "prend" becomes "prends" and "aime" becomes "aimes". Other endings give
 * undefined.
 */
const verbToYou = (verb: string) =>
  YOURS.has(verb)
    ? YOURS.get(verb)
    : /t$/.test(verb)
      ? verb.replace(/t$/, 's')
      : /(?:d|e|a)$/.test(verb)
        ? `${verb}s`
        : undefined;

/**
 * "Elle s'occupe de son jardin" becomes "tu t'occupes de ton jardin": the elided "s'" is split
 * from the verb, the verb gets its new ending, and possessed changes "son".
 */
function changeToSecondPerson(sentence: string): string | undefined {
  // In "je l'aime", the object becomes "you": "je t'aime".
  if (/^(?:je (?:ne )?(?:l'|la |le )|j')/i.test(sentence))
    return possessed(sentence.replace(/\bl'(?=\p{L})/u, "t'").replace(/^(je (?:ne )?)l[ae] /i, '$1te '));
  const words = sentence.split(' ');
  if (!/^(?:il|elle)$/i.test(words[0]!)) return undefined;
  let at = 1;
  // Skips the pronouns between subject and verb, so that the verb is changed and not the object.
  // If no word is left, the verb stays empty and the result is undefined.
  while (/^(?:ne|me|se|te|nous|lui|leur|le|la|les|y|en)$/.test(words[at] ?? '')) at++;
  const [, joined = '', verb = ''] = /^((?:[nmslt]')?)(.+)$/.exec(words[at] ?? '') ?? [];
  const yours = verbToYou(verb);
  if (!yours) return undefined;
  const before = words.slice(1, at).map(word => (word === 'se' ? 'te' : word));
  const said = ['tu', ...before, `${joined.replace("s'", "t'")}${yours}`, ...words.slice(at + 1)].join(' ');
  // Replaces "you have died" by a gentler wording.
  return possessed(said).replace(/^tu es morte?(?!\p{L})/u, 'tu nous as quittés');
}

/**
 * Needs a letter after the space and matches whole lower-case words: "son chat et sa tasse"
 * becomes "ton chat et ta tasse".
 */
const possessed = (text: string) => text.replace(/(?<!\p{L})s(on|a|es) (?=\p{L})/gu, 't$1 ');

/**
 * "Mon" also stands before feminine nouns that begin with a vowel, so "mon amie" is listed under
 * women and excluded from men. Lookarounds with \p{L} replace \b next to accented letters, which
 * \b doesn't count as letters.
 */
const FRENCH: RomanceGrammar = {
  language: 'fr',
  leads: [
    /(?:m'excuser|pardon|merci|adieu|au revoir) (?:auprès de|à)/u,
    /(?:remercier|féliciter|consoler|saluer)/u,
    /(?:l'anniversaire|le mariage|le départ|la retraite|les \d+ ans|la naissance|le baptême) (?:de|d'|du)/u,
    /[Pp]our/u,
    /[Ss]ur|[Àà] propos de/u,
  ],
  articles: /mes|mon|ma|tes|ton|ta|notre|nos|les|le|la|l'|une|un|des|ses|son|sa|deux|trois/u,
  stops: /qui|que|qu'|avec|dans|quand|parce|pour|très|il|elle|on|se|est|et/u,
  and: 'et',
  women:
    /^(?:une|la) |(?:^|\s)ma |(?:^|\s)(?:mon|notre) (?:amie|épouse|élève|\p{Ll}+(?:ette|trice|euse|ière|mère|sœur|fille))(?!\p{L})|^(?:Mamie|Maman|Tante|Madame|Reine|Princesse|Comtesse)(?!\p{L})/u,
  she: /(?<!\p{L})elle(?!\p{L})/iu,
  men: /^(?:un|le) |(?:^|\s)mon (?!amie|épouse)|^(?:Papi|Papy|Papa|Oncle|Monsieur|Roi|Capitaine)(?!\p{L})/u,
  many: /^(?:les|mes|nos|des|deux|trois) /i,
  own: /^(?:mon|ma|mes|notre|nos) /i,
  strange: /^(?:une?|des|deux|trois) /i,
  calls: [
    [/^(?:mère|maman)$/, 'maman'],
    [/^(?:père|papa)$/, 'papa'],
    [/^(?:grand-mère|mamie|mémé)$/, 'mamie'],
    [/^(?:grand-père|papi|papy|pépé)$/, 'papi'],
    [/^(?:copain|copine|mari|femme|épouse|amoureu(?:x|se)|fiancée?|chérie?)$/, 'mon amour'],
    [/^(?:fils|fille|bébé|enfant)$/, 'mon trésor'],
  ],
  who: /^(?:qui|que|qu')$/i,
  before:
    /^(?:il|elle|ils|elles|on|nous|je|j'\S*|tu|toujours|jamais|ne|n'\S*|me|m'\S*|se|s'\S*|te|lui|leur|y|en|déjà|encore|aussi)$/i,
  things: /^(?:un|une|des|mon|ma|mes|son|sa|ses|ton|très|plus|de|du|dans|avec|pour|à|au|aux|d'\S+)$/i,
  ofMusic:
    /\b(?:chanson|tempo|bpm|refrain|sans voix|rythme)\b|^(?:très |assez |plutôt )?(?:gai|triste|lente?|rapide|drôle|doux|douce|tendre)/i,
  age: /(?:a|fête ses|aura) (\d{1,3}) ans|les (\d{1,3}) ans/,
  is: 'il est',
  was: 'il a été',
  moves: /déménagement (de \p{Lu}\p{L}+ (?:à|au|en) \p{Lu}\p{L}+)/u,
  subjects: { he: 'il', she: 'elle', it: 'il', they: 'ils' },
  hasSubject: /^(?:(?:il|elle|ils|elles|on|nous|vous|je|ça|tout|personne) |j'|c')/i,
  // The vowel rule must run first: "une amie" becomes "l'amie", which the next rule would turn
  // into "la amie".
  definite: found =>
    found
      .replace(/^une? (?=[aeiouéèêh])/, "l'")
      .replace(/^une /, 'la ')
      .replace(/^un /, 'le ')
      .replace(/^des /, 'les '),
  toYou: changeToSecondPerson,
  possessed,
  isPast: /^(?:a|ont|est|sont|m'a|s'est|ai|j'ai)$/,
  // Recognizes a clause without a subject by two words: an ending that verbs can have, then a word
  // that often follows verbs, as in "collectionne les timbres".
  isClause: ([verb = '', next = '']) =>
    /(?:e|t|d|a)$/.test(verb) &&
    /^(?:le|la|les|l'\S*|un|une|des|mille|deux|trois|beaucoup|tout|du|de|d'\S*|mon|ma|mes|son|sa|ses|sur|dans|à|au|aux|en|toujours|jamais|pas|bien|mal|trop|tout|comme|avec|chez)$/.test(
      next,
    ),
};

export const parseFrenchPrompt = (prompt: string) => parseRomanceLanguagePrompt(prompt, FRENCH);
