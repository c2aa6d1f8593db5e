/*
 * Turns the steps that partsOf finds in a wish into sentences that each stand alone, with names
 * where the wish has a pronoun or leaves the doer out. whoIn makes a Who of a phrase, and meantBy
 * picks the Who that a pronoun means. sentencesIn walks the steps in order and carries two things
 * along: the list there, with the latest mention at its end, and last, the latest known doer. Each
 * step is read against what earlier ones left in these, so the order of the steps matters.
 */
import { drawnAs } from '../../drawing/reading';
import { isHerName } from '../../drawing/unknown';
import { people } from '../../drawing/words';
import { mensNames, womensNames } from '../../language/firstNames';
import { clausesIn, formsOf } from '../clauses';
import { isCreature } from '../doers';
import { BODY, isPlural, singular } from '../scenes/nouns';
import { type Phrase, phrasesIn } from '../scenes/phrases';
import { dressed } from '../scenes/relating';
import { verbs } from '../scenes/verbs';
import { formsAlike } from '../scenes/verbs/alike';
import { type Part, partsOf } from '../steps';

/** Tells each step of a wish as a sentence of its own, in which everybody is named: "she opens it" says nothing by itself. */

export interface Sentence {
  /** As it stands in the wish. */
  part: Part;
  told: string;
  /** The word that names whoever does it. */
  noun?: string;
  /** Nobody who is known does it: "an eye looks back". */
  isStrange?: boolean;
}

interface Who {
  told: string;
  noun: string;
  she?: boolean;
  isMany: boolean;
  kind: 'person' | 'beast' | 'thing';
}

const forms = new Map(formsOf(verbs));
const PRONOUN = /^(?:he|she|it|they|him|her|them)$/;
/** People say "he" of these, and "it" as well. */
const FIGURES = /^(?:robot|android|golem|monster|creature|ghost|zombie|skeleton|alien|snowman|scarecrow|statue|doll)$/;

/** Nobody has to say whether a Daniel is a man. */
function sexOf(noun: string, isName: boolean): boolean | undefined {
  // Undefined means that the sex isn't known, and such a one can be meant by he as well as by she.
  // A name that is in both lists counts as a woman's, since that list is asked first.
  if (!isName) return people.get(noun)?.she;
  return womensNames.has(noun) ? true : mensNames.has(noun) ? false : isHerName(noun);
}

/**
 * Gives nobody for a bare pronoun, for a part of the body without an "of", and for a noun that is
 * neither a person nor anything drawnAs knows.
 */
function whoIn({ article, words, worn = '', looks, isName = false, of }: Phrase): Who | undefined {
  const head = words.at(-1) ?? '';
  const noun = singular(head);
  if (!head || PRONOUN.test(head) || (BODY.test(head) && !of)) return undefined;
  const isPerson = isName || people.has(noun) || drawnAs(noun) === 'person' || /^(?:i|me|we|us|you)$/.test(head);
  const name = drawnAs(noun);
  if (!isPerson && name === undefined) return undefined;
  const called = isName ? words.map(word => word[0]!.toUpperCase() + word.slice(1)) : words;
  const isTeller = /^(?:i|me|we|us|you|everybody|everyone|somebody|someone)$/.test(head);
  const lead = isName || isTeller ? '' : /^(?:an?|)$/.test(article) ? 'the' : article;
  return {
    told: [lead, looks, ...called].filter(Boolean).join(' ') + worn,
    noun,
    she: isPerson ? sexOf(noun, isName) : undefined,
    isMany: isPlural(head) || /^(?:two|three|four|five|six|many|some|several)$/.test(article),
    kind: isPerson ? 'person' : isCreature(name!) ? 'beast' : 'thing',
  };
}

const verbIn = (told: string) => clausesIn(told, formsAlike(told, forms))[0];
const namedIn = (told: string) => {
  const clauses = clausesIn(told, formsAlike(told, forms));
  return dressed(phrasesIn(told, at => clauses.some(({ from, to }) => at >= from && at < to)));
};

/** Whoever is there. */
const ANYBODY = /\b(?:every\w+|some(?:one|body)|people|many|both|all|we|one|ones|others?|crowd|nobody|there)\b/i;

