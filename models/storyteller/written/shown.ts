import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Page } from '../page';
import { isNoun, type Reading } from '../reading';
import { countOf, type Known, namesIn } from './asked';
import { type Fact, type Facts, hasHappened, wordsIn } from './facts';
import { isOver } from './telling';

/** Whoever does these sees what is there. */
export const seeing =
  /^(?:look|open|read|count|touch|take|move|smell|listen|go|search|find|hold|use|work|dig|clean|taste|eat|drink|knock|climb|turn|study|examine|inspect|check|feel|lift|pick|watch)$/;
const closely =
  /^(?:look|open|take|move|steal|lift|grab|read|count|search|find|check|study|examine|inspect|listen|smell|dig|watch)$/;
/** As much of what is looked at has to be in what is seen. */
const ENOUGH = 0.5;
/** So many letters of a text are before the player’s eyes. */
const JUST = 700;

/** What is said of people is no sight, and neither is what they always do. */
const habitual = /\b(?:always|never|often|sometimes|usually) \p{Ll}+s\b/u;
const ofPast = /\b(?:years? ago|when (?:he|she|they) was|as a child|used to)\b/;
/** What somebody is going to do, or would like to, is nothing to see. */
const planned = /\b(?:wants?|plans?|hopes?|(?:is|are) going|(?:is|are) about|has|have) to\b/;

export const isSeeing = ({ deed, verb = '' }: Reading) =>
  closely.test(deed ?? '') || closely.test(verb) || deed === 'take';

/** "There is a blue thread on the door" can still be seen, and "the conductor comes" is over. */
export const isStanding =
  /^(?!.*\b(?:you|morning|evening|night|noon|midnight)\b)(?:(?:There|The|An?|His|Her|Their|\p{Lu}\p{L}+’s)\b[^,]*? (?:is|are|has|have|lies|stands|hangs)|(?:\p{Lu}\p{L}+ ){1,3}is (?:in|on|under|behind|inside|locked|tied|lying|sitting|asleep|hidden|dead))\b/u;

const lying = /\b(behind|under|underneath|beneath|inside|below|above)\b/;
/** "The gold is behind the barrels": whoever only looks at them sees barrels. */
const isWhere = (text: string, typed: string, verb: string) => {
  const [where = ''] = lying.exec(text) ?? [];
  return (
    !where || typed.includes(where) || /^(?:open|take|move|lift|search|steal|grab|dig|empty|pull|push)$/.test(verb)
  );
};

/** "The radio is broken" is about the radio, and "he broke the radio because of the police" is not: a thing comes first, or is where something is. */
function isOfThing(text: string, words: ReadonlySet<string>): boolean {
  const [, before = text] =
    /^((?:\S+ ){1,6}?)(?:is|are|was|were|has|have|had|can|will|smells?|lies?|stands?|hangs?|leaks?|leads?|shows?|says?|needs?|gets?|\p{Ll}{3,}(?:s|ed))\b/u.exec(
      text,
    ) ?? [];
  const [, where = ''] =
    /\b(?:in|on|under|behind|inside|beneath|at|beside|near|from|through|out of) ((?:\S+ ?){1,5})/.exec(text) ?? [];
  return [...wordsIn(`${before} ${where}`)].some(word => !word.startsWith('~') && words.has(word));
}

/** Whoever watches the ballet has not looked into a ballet shoe. */
const isOfOther = (text: string, typed: string) =>
  typed
    .split(' ')
    .filter(word => word.length > 3 && isNoun(word))
    .some(word => {
      const [whole, next = ''] = new RegExp(`\\b${escapeRegExp(word)} (\\p{Ll}+)`, 'u').exec(text) ?? [];
      return isNoun(next) && !typed.includes(whole!);
    });

/** What an author has written of a thing or a place, for whoever has to do with it. */
export function shownBy(page: Page, known: Known, facts: Facts): { shown?: Fact[]; isKnown?: boolean } {
  const { reading, part, memory } = page;
  const deed = reading.deed ?? '';
  const verb = reading.verb ?? '';
  if (page.isDoneToThem || !part || part.isQuestion || !(seeing.test(deed) || seeing.test(verb))) return {};
  // Where the story comes to next it says what is there.
  if (deed === 'go' && page.follows?.startsWith('You come to ')) return { isKnown: true };
  const names = namesIn(known);
  const [, ...rest] = part.text.replace(/^i (?:\p{L}+ly )?/u, '').split(' ');
  const words = new Set(
    [...wordsIn(rest.join(' '))].filter(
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
    (!fact.isAhead || (isStanding.test(fact.text) && hasHappened(fact, memory.mentioned))) &&
    isOfThing(`${fact.title ?? ''} ${fact.text}`, words) &&
    (fact.isHidden || !isOver(fact.text) || /\b(?:is|are|lies|stands?|has|have)\b/.test(fact.text)) &&
    (!fact.isHidden || (isClose && isWhere(fact.text, part.text, verb) && !isOfOther(fact.text, part.text))) &&
    (!fact.isKept || lying.test(fact.text)) &&
    isNews(fact.text);
  const isNews = (text: string) =>
    !page.hasWritten(text) && !ofPast.test(text) && !(isAgain ? newest.includes(text) : memory.mentioned(text));
  const fits = deed === 'count' || verb === 'count' ? countOf(words) : undefined;
  const found = facts.find({ words, names, fits, isOpen, isNow: true });
  if (found && found.share >= ENOUGH) return { shown: found.facts };
  // Whoever looks once more sees the same, and what has been told just now needs no invention beside it.
  const before = facts.find({
    words,
    names,
    isOpen: fact =>
      !isOfPeople(fact) &&
      !fact.by &&
      (!fact.isAhead || (isStanding.test(fact.text) && hasHappened(fact, memory.mentioned))) &&
      !page.hasWritten(fact.text) &&
      (!fact.isHidden || memory.mentioned(fact.text)),
  });
  const isKnown = before !== undefined && before.share >= ENOUGH;
  return isKnown && isClose ? { shown: before.facts } : { isKnown };
}
