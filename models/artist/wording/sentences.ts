/*
 * Rewrites a prompt into plainer sentences by a chain of rules that cut, insert or swap short
 * stretches of text. A rule gets the tagged words and returns edits, whose offsets count in the
 * text it was given; these are applied, and the result is tagged anew for the next rule. A rule
 * can thus build on what the ones before it wrote, so their order matters. The rules share no
 * state, and one that finds nothing returns an empty list, which leaves the text as it is.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { parseEnglishText } from '../../language/grammar';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { baseFormsOfIrregularVerbs, presentParticipleOf } from '../../language/inflect';
import { findWordMeanings } from '../../language/meanings';
import { addIndefiniteArticle } from '../../language/pronouns';
import { tagWordClasses, type WordWithClass } from '../../language/tagWordClasses';
import { findActForVerb } from '../acts/actVerbs';
import { findDrawingForNoun, isPersonNoun } from '../reading/wordMeanings';
import { placeByWord } from '../words';

/**
 * The order shows in "she is a pirate": first "she" becomes "a woman", then
 * joinSentencesOnSameSubject finds a person before "is" and makes "a woman as a pirate" of it. The
 * other way round, "she" would refer to nobody named earlier, and the two would not be joined.
 */
export const simplifySentences = (prompt: string): string =>
  [
    removeIntroduction,
    removePastInformation,
    replacePronounsByPeople,
    replaceItByThing,
    joinSentencesOnSameSubject,
    removeRepeatedSubjects,
    withPurpose,
  ].reduce((text, rule) => edited(text, rule(tagWordClasses(text), text)), prompt);

/**
 * Replaces the characters from `from` up to, but not including, `to`. Where both are equal,
 * `instead` is inserted and nothing is lost.
 */
interface Edit {
  from: number;
  to: number;
  instead: string;
}

/**
 * Works from the end of the text to its start, so that an edit doesn't shift the offsets of those
 * still to come.
 */
const edited = (text: string, edits: readonly Edit[]) =>
  edits
    .toSorted((a, b) => b.from - a.from)
    .reduce((all, { from, to, instead }) => all.slice(0, from) + instead + all.slice(to), text);

const isMark = ({ is }: WordWithClass) => is === 'mark';
/**
 * Goes by the drawing and not by the dictionary: what counts is whether the drawing for the noun
 * has a head area.
 */
const isAnimal = (word: string) => findAnimalHeadArea(findDrawingForNoun(word) ?? '') !== undefined;

/**
 * Takes the first meaning alone, so a word that is a person just in a later sense doesn't count.
 */
const meansPerson = (word: string) => findWordMeanings(word)[0]?.field === 'person';

function removeIntroduction(words: readonly WordWithClass[]): Edit[] {
  const end = words.findIndex(({ word }) => /^[.!?]$/.test(word));
  const [first, second, third] = words;
  const isDoing =
    /^(?:i|we)$/.test(first?.word ?? '') &&
    /^(?:am|are|have)$/.test(second?.word ?? '') &&
    /ing$/.test(third?.word ?? '');
  const isSaid = isDoing || (/^(?:i['’]m|we['’]re)$/.test(first?.word ?? '') && /ing$/.test(second?.word ?? ''));
  // The first sentence goes only if something follows it, or nothing would be left to draw.
  const edits = isSaid && end > 0 && words[end + 1] ? [{ from: 0, to: words[end + 1]!.from, instead: '' }] : [];
  const asks = words.findIndex(
    ({ word }, i) =>
      /^(?:could|can|may)$/.test(word) &&
      words[i + 1]?.word === 'i' &&
      /^(?:have|get|see)$/.test(words[i + 2]?.word ?? ''),
  );
  // Where nobody asks, `asks` is -1 and this is merely the third word, hence the test for `asks >=
  // 0` below. In "can i have a dog", the cut ends where "a" begins.
  const next = words[asks + 3];
  return asks >= 0 && next ? [...edits, { from: words[asks]!.from, to: next.from, instead: '' }] : edits;
}

