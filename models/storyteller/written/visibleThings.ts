import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { isNoun, type ParsedMessage } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { type Fact, type FactIndex, isFactKnownByNow, wordMeaningsOf } from './facts';
import { createCountTest, type NamedCharacters, nameWordsOfCharacters } from './questionSearch';
import { isInPastTense } from './statementKinds';

/** Actions that show the player a thing. */
export const lookingActionPattern =
  /^(?:look|open|read|count|touch|take|move|smell|listen|go|search|find|hold|use|work|dig|clean|taste|eat|drink|knock|climb|turn|study|examine|inspect|check|feel|lift|pick|watch)$/;
const closely =
  /^(?:look|open|take|move|steal|lift|grab|read|count|search|find|check|study|examine|inspect|listen|smell|dig|watch)$/;
/** Minimum share of the searched words that a description must contain. */
const ENOUGH = 0.5;
/** In characters: a text this recent isn't repeated. */
const JUST = 700;

/** Habits and past events aren't visible. */
const habitual = /\b(?:always|never|often|sometimes|usually) \p{Ll}+s\b/u;
const ofPast = /\b(?:years? ago|when (?:he|she|they) was|as a child|used to)\b/;
/** Plans and wishes aren't visible. */
const planned = /\b(?:wants?|plans?|hopes?|(?:is|are) going|(?:is|are) about|has|have) to\b/;

export const isLookingAction = ({ deed, verb = '' }: ParsedMessage) =>
  closely.test(deed ?? '') || closely.test(verb) || deed === 'take';

/** Sentences about lasting things: "There is a blue thread on the door", but not "the conductor comes". */
export const lastingThingPattern =
  /^(?!.*\b(?:you|morning|evening|night|noon|midnight)\b)(?:(?:There|The|An?|His|Her|Their|\p{Lu}\p{L}+’s)\b[^,]*? (?:is|are|has|have|lies|stands|hangs)|(?:\p{Lu}\p{L}+ ){1,3}is (?:in|on|under|behind|inside|locked|tied|lying|sitting|asleep|hidden|dead))\b/u;

const lying = /\b(behind|under|underneath|beneath|inside|below|above)\b/;
/**
 * Whether the action reveals what is at a place: to find "The gold is behind the barrels", the player has to do more
 * than look at the barrels.
 */
const isWhere = (text: string, typed: string, verb: string) => {
  const [where = ''] = lying.exec(text) ?? [];
  return (
    !where || typed.includes(where) || /^(?:open|take|move|lift|search|steal|grab|dig|empty|pull|push)$/.test(verb)
  );
};

/**
 * Whether the thing is the subject: "The radio is broken" is about the radio, "he broke the radio because of the
 * police" isn't.
 */
function isOfThing(text: string, words: ReadonlySet<string>): boolean {
  const [, before = text] =
    /^((?:\S+ ){1,6}?)(?:is|are|was|were|has|have|had|can|will|smells?|lies?|stands?|hangs?|leaks?|leads?|shows?|says?|needs?|gets?|\p{Ll}{3,}(?:s|ed))\b/u.exec(
      text,
    ) ?? [];
  const [, where = ''] =
    /\b(?:in|on|under|behind|inside|beneath|at|beside|near|from|through|out of) ((?:\S+ ?){1,5})/.exec(text) ?? [];
  return [...wordMeaningsOf(`${before} ${where}`)].some(word => !word.startsWith('~') && words.has(word));
}

/** "Ballet" must not match "ballet shoe". */
const isOfOther = (text: string, typed: string) =>
  typed
    .split(' ')
    .filter(word => word.length > 3 && isNoun(word))
    .some(word => {
      const [whole, next = ''] = new RegExp(`\\b${escapeRegExp(word)} (\\p{Ll}+)`, 'u').exec(text) ?? [];
      return isNoun(next) && !typed.includes(whole!);
    });

/** Returns the author's description of a thing or place that the player uses. */
export function findShownDescription(
  page: ReplyInProgress,
  known: NamedCharacters,
  facts: FactIndex,
): { shown?: Fact[]; isKnown?: boolean } {
  const { reading, part, memory } = page;
  const deed = reading.deed ?? '';
  const verb = reading.verb ?? '';
  if (
    page.isDoneToThem ||
    !part ||
    part.isQuestion ||
    !(lookingActionPattern.test(deed) || lookingActionPattern.test(verb))
  )
    return {};
  // The next scene already describes the place.
  if (deed === 'go' && page.follows?.startsWith('You come to ')) return { isKnown: true };
  const names = nameWordsOfCharacters(known);
  const [, ...rest] = part.text.replace(/^i (?:\p{L}+ly )?/u, '').split(' ');
  const words = new Set(
    [...wordMeaningsOf(rest.join(' '))].filter(
      word =>
        !word.startsWith('~') &&
        !/^(?:look|see|go|careful|close|thing|around|outside|inside|upstairs|downstairs|back|dig|search|find|open|read|count|first|last|next|whole|same|own|one|two|three|four|five|six|seven|eight|nine|ten|some|few|all)$/.test(
          word,
        ),
    ),
  );
  if (![...words].some(word => !names.has(word) && facts.has(word))) return {};
  const isClose = closely.test(deed) || closely.test(verb);
  const isAgain =
    isClose && !/^(?:take|move|steal|lift|grab|dig)$/.test(deed) && !/^(?:take|move|steal|lift|grab)$/.test(verb);
  const newest = memory.all.slice(-JUST);
  const isOfPeople = ({ block, text, slug }: Fact) =>
    /^(?:You\b(?! notice\b)|“)/.test(text) ||
    habitual.test(text) ||
    planned.test(text) ||
    block.startsWith('talk-') ||
    (slug !== undefined && /\b(?:he|she)\b/.test(text)) ||
    known.people.some(({ name, short }) => block.startsWith(`${name}-`) || text.startsWith(`${short} `));
  const isOpen = (fact: Fact) =>
    !isOfPeople(fact) &&
    !fact.by &&
    (!fact.isAhead || (lastingThingPattern.test(fact.text) && isFactKnownByNow(fact, memory.mentioned))) &&
    isOfThing(`${fact.title ?? ''} ${fact.text}`, words) &&
    (fact.isHidden || !isInPastTense(fact.text) || /\b(?:is|are|lies|stands?|has|have)\b/.test(fact.text)) &&
    (!fact.isHidden || (isClose && isWhere(fact.text, part.text, verb) && !isOfOther(fact.text, part.text))) &&
    (!fact.isKept || lying.test(fact.text)) &&
    isNews(fact.text);
  const isNews = (text: string) =>
    !page.hasWritten(text) && !ofPast.test(text) && !(isAgain ? newest.includes(text) : memory.mentioned(text));
  const fits = deed === 'count' || verb === 'count' ? createCountTest(words) : undefined;
  const found = facts.find({ words, names, fits, isOpen, isNow: true });
  if (found && found.share >= ENOUGH) return { shown: found.facts };
  // A repeated look shows the same again, and nothing new is invented.
  const before = facts.find({
    words,
    names,
    isOpen: fact =>
      !isOfPeople(fact) &&
      !fact.by &&
      (!fact.isAhead || (lastingThingPattern.test(fact.text) && isFactKnownByNow(fact, memory.mentioned))) &&
      !page.hasWritten(fact.text) &&
      (!fact.isHidden || memory.mentioned(fact.text)),
  });
  const isKnown = before !== undefined && before.share >= ENOUGH;
  return isKnown && isClose ? { shown: before.facts } : { isKnown };
}
