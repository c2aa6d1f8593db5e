/*
 * Carries out one requested change on the texts of a persona. applyChangeToTexts picks a branch by
 * the kind of change; a typical branch first tries to edit an existing statement in place and adds
 * a new sentence if that finds nothing. Its local functions changeTexts and adding do these two
 * steps and are also handed to the helpers for other people and for removals. Renaming, removing
 * and lengthening have functions of their own below. The given texts are not modified: a result is
 * an object with new texts or a string with a reason.
 */
import { addIndefiniteArticle } from '../../language/pronouns';
import type { PersonaFieldName } from '../form';
import type { PersonaTextChanges } from '../plan';
import type { InventableFact, PersonaChange } from '../reading/change';
import { findToneByWord } from '../words/tones';
import { added, isAlreadyStated } from './addingSentences';
import { replaceAge, shiftAgeAdjective } from './ages';
import { changeDegreeOfQuality, findSynonymsAndOpposites } from './degrees';
import type { NoChangeReason, PersonaEditContext } from './editContext';
import { replacePronounGender } from './gender';
import { fillPersonPlaceholders, type GrammaticalPerson, toSentenceWithPlaceholders } from './grammaticalPerson';
import { shortenPersonaText } from './length';
import { changeAppearance, replaceClothes } from './looks';
import { renameOtherPerson, replacePersonName } from './naming';
import { changeOtherPerson } from './others';
import {
  findWordRange,
  parseRemovalTarget,
  removeAllMentionsOf,
  removeContradictedStatements,
  removeDeniedStatements,
  removeSentenceByPosition,
  removeTargetFromText,
  splitIntoWords,
} from './removing';
import {
  correctStatedCount,
  isAlreadyDescribedAs,
  isOccupationWord,
  isSpeciesPhrase,
  replaceOccupation,
  replaceSpecies,
  replaceThing,
} from './swapping';

export { detectGrammaticalPerson } from './grammaticalPerson';

export type PersonaTexts = Record<PersonaFieldName, string>;

export interface PersonaChangeContext {
  speaker: GrammaticalPerson;
  field?: PersonaFieldName;
  /** Age of the persona, which is used if no text mentions one. */
  age: number;
  /**
   * Supplies an invented name, surname or other detail, which is then treated like a requested
   * one.
   */
  another: (what: InventableFact) => string;
  more: (field: PersonaFieldName, tone?: string) => string | undefined;
}

/**
 * Fields that are edited if the request names none; the scenario is left out and has to be asked
 * for, except in renaming and swapping.
 */
const FIELDS = ['description', 'summary'] as const;