/**
 * Cuts clauses that tell where something came from, such as "my grandma knitted it" after a comma.
 * A clause is looked at if its pronoun directly follows a mark, and it ends before the next mark,
 * so both marks stay in the text.
 */
function removePastInformation(words: readonly WordWithClass[]): Edit[] {
  return words.flatMap((one, i) => {
    if (!/^(?:my|our|we|i|he|she|they|his|her|their)$/.test(one.word) || !words[i - 1] || !isMark(words[i - 1]!))
      return [];
    const end = words.findIndex((other, at) => at > i && isMark(other));
    const clause = words.slice(i + 1, end < 0 ? undefined : end);
    const verb = clause.findIndex(
      ({ word, is }) => baseFormsOfIrregularVerbs.has(word) || (is === 'verb' && /ed$/.test(word)),
    );
    // The words between the pronoun and the verb. Without a verb this is empty, too, which is why
    // `verb < 0` is tested again at the end.
    const who = clause.slice(0, Math.max(0, verb));
    const isPast = clause.some(({ word }) => /^(?:ago|once|died|used)$/.test(word)) || clause[0]?.word === 'was';
    // An explicit sign of the past is enough for every pronoun. The clause has at least one word
    // here, since the sign was found in it.
    if (isPast) return [{ from: one.from, to: clause.at(-1)!.to, instead: '' }];
    if (/^(?:he|she|they|his|her|their)$/.test(one.word)) return [];
    // After "we" or "i" the verb has to follow at once, as in "we bought it". After "my" or "our",
    // the last word before the verb has to be a relative.
    const isOurs = /^(?:we|i)$/.test(one.word)
      ? !who.length
      : hypernymsOfNoun(who.at(-1)?.word ?? '').includes('relative');
    return verb < 0 || !isOurs ? [] : [{ from: one.from, to: clause.at(-1)!.to, instead: '' }];
  });
}

/**
 * Drops a posture that merely prepares another act. If the artist has an act for the second verb,
 * "kneels to tie a shoe" becomes "tying a shoe"; if not, the posture stays and the result is
 * "kneels, tying a shoe".
 */
function withPurpose(words: readonly WordWithClass[]): Edit[] {
  return words.flatMap((one, i) => {
    const next = words[i + 1];
    // Adverbs are skipped, so that "kneels down to tie" still leads back to "kneels".
    const before = words.slice(0, i).findLast(({ is }) => is !== 'adverb');
    if (one.word !== 'to' || next?.is !== 'verb' || before?.is !== 'verb' || !BENDING.test(before.word)) return [];
    const isSeenDone = findActForVerb(
      presentParticipleOf(next.word),
      words
        .slice(i + 2, i + 9)
        .map(({ word }) => word)
        .join(' '),
    );
    // In the second case, the edit starts one character early to take the space before "to" with
    // it, as the comma has to follow the word directly.
    return isSeenDone
      ? [{ from: before.from, to: next.to, instead: presentParticipleOf(next.word) }]
      : [{ from: one.from - 1, to: next.to, instead: `, ${presentParticipleOf(next.word)}` }];
  });
}

/**
 * The doubled letters are there for "stopping" and "sitting". Past forms such as "knelt" don't
 * match.
 */
const BENDING = /^(?:kneel|bend|stoop|crouch|lean|stopp?|sitt?|reach)(?:s|es|ing)?$/;