const MAN: Who = { told: 'a man', noun: 'man', she: false, isMany: false, kind: 'person' };
const WOMAN: Who = { told: 'a woman', noun: 'woman', she: true, isMany: false, kind: 'person' };

/** Whom a word means, of those who were named before; the last one at the end. */
function meantBy(word: string, known: readonly Who[], except?: Who): Who | undefined {
  const others = known.filter(one => one !== except && one.told !== except?.told);
  if (/^(?:they|them|their)$/.test(word))
    return others.findLast(({ isMany, kind }) => isMany && kind !== 'thing') ?? others.findLast(({ isMany }) => isMany);
  if (/^its?$/.test(word))
    return (
      others.findLast(({ kind, isMany, noun }) => !isMany && (kind !== 'person' || FIGURES.test(noun))) ??
      others.findLast(({ kind }) => kind !== 'person')
    );
  const she = /^(?:she|hers?)$/.test(word);
  // An unknown sex passes, because undefined differs from both true and false. For "she", a known
  // woman is then preferred to a later person of unknown sex; for "he" there is no such
  // preference.
  const fits = others.filter(one => !one.isMany && one.kind !== 'thing' && one.she !== !she);
  // "A samurai bows to a man and draws his sword", but "a knight kneels before the queen and she smiles".
  return (
    (she ? fits.findLast(one => one.she) : undefined) ?? fits.findLast(({ kind }) => kind === 'person') ?? fits.at(-1)
  );
}

const known = (one: Who) => one.told.replace(/^an? /, 'the ');