/** Returns only the changed texts, or the reason why nothing changed. */
export function applyChangeToTexts(
  texts: PersonaTexts,
  change: PersonaChange,
  means: PersonaChangeContext,
): PersonaTextChanges | NoChangeReason {
  const { speaker, field } = means;
  const where: readonly PersonaFieldName[] = field ? [field] : FIELDS;
  // Runs make on the chosen fields and collects the results. It returns undefined instead of an
  // empty object, so that callers can chain the next attempt with ??.
  const changeTexts = (make: (text: string) => string | undefined, fields = where): PersonaTextChanges | undefined => {
    const found = fields.flatMap(name => {
      const text = texts[name] && make(texts[name]);
      // An empty string from make is a real result, as the text may have been removed completely;
      // an empty string from a field that was empty before is not.
      return text === undefined || (text === '' && !texts[name]) ? [] : [[name, text] as const];
    });
    return found.length ? Object.fromEntries(found) : undefined;
  };
  const main = field ?? 'description';
  // The order matters: a detail that is already stated ends the work, a wrong count or old clothes
  // are corrected in place, and only then is a sentence added.
  const adding = (told: string, topic: Parameters<typeof added>[2]): PersonaTextChanges | NoChangeReason => {
    if (main === 'scenario') return inScene(texts.scenario, told);
    if (where.some(name => isAlreadyStated(texts[name], told))) return 'same';
    const renewed = changeTexts(text => correctStatedCount(text, told) ?? replaceClothes(text, told));
    if (renewed) return renewed;
    // For "Likes dogs" statements of dislike about dogs are removed first, and for "Hates dogs"
    // statements of liking. This applies to a single word after the verb.
    const [, feeling = '', thing = ''] = /^(Likes|Loves|Hates|Dislikes) (\p{L}+)$/u.exec(told) ?? [];
    const old = thing
      ? removeContradictedStatements(texts[main], thing, /^L/.test(feeling) ? DISLIKE : LIKE)
      : texts[main];
    // Statements that deny the new detail go before it is added, so that the text doesn't
    // contradict itself.
    return { [main]: added(removeDeniedStatements(old, told) ?? old, told, topic, speaker) };
  };

  switch (change.kind) {
    case 'name': {
      // This is about somebody else: with "brother" as of and the name Tom, the brother is
      // renamed, or "{Her} brother is called Tom" is added if no text could be changed.
      if (change.of)
        return (
          changeTexts(text => renameOtherPerson(text, change.of!, change.name)) ??
          adding(`{Her} ${change.of} is called ${change.name}`, 'ties')
        );
      return calledAnew(texts, change, speaker);
    }
    case 'invent':
      if (change.what === 'name') return calledAnew(texts, { name: means.another('name') }, speaker);
      if (change.what === 'surname')
        return calledAnew(texts, { name: means.another('surname'), isLast: true }, speaker);
      return adding(means.another(change.what), change.what === 'nickname' ? 'habits' : change.what);
    case 'age':
    case 'years': {
      // Inexact steps grow with ages above 60: at 90, a step of 10 becomes 10 * 1.5 = 15, giving
      // 105. At 30, a step of -20 would give 10 and ends at 18. An age below 18 is not lowered at
      // all, because it is its own limit.
      const to = (age: number) => {
        if (change.kind === 'age') return change.age;
        const by = change.isExact ? change.by : Math.round(change.by * Math.max(1, age / 60));
        // Requests can't make an adult persona younger than 18.
        return Math.max(age + by, Math.min(age, 18));
      };
      const found = changeTexts(text => replaceAge(text, to));
      if (found) return found;
      // An exact number of years can't be expressed by "young" or "old", so this attempt is
      // limited to vague requests.
      const inWords =
        change.kind === 'years' &&
        !change.isExact &&
        changeTexts(text => shiftAgeAdjective(text, Math.sign(change.by)));
      return inWords || adding(`Is ${to(means.age)}`, 'habits');
    }
    case 'gender': {
      if (change.gender === speaker.gender) return 'same';
      // Both FIELDS are changed even if the request names one field, so that description and
      // summary don't use different pronouns.
      return (
        changeTexts(text => replacePronounGender(text, change.gender, speaker.gender), FIELDS) ??
        adding(`Is ${change.phrase}`, 'looks')
      );
    }
    case 'degree': {
      const { of, quality, step } = change;
      if (of) {
        const how = step < 0 ? `less ${quality}` : quality;
        // Plurals and "hair" take no article: "Has long hair", but "Has a long beard".
        return (
          changeTexts(text => changeAppearance(text, of, change)) ??
          adding(`Has ${/s$|^hair$/.test(of) ? how : addIndefiniteArticle(how)} ${of}`, 'looks')
        );
      }
      const ruledOut = CONTRADICTING_DETAILS.get(quality);
      if (ruledOut) {
        // "bald" rules out mentions of hair, so these are removed before "Is bald" is added. The
        // sentence goes into the description left by the removal, otherwise the removed words
        // would come back.
        const found = changeTexts(text => removeAllMentionsOf(text, ruledOut, speaker.gender));
        const description = added(found?.description ?? texts.description, `Is ${quality}`, 'looks', speaker);
        return { ...found, description };
      }
      if (step === 0 && where.some(name => isAlreadyStated(texts[name], `Is ${quality}`))) return 'same';
      const found = changeTexts(text => changeDegreeOfQuality(text, { quality, step }));
      if (found) return found;
      // Nothing was there to weaken, so the text gets a denial: step -1 gives "Is not quite so
      // tall", a larger one "Is not very tall".
      if (step < 0) return adding(`Is not ${step === -1 ? 'quite so' : 'very'} ${quality}`, 'habits');
      return adding(
        `Is ${step === 1 ? 'quite ' : step === 3 ? 'very ' : ''}${quality}`,
        findSynonymsAndOpposites(quality)[1].includes('short') ? 'looks' : 'habits',
      );
    }
    case 'look': {
      const { noun, how } = change;
      const isOwned = /^(?:hair|eyes|skin|teeth|hands|lips|legs|arms|eyebrows|ears|fingers)$/.test(noun);
      const shaved =
        noun === 'hair' &&
        changeTexts(text =>
          replaceThing(text.replace(/\ba shaved head\b/, 'shaved head'), 'shaved head', `${how} hair`),
        );
      return (
        changeTexts(text => changeAppearance(text, noun, how)) ||
        shaved ||
        (main === 'scenario' && 'notThere') ||
        adding(`Has ${isOwned || /^an? /.test(how) ? how : addIndefiniteArticle(how)} ${noun}`, 'looks')
      );
    }
    case 'become': {
      if (where.some(name => isAlreadyDescribedAs(texts[name], change.phrase))) return 'same';
      const phrase = /^(?:an?|the) /i.test(change.phrase) ? change.phrase : addIndefiniteArticle(change.phrase);
      // A species is tried before an occupation, and a phrase that names a species never replaces
      // an occupation. The sentence "Is a ..." is the last resort.
      return (
        changeTexts(text => replaceSpecies(text, phrase)) ||
        (isOccupationWord(splitIntoWords(phrase).at(-1) ?? '') &&
          !isSpeciesPhrase(phrase) &&
          changeTexts(text => replaceOccupation(text, phrase))) ||
        adding(`Is ${phrase}`, 'habits')
      );
    }
    case 'swap': {
      // Swapping the persona's own name is a renaming, which also keeps the name field in step
      // with the texts.
      const isName = [texts.name.trim(), speaker.name].some(name => name && name === change.what);
      if (isName) return calledAnew(texts, { name: change.by }, speaker);
      const all: readonly PersonaFieldName[] = field ? [field] : ['description', 'summary', 'scenario'];
      const found = changeTexts(text => replaceThing(text, change.what, change.by), all);
      // The fallback is a complete change of its own and runs through this function again with the
      // same texts, which no attempt has altered.
      return found ?? (change.otherwise ? applyChangeToTexts(texts, change.otherwise, means) : 'notThere');
    }
    case 'other':
      return changeOtherPerson(change, { wherever: changeTexts, adding });
    case 'go':
      return gone(texts, change, { wherever: changeTexts, adding, speaker, field });
    case 'add': {
      if (change.under && !field)
        return {
          description: added(
            texts.description,
            chooseVerbForDetail(change.told, change.under),
            change.topic,
            speaker,
            change.under,
          ),
        };
      // For "{Her} mother is alive" this takes "mother", so that statements to the contrary can be
      // removed before the new one is added.
      const alive = /^\{Her\} (\w+)\b.* (?:alive|living)\b/.exec(change.told)?.[1];
      if (!alive) return adding(change.told, change.topic);
      const revived = changeTexts(text => removeContradictedStatements(text, alive)) ?? {};
      return {
        ...revived,
        description: added(revived.description ?? texts.description, change.told, change.topic, speaker),
      };
    }
    case 'length':
      // Shortening works on one field; 'short' tells the caller that there was nothing left to
      // cut.
      if (change.way < 0) return changeTexts(shortenPersonaText, [main]) ?? 'short';
      return moreOf(texts, means, main);
    case 'tone':
      // An unknown tone gives undefined, and moreOf then asks for a text without a tone.
      return moreOf(texts, means, main, findToneByWord(change.word)?.words.split(' ')[0]);
  }
}