/** In "a prince offers her a ring" and "he kisses her neck", "her" is another person, whom the prompt doesn't name. */
function findUnnamedOthers(text: string): Set<string> {
  const { named, events } = parseEnglishText(text);
  const isAlive = (kind: string) => /^(?:person|animal)$/.test(kind);
  const isOnlyOne = named.filter(({ kind }) => isAlive(kind)).length === 1;
  return new Set(
    events.flatMap(({ by, verb, what, to, where }) => {
      // An event without a doer has no `by[0]`, so the length has to be tested before `doer` is
      // read.
      const doer = named[by[0]!];
      if (by.length !== 1 || !isAlive(doer!.kind) || / and /.test(doer!.told)) return [];
      return [...what, ...to, ...where.map(({ id }) => id)].flatMap(id => {
        const { told, kind } = named[id]!;
        if (kind !== 'part') return /^(?:him|her)$/.test(told) ? told : [];
        const [owner = '', part = ''] = told.toLowerCase().split(' ');
        // The owner is somebody else if the parser lists the pronoun as a being of its own, or if
        // a single living being is named and the verb is one that nobody does to their own neck.
        const isOfOther = named.some(one => one.told === owner) || (isOnlyOne && /^(?:kiss|bite)$/.test(verb));
        return /^(?:his|her)$/.test(owner) && !OWN_PARTS.test(part) && isOfOther ? `${owner} ${part}` : [];
      });
    }),
  );
}
/** The artist draws no other person for these. */
const OWN_PARTS = /^(?:hair|lips?|nails?|finger\w*|tongue|paws?|tail)$/;

/**
 * Goes from left to right and keeps in `known` which pronouns already have somebody to refer to.
 * "She walks a dog" becomes "a woman walks a dog", but after "a girl" the word "she" stays.
 */
function replacePronounsByPeople(words: readonly WordWithClass[], text: string): Edit[] {
  const known = new Set<string>();
  const others = words.some(({ word }) => /^(?:him|his|her)$/.test(word)) ? findUnnamedOthers(text) : new Set();
  return words.flatMap(({ word, is, from, to }, i) => {
    const next = words[i + 1];
    if (is === 'name' || (is === 'noun' && (isPersonNoun(word) || isAnimal(word) || meansPerson(word))))
      known.add('she').add('he').add('they');
    const isMine = word === 'me' && (words[i - 1]?.word === 'and' || next?.word === 'and');
    if (isMine) return [{ from, to, instead: 'somebody' }];
    // "My character", as in "my character punches a ghost", is drawn as a person without further description.
    const isHero = word === 'character' && /^(?:my|our|the|a)$/.test(words[i - 1]?.word ?? '') && next?.is === 'verb';
    if (isHero) return [{ from: words[i - 1]!.from, to, instead: 'somebody' }];
    // In "her dog", "her" is a possessive and not replaced.
    const isWhose = word === 'her' && (next?.is === 'noun' || next?.is === 'adjective');
    // Possessives are looked up together with their noun, as "her neck", the form in which
    // findUnnamedOthers returns them. Deleting the entry makes it count once, so a later "her" is
    // judged by `known` again.
    const isOther = others.delete(isWhose || word === 'his' ? `${word} ${next?.word}` : word);
    const who = /^(?:she|her)$/.test(word)
      ? 'she'
      : /^(?:he|him)$/.test(word) || (word === 'his' && isOther)
        ? 'he'
        : word === 'they'
          ? word
          : undefined;
    // A pronoun is not replaced if it can refer to a person who was named before.
    if (!who || (!isOther && (isWhose || known.has(who))) || (who === 'they' && i)) return [];
    // From here on the pronoun refers to the person just written, so a second "she" doesn't become
    // a second woman.
    known.add(who);
    const isOwner = isWhose || word === 'his';
    const instead = { she: 'a woman', he: 'a man', they: 'two people' }[who];
    return [{ from, to, instead: isOwner ? `${instead}'s` : instead }];
  });
}

/**
 * Names the thing after a preposition: "a table, a cat sleeps under it" gets "under the table".
 * Commas don't end the search for it, but full stops and semicolons do.
 */
function replaceItByThing(words: readonly WordWithClass[]): Edit[] {
  return words.flatMap(({ word, from, to }, i) => {
    const lead = words[i - 1]?.word ?? '';
    if (word !== 'it' || !/^(?:on|in|under|over|behind|inside|around)$/.test(lead) || words[i + 1]?.is === 'verb')
      return [];
    const start = words.findLastIndex((one, at) => at < i && /^[.;!?]$/.test(one.word));
    const things = words.slice(start + 1, i).filter(one => one.is === 'noun' && lookUpThing(one.word));
    // In "a cake with candles on it", "it" needs no replacement.
    if (words.slice(i - 4, i).some(one => one.word === 'with')) return [];
    // If the last noun before the preposition is itself a drawn thing, it is what lies there and
    // can't be "it". In the example, the cat is left out and the table remains.
    const own = things.at(-1) && things.at(-1) === words.slice(0, i - 1).findLast(one => one.is === 'noun');
    const [thing] = own ? things.slice(0, -1) : things;
    if (!thing) return [];
    // Keeps the first half of a compound, so that "coffee table" doesn't shrink to "table".
    const which = words[words.indexOf(thing) - 1];
    return [{ from, to, instead: `the ${which?.is === 'noun' ? `${which.word} ` : ''}${thing.word}` }];
  });
}