export function sentencesIn(text: string): Sentence[] {
  const there: Who[] = [];
  let last: Who | undefined;
  // Moves an entry to the end rather than listing it twice, because meantBy searches from the end
  // and takes the latest. The new object replaces the old one with all its fields.
  const mention = (one: Who | undefined) => {
    if (!one) return;
    const at = there.findIndex(({ told }) => known({ ...one, told }) === known(one));
    if (at >= 0) there.splice(at, 1);
    there.push(one);
  };
  /** Somebody new, where nobody was named. */
  const somebody = (word: string): Who | undefined =>
    /^(?:he|him|his)$/.test(word) ? { ...MAN } : /^(?:she|her)$/.test(word) ? { ...WOMAN } : undefined;

  let read = 0;
  return partsOf(text).map((part, i): Sentence => {
    // Searching from read onwards keeps a step from being found at an earlier place with the same
    // words. If it isn't found, indexOf gives -1 and Math.max stays at read.
    const from = Math.max(read, text.indexOf(part.told, read));
    const isNew = /(?:^|[.!?])\s*$/.test(text.slice(read, from));
    read = from + part.told.length;
    // "The door opens and it's his dog": that is who is there.
    const [, sight] =
      /^(?:it|that) is (?:only |just |actually |really )?((?:an?|the|his|her|my|two) .+)$/i.exec(part.told) ?? [];
    if (sight) return { part, told: `there is ${sight}` };
    const [pronoun = ''] = /^(?:he|she|it|they)\b(?!['’])/i.exec(part.told) ?? [];
    const verb = verbIn(part.told);
    const isOwn = !pronoun && (!part.isSame || i === 0);
    let subject: Who | undefined;
    let own = '';
    let rest = part.told;
    if (isOwn && verb) {
      own = part.told
        .slice(0, verb.from)
        .trim()
        .replace(/^(?:outside|inside|above|below|nearby|meanwhile|suddenly|finally),? (?=\p{L})/iu, '');
      rest = part.told.slice(verb.from);
      const phrases = namedIn(part.told).filter(({ from, lead }) => from < verb.from && lead === '');
      const all = phrases.flatMap(one => whoIn(one) ?? []);
      for (const one of all) mention(one);
      // "A king and a queen dance": each is mentioned singly and then both as one under the full
      // wording, so a later "they" finds the pair, while "he" still finds the king.
      subject = all.length > 1 ? { ...all[0]!, told: own, isMany: true } : all[0];
      if (all.length > 1) mention(subject);
    } else if (pronoun) {
      const word = pronoun.toLowerCase();
      const she = word === 'she';
      const isPerson = /^(?:he|she)$/.test(word);
      // Decides what last has to be: a beast may go on as "he" only while no single person who
      // would fit has been named.
      const hasPeople = there.some(({ kind, isMany, she: own }) => kind === 'person' && !isMany && own !== !she);
      const isLast =
        isPerson && last && !last.isMany && last.she !== !she && last.kind === (hasPeople ? 'person' : 'beast');
      // "A waitress spills coffee on a guest, he laughs": whoever went on would need no word for it.
      const other = isPerson && !isNew && !part.isMeanwhile ? meantBy(word, there, last) : undefined;
      // The other one takes over only if the doer before is of the other sex, of unknown sex or
      // missing. In "a man greets a guest, he laughs" last.she and she are both false, so the man
      // goes on.
      const isOther = other?.kind === 'person' && (last?.she === undefined || last.she !== she);
      subject = isOther ? other : isLast ? last : (meantBy(word, there) ?? somebody(word));
      // A guest who is called "he" is a man from here on. The same object goes into there just
      // below, so later steps find it with its sex.
      if (isPerson && subject?.kind === 'person') subject.she ??= she;
      own = subject ? subject.told : pronoun;
      rest = part.told.slice(pronoun.length).trim();
    } else if (!isOwn) {
      subject = last;
      own = last?.told ?? part.whole.slice(0, part.whole.length - part.told.length).trim();
    }
    if (subject) mention(subject);
    const told = rest
      .replace(/(?<!\p{L})(him|them|it|her)(?=$|[,.;!?]| (?!\p{L}))/giu, word => {
        // Leaving out the subject makes "the man hits him" mean somebody else. Whoever is found is
        // mentioned at once, so the next pronoun in the same step already goes by that.
        const whom = meantBy(word.toLowerCase(), there, subject) ?? somebody(word.toLowerCase());
        if (!whom) return word;
        mention(whom);
        return whom.told;
      })
      .replace(
        /(?<!\p{L})(him|them|it|her)(?= (?:in|on|at|with|from|to|into|onto|up|down|out|off|over|by|and|away|back|under|behind|through|towards?|against|around|as|while|for|a|an|the|his|some) ?)/giu,
        word => {
          const whom = meantBy(word.toLowerCase(), there, subject) ?? somebody(word.toLowerCase());
          if (!whom) return word;
          mention(whom);
          return whom.told;
        },
      )
      .replace(
        /(?<!\p{L})(his|her|its) (?=((?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}))/giu,
        (all, word: string, what: string) => {
          const she = word.toLowerCase() === 'her';
          const isIts = /^its$/i.test(word);
          const isTheirs =
            subject && (isIts ? subject.kind !== 'person' : subject.kind === 'person' && subject.she !== !she);
          // What belongs to the doer stays as it is, and of others only parts of the body get a
          // name: with a man as subject, "strokes her hair" becomes "strokes the woman's hair". A
          // person of unknown sex as subject counts as the owner.
          if (isTheirs || !what.split(' ').some(one => BODY.test(one))) return all;
          const whose = meantBy(word.toLowerCase(), there, subject);
          return whose && !whose.isMany ? `${whose.told}'s ` : all;
        },
      );
    // "Hits the robot with a wrench and it sings": what it is done to is meant before that with which it is done.
    const phrases = namedIn(`${own} ${told}`);
    const isAside = ({ lead, isObject }: Phrase) => lead !== '' && !isObject;
    for (const phrase of [...phrases.filter(isAside), ...phrases.filter(one => !isAside(one))]) {
      const one = whoIn(phrase);
      if (one && one.told !== subject?.told) mention(one);
    }
    if (subject) mention(subject);
    // A step without a known doer leaves last alone, so the one after it can still go on with the
    // earlier doer.
    last = subject ?? last;
    // Without a verb own stays empty, which ANYBODY can't match, so such a step counts as strange
    // too.
    const isStrange = isOwn && !subject && !ANYBODY.test(own);
    return {
      part,
      told: `${own} ${told}`.trim(),
      noun: subject?.isMany ? undefined : subject?.noun,
      ...(isStrange && { isStrange }),
    };
  });
}