/** In "add chess to her likes", the new detail is "likes chess" instead of "has chess". */
const chooseVerbForDetail = (text: string, under: string) =>
  /^(?:likes?|loves?|hobbies|interests|favou?rites)$/i.test(under)
    ? text.replace(/^Has/, 'Likes')
    : /^(?:dislikes?|hates?)$/i.test(under)
      ? text.replace(/^Has/, 'Hates')
      : text;

const LIKE = /\b(?:likes?|loves?|adores?|fond of)\b/i;
const DISLIKE = /\b(?:hates?|dislikes?|fears?|afraid of|scared of|can['’]t stand)\b/i;

const CHILDREN = ['child', 'son', 'daughter'];
/**
 * Maps a quality to the nouns whose mentions it makes false. A new entry takes effect in the
 * 'degree' branch without other changes.
 */
const CONTRADICTING_DETAILS = new Map([
  ['clean-shaven', ['beard', 'moustache', 'stubble']],
  ['beardless', ['beard']],
  ['bald', ['hair']],
  ['childless', CHILDREN],
]);

function moreOf(
  texts: PersonaTexts,
  { more, speaker }: PersonaChangeContext,
  field: PersonaFieldName,
  tone?: string,
): PersonaTextChanges | NoChangeReason {
  const text = more(field, tone);
  if (!text) return 'nothing';
  return {
    [field]:
      field === 'scenario'
        ? insertBeforeLastParagraph(texts.scenario, text)
        : added(texts[field], text, 'habits', speaker),
  };
}

/** A scene must end with what the user has to answer. */
function insertBeforeLastParagraph(scene: string, text: string) {
  // Several blank lines count as one break. Paragraphs A and B become A, the text and B; an empty
  // scene becomes the text alone, because trim removes the leading break.
  const parts = scene.trim().split(/\n{2,}/);
  return parts.length > 1
    ? [...parts.slice(0, -1), text, parts.at(-1)].join('\n\n')
    : `${scene.trim()}\n\n${text}`.trim();
}

function inScene(scene: string, text: string): PersonaTextChanges | NoChangeReason {
  // "Has a knife" is reduced to "a knife" and told as "There is a knife.", since a scene describes
  // what is present.
  const thing = text.replace(/^Has /, '');
  if (isAlreadyStated(scene, thing)) return 'same';
  const isSentence = thing === text && !/^(?:Is|Owns|Wears) /.test(text);
  return {
    scenario: insertBeforeLastParagraph(
      scene,
      isSentence ? `${fillPersonPlaceholders(text, { name: '' })}.` : `There is ${thing}.`,
    ),
  };
}

function calledAnew(
  texts: PersonaTexts,
  { name, isLast }: { name: string; isLast?: boolean },
  { name: text }: GrammaticalPerson,
): PersonaTextChanges | NoChangeReason {
  const old = texts.name.trim() || text;
  const [first = '', ...rest] = old.split(' ');
  // From "Anna Berg", the surname "Holm" gives "Anna Holm" and the single word "Clara" gives
  // "Clara Berg"; "Clara Holm" replaces the whole name.
  const now = isLast ? `${first} ${name}` : rest.length && !/ /.test(name) ? `${name} ${rest.join(' ')}` : name;
  if (now === old) return 'same';
  // The scenario is included, because an old name left there would look like another person.
  // Without an old name there is nothing to search for, and the texts are copied.
  const all = (['summary', 'description', 'scenario'] as const).map(field => [
    field,
    old ? replacePersonName(texts[field], old, now) : texts[field],
  ]);
  return { name: now, ...Object.fromEntries(all) };
}

function gone(
  texts: PersonaTexts,
  { what, otherwise }: Extract<PersonaChange, { kind: 'go' }>,
  { wherever, adding, speaker, field }: PersonaEditContext,
): PersonaTextChanges | NoChangeReason {
  // A what of nothing but underscores empties the whole named field; a field that is already blank
  // is reported as 'notThere'.
  if (field && /^_+$/.test(what)) return texts[field].trim() ? { [field]: '' } : 'notThere';
  if (/^(?:any )?(?:children|kids)$/i.test(what)) {
    const found = wherever(text => removeAllMentionsOf(text, CHILDREN, speaker.gender));
    if (found) return found;
  }
  // Positions are tried before parseRemovalTarget, which would otherwise take such a request for
  // the name of a thing. They refer to one field, since a position in two texts would remove two
  // sentences.
  const placed = wherever(text => removeSentenceByPosition(text, what), [field ?? 'description']);
  if (placed) return placed;
  const named = parseRemovalTarget(what);
  if (!named) return 'notThere';
  const isThere = (text: string) => Boolean(findWordRange(named.head, text));
  // Texts without the head word are skipped, so they don't appear among the changed ones. Both "I"
  // and "you" texts are passed on as 'i'.
  const found = wherever(text =>
    isThere(text) ? removeTargetFromText(text, named, speaker.person ? 'i' : (speaker.gender ?? 'they')) : undefined,
  );
  if (found) return found;
  // If there was nothing to remove, the alternative statement is added, for example as "{She}
  // {verb:have} ...".
  return otherwise ? adding(toSentenceWithPlaceholders(otherwise), 'habits') : 'notThere';
}