/**
 * Puts "the " before a bare noun that was mentioned earlier, so "a dog runs, dog barks" goes on
 * with "the dog barks". Plurals and first halves of compounds are left alone.
 */
function removeRepeatedSubjects(words: readonly WordWithClass[]): Edit[] {
  return words.flatMap(({ word, is, from }, i) =>
    is === 'noun' &&
    words[i - 1] &&
    isMark(words[i - 1]!) &&
    (isPersonNoun(word) || isAnimal(word)) &&
    !/s$/.test(word) &&
    words[i + 1]?.is !== 'noun' &&
    words.slice(0, i).some(one => one.word === word)
      ? [{ from, to: from, instead: 'the ' }]
      : [],
  );
}

const lookUpThing = (word: string) =>
  !placeByWord.has(word) && findDrawingForNoun(word) !== undefined && findDrawingForNoun(word) !== 'person';

/**
 * Turns "is a" into a description of one figure, where the text would otherwise name two.
 */
function joinSentencesOnSameSubject(words: readonly WordWithClass[]): Edit[] {
  return words.flatMap((one, i) => {
    const article = words[i + 1];
    // Whether a clause with "who" describes the noun before it, as in "a burglar who is a cat".
    const isAside = /^(?:who|that)$/.test(words[i - 1]?.word ?? '') && words[i - 2]?.is === 'noun';
    const before = words[i - (isAside ? 2 : 1)];
    if (one.word !== 'is' || !before || !/^an?$/.test(article?.word ?? '')) return [];
    const at = words.findIndex((other, k) => k > i + 1 && other.is !== 'adjective' && other.is !== 'adverb');
    const noun = words[at];
    if (noun?.is !== 'noun' || words[at + 1]?.is === 'noun') return [];
    const animal = words.slice(0, i).findLast(({ word, is }) => is === 'noun' && isAnimal(word));
    // The second noun only repeats the animal: "it is a brown dog" after "a dog" is cut to "it is
    // brown".
    if (/^(?:he|she|it)$/.test(before.word) && animal && isAnimal(noun.word))
      return findDrawingForNoun(noun.word) === findDrawingForNoun(animal.word) ||
        hypernymsOfNoun(noun.word).includes(animal.word)
        ? [
            { from: article!.from, to: article!.to + 1, instead: '' },
            { from: noun.from - 1, to: noun.to, instead: '' },
          ]
        : [];
    const isKnown = /^(?:he|she)$/.test(before.word) && words.slice(0, i).some(({ word }) => isPersonNoun(word));
    const isSomebody = isKnown || (before.is === 'noun' && isPersonNoun(before.word));
    if (isSomebody && isPersonNoun(noun.word)) return [{ from: one.from, to: one.to, instead: 'as' }];
    // In "the driver is an octopus", the octopus replaces the driver.
    const start = words.findLastIndex((other, k) => k < i && isMark(other)) + 1;
    // This holds just for the subject that opens the prompt, because the new one is inserted at
    // its first word: "the driver is an octopus" becomes "an octopus as the driver".
    return isSomebody && isAnimal(noun.word) && start === 0
      ? [
          {
            from: words[0]!.from,
            to: words[0]!.from,
            instead: `${addIndefiniteArticle(noun.word)} as ${/^(?:an?|the|my|our)$/.test(words[0]!.word) ? '' : 'a '}`,
          },
          { from: (isAside ? words[i - 1]! : one).from - 1, to: noun.to, instead: '' },
        ]
      : [];
  });
}
