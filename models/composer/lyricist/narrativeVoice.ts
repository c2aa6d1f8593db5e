/*
 * Rewrites third-person clauses as sung sentences from the singer's point of view. A clause
 * arrives as a doer and an action. isSongSubject decides whether the doer is the main person, and
 * clauseToSungSentence then builds an "I", "you" or third-person sentence. On the way, the leading
 * verb is conjugated first, then pronouns inside the action are swapped, and contractions come
 * near the end because they match only at the start of a text. The duet functions do similar work
 * on a bare action or on a part of the prompt that is not yet parsed.
 */
import type { SubjectAndAction } from './clauses';
import { capitalizeLine, PREFERRED_LINE_BREAK, writeNumbersInWords } from './lines';
import { isPluralPhrase } from './phrases';
import type { SongSubject } from './songSubject';
import { conjugateForSpeaker, findVerbForm } from './verbs';

/** Who sings to whom. This decides between "you love", "she loves" and "I love". */
export interface NarrativeVoice {
  hero?: SongSubject;
  /** The song addresses the person whom it is about. */
  isSungTo: boolean;
  /** The singer is the person whom the song is about. */
  isSelf?: boolean;
}

/**
 * Adverbs are skipped when looking for the verb. Three letters are required before "ly", so
 * "slowly" is skipped, while "fly" and "rely" can still be verbs.
 */
const ADVERB =
  /^(?:always|never|still|just|finally|nearly|almost|also|often|really|now|once|only|even|actually|\p{L}{3,}ly)$/u;
/**
 * If one of these words follows "her", then "her" is an object and not a possessive: "loves her
 * and" against "loves her dog".
 */
const OBJECT_ENDS =
  /^(?:in|on|at|to|for|from|with|and|but|or|when|while|because|so|until|after|before|again|every|all|as|like|into|over|up|down|out|off|away|back|home|now|by|about|than|once|since|who|that|if|there|here|today|tonight|yesterday|tomorrow)$/i;

/**
 * Expects an action that starts with its verb, possibly after adverbs. Only that verb changes,
 * plus verbs joined to it by a conjunction.
 */
function conjugateVerbs(words: readonly string[], isMine: boolean) {
  let isDue = true;
  return words.map((word, i) => {
    if (/^(?:and|but|or|then)$/.test(word)) {
      let next = i + 1;
      while (ADVERB.test(words[next] ?? '')) next++;
      // A joined word is conjugated only if it has the "one" form, so in "loves him and me" the
      // word after "and" stays as it is.
      isDue = findVerbForm(words[next] ?? '') === 'one';
      return word;
    }
    if (!isDue || ADVERB.test(word)) return word;
    isDue = false;
    return conjugateForSpeaker(word, isMine);
  });
}

const OURS = { you: ['you', 'you', 'your', 'yourself', "you're"], I: ['I', 'me', 'my', 'myself', "I'm"] } as const;

/**
 * Swaps the pronouns of one person for "you" or "I" forms. Callers conjugate the leading verb
 * beforehand; here only a verb after a replaced subject changes, as in "when he always sings",
 * which becomes "when you always sing".
 */
function changeGrammaticalPerson(text: string, he: SongSubject['he'], whose: keyof typeof OURS = 'you') {
  const [mine, me, my, myself, short] = OURS[whose];
  const own = {
    he: 'he him his himself',
    she: 'she her her herself',
    they: 'they them their themselves',
    it: 'it it its itself',
  };
  const [subject, object, possessive, self] = own[he].split(' ') as [string, string, string, string];
  const words = text.split(' ');
  let isDue = false;
  return words
    .map((word, i) => {
      const plain = word.toLowerCase();
      const next = words[i + 1]?.replace(/[^\p{L}']/gu, '') ?? '';
      if (isDue && !ADVERB.test(word)) {
        isDue = false;
        return conjugateForSpeaker(word, whose === 'I');
      }
      // "It" often refers to something other than the main person, so these words stay unchanged.
      if (he === 'it') return word;
      if (plain === subject) {
        isDue = true;
        return mine;
      }
      if (plain === `${subject}'s`) return short;
      // Must come before the object test, because for "she" both forms are "her": "her dog" gives
      // "your dog", but "her" at the end gives "you".
      if (plain === possessive && next && !OBJECT_ENDS.test(next)) return my;
      if (plain === object) return me;
      if (plain === self) return myself;
      return word;
    })
    .join(' ');
}

/** Changes an action to the first person: "wants to leave him" becomes "want to leave you". */
export function toFirstPersonAction({ who, does }: SubjectAndAction) {
  const other = who === 'she' ? 'he' : 'she';
  // The inner call turns the doer's own pronouns into "I" forms, and the outer call then turns
  // those of the other person into "you" forms.
  return changeGrammaticalPerson(
    changeGrammaticalPerson(conjugateVerbs(does.split(' '), true).join(' '), who as SongSubject['he'], 'I'),
    other,
  );
}

const SHORT: readonly (readonly [long: RegExp, short: string])[] = [
  [/^I am (?!not\b)/, "'m "],
  [/^(?:you|we|they) are /i, "'re "],
  [/^(?:he|she|it) is /i, "'s "],
  [/^(?:I|you|we|they) have (?=been|never|\p{L}+ed\b)/iu, "'ve "],
  [/^(?:I|you|we|they|he|she) would /i, "'d "],
  [/^(?:I|you|we|they|he|she|it) will /i, "'ll "],
];
/**
 * Applies the first matching pattern only. "you are late" keeps "you", adds "'re " and continues
 * after the matched text, which gives "you're late".
 */
function contractPronouns(text: string) {
  for (const [long, short] of SHORT) {
    const said = long.exec(text)?.[0];
    if (said) return `${said.split(' ')[0]}${short}${text.slice(said.length)}`;
  }
  return text;
}

export const isSongSubject = ({ who }: Pick<SubjectAndAction, 'who'>, hero?: SongSubject) =>
  Boolean(
    hero &&
      (who === hero.text ||
        who === hero.he ||
        who === 'you' ||
        // A pronoun means the main person, unless the song is about a couple or the pronoun has another gender. "She
        // wants to leave, he wants to stay" is about two people.
        (/^(?:he|she|they|it)$/.test(who) &&
          hero.isSomebody &&
          !/^(?:he|she) (?:he|she)$/.test(`${hero.he} ${who}`) &&
          !(/ and /.test(hero.name ?? '') && /^(?:he|she)$/.test(who)))),
  );

/** The first sentence of a song names the main person. */
export function clauseToSungSentence(
  clause: SubjectAndAction,
  { hero, isSungTo, isSelf }: NarrativeVoice,
  isFirst = false,
): string {
  const { who, does } = clause;
  // True only if there is a hero, which is why the branches below can use `hero!`.
  const isTheirs = isSongSubject(clause, hero);
  if (isTheirs && isSelf)
    return writeNumbersInWords(
      contractPronouns(`I ${changeGrammaticalPerson(conjugateVerbs(does.split(' '), true).join(' '), hero!.he, 'I')}`),
    );
  if (isTheirs && isSungTo) {
    const said = changeGrammaticalPerson(conjugateVerbs(does.split(' '), false).join(' '), hero!.he);
    // Contracted before the name is added, because the patterns match only at the start: "you are
    // late" becomes "Mara, you're late".
    const you = contractPronouns(`you ${said}`);
    const name = hero!.name;
    return writeNumbersInWords(capitalizeLine(isFirst && name && !/ and /.test(name) ? `${name}, ${you}` : you));
  }
  const [named, whose] = isSelf ? ([' me ', 'I'] as const) : ([' you ', 'you'] as const);
  // The spaces around the action let the hero's text match as whole words, even at either end:
  // "loves my mum" becomes "loves you". Clauses about the hero that reach this point are neither
  // self-sung nor addressed, so for them this equals `does`.
  const said =
    (isSungTo || isSelf) && hero
      ? changeGrammaticalPerson(` ${does} `.replace(` ${hero.text} `, () => named).trim(), hero.he, whose)
      : does;
  if (isTheirs && isFirst && /^an? /i.test(hero!.text)) {
    const isPast =
      findVerbForm(does.split(' ').find(word => !ADVERB.test(word)) ?? '') === 'past' || /^(?:was|were)\b/.test(does);
    // The order of replacements matters: "who is" is dropped before an "-ing" word, as in "There's
    // a girl dancing", and only what remains is shortened to "who's".
    return writeNumbersInWords(
      `There ${isPast ? 'was' : 'is'} ${hero!.text} ${hero!.isSomebody ? 'who' : 'that'} ${does}`
        .replace('There is', "There's")
        .replace(/ (?:who|that) (?:is|are) (?=\p{L}+ing\b)/u, ' ')
        .replace(' who is ', " who's "),
    );
  }
  if (isTheirs) {
    const named = isFirst ? hero!.text : hero!.he;
    // After the first sentence, "our family fights" becomes "they fight".
    const isMany = (hero!.he === 'they' && (!isFirst || isPluralPhrase(named))) || /^(?:I|we|you|they)$/.test(named);
    // The "you" form of a verb also serves for plurals, as in "they fight".
    const done = isMany ? conjugateVerbs(said.split(' '), false).join(' ') : said;
    return writeNumbersInWords(
      capitalizeLine(contractPronouns(`${named} ${/ /.test(named) ? PREFERRED_LINE_BREAK : ''}${done}`)),
    );
  }
  // If the song addresses the owner, "his dog" becomes "your dog".
  const theirs = hero && { he: /^his /i, she: /^her /i, they: /^their /i, it: /^its /i }[hero.he];
  const doer = theirs && (isSungTo || isSelf) ? who.replace(theirs, isSelf ? 'my ' : 'your ') : who;
  return writeNumbersInWords(
    capitalizeLine(contractPronouns(/ /.test(doer) ? `${doer} ${PREFERRED_LINE_BREAK}${said}` : `${doer} ${said}`)),
  );
}

const ABOUT_TWO = /\b(?:break-?up|heart ?br\w+|love|ballad|divorce|wedding|ex)\b/i;
const OF_OTHERS = /\b\p{Lu}\p{Ll}+ (?:and|&) \p{Lu}\p{Ll}+\b/u;
/**
 * The word boundary keeps "female voice" from matching.
 */
const MALE = /\b(?:male|man'?s?|deep) (?:voice|vocals?|singer)\b/i;

/** Changes a part of a duet to the first person: "she still has his hoodie" becomes "I still have your hoodie". */
export function toSingerFirstPerson(part: string, description: string) {
  const [, who = '', said = ''] = /^(she|he) (.+)$/i.exec(part) ?? [];
  const isHer = who.toLowerCase() === 'she';
  // The text doesn't change if friends or relatives sing about the couple.
  if (OF_OTHERS.test(description)) return part;
  if (!who || !ABOUT_TWO.test(description) || !(isHer ? /\b(?:his|him|he)\b/i : /\b(?:her|she)\b/i).test(said))
    return part;
  const isMine = isHer !== MALE.test(description);
  // `I` holds the pronoun for the doer of this part and `you` the one for the partner, so `I` can
  // contain "you".
  const [I, you] = isMine ? (['I', 'you'] as const) : (['you', 'I'] as const);
  const forms = { I: ['I', 'me', 'my'], you: ['you', 'you', 'your'] };
  const names = { she: I, her: I, he: you, him: you, his: you };
  const whose = isHer ? names : { she: you, her: you, he: I, him: I, his: I };
  const words = conjugateVerbs(said.split(' '), isMine);
  const sung = words.map((word, i) => {
    const plain = word.toLowerCase();
    // Checks own keys only, so that a word such as "constructor" doesn't match an inherited
    // property.
    if (!Object.hasOwn(whose, plain)) return word;
    const isOwner = plain === 'his' || (plain === 'her' && words[i + 1] && !OBJECT_ENDS.test(words[i + 1]!));
    return forms[whose[plain as keyof typeof whose]][/^(?:she|he)$/.test(plain) ? 0 : isOwner ? 2 : 1];
  });
  return `${I} ${sung.join(' ')}`;
}
