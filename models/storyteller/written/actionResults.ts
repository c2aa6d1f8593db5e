import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { ReplyInProgress } from '../replyInProgress';
import { textOfMessage } from '../turn';
import type { CompiledStory } from '.';
import type { CodexReader } from './codexReader';
import { wordMeaningsOf } from './facts';
import { findFacts } from './questionSearch';
import { type FactTeller, isConditionMet, isNewTo } from './tellFacts';

const looking = /^(?:look|open|read|count|touch|take|move|smell|listen|hold|work|clean|plant|go|climb)$/;
/** Hidden things are found by players who handle what they are in, not by a look round. */
const searching = /^(?:open|take|move|plant|break|loosen)$/;
const lying = /\b(?:behind|under|underneath|beneath|inside|into|in)\b/;
const round = /\b(?:a?round|about|everywhere|for (?:clues|evidence|anything))$/;
const unheard = ['For a moment there is only your own breath.', 'Nothing answers.', 'It is quiet.'];

/** Finds what the author has written about the result of the player's action, or about its place or thing. */
export function findActionResult(
  page: ReplyInProgress,
  story: CompiledStory,
  codex: CodexReader,
  { personOf, narrate, say, isSecretOf }: FactTeller,
): string | undefined {
  const { reading, part, isTold, isDoneToThem } = page;
  const { verb = '', deed = /^i feel /.test(part?.text ?? '') ? 'touch' : '' } = reading;
  const typed = part?.text ?? reading.text;
  const isNew = isNewTo(page);
  const result = story.plot?.results.find(({ when, told }) => !isTold(told) && isConditionMet(when, typed));
  if (result) return page.use(result.told);
  const person = personOf(page.who);
  const secret = person?.conditions.some(condition => isConditionMet(condition, typed, 0.5))
    ? story.facts.all.find(fact => isSecretOf(person, fact) && isNew(fact.text))
    : undefined;
  if (secret) return say(page, [secret]);
  if (isDoneToThem) {
    const look = deed === 'look' ? person?.looks.find(text => !isTold(text)) : undefined;
    return look && page.use(look);
  }
  const document = /^read/.test(verb) ? codex.document(typed) : undefined;
  if (document) {
    page.steps.push(...document.steps);
    return page.use(`\n\n${document.text}`);
  }
  const place = findPlace(page, story, typed);
  if (place) return page.use(place);
  const things = typed.replace(/^(?:i )?(?:\p{L}+ly )?\p{L}+ ?/u, '');
  // Players who look round find the next clue, others what is in the thing that they open.
  const isRound = deed === 'look' && round.test(typed);
  const isThere = (text: string) => !/^(?:go|climb|leave)$/.test(deed) && isInside(text, things);
  const clue = story.plot?.clues.find(text => isNew(text) && (isRound || isThere(text)));
  if (clue) return page.use(clue);
  if (!looking.test(deed)) return undefined;
  const open = findFacts(
    page,
    story,
    things,
    ({ text, isHidden }) => !isHidden && isNew(text) && !/\byou\b/i.test(text) && isOfThing(text, things),
  );
  if (open) return narrate(page, open.facts);
  // What the player has said lately shows whether they are after a hidden thing.
  const lately = page.turn.messages.filter(({ role }) => role === 'user').slice(-3);
  const said = wordMeaningsOf(lately.map(textOfMessage).join(' '));
  const isMeant = (text: string) =>
    [...wordMeaningsOf(text)].filter(word => !word.startsWith('~') && said.has(word)).length > 1;
  const isSearch =
    searching.test(deed) ||
    /^(?:search|lift|empty|pull|feel)$/.test(verb) ||
    /^i feel /.test(typed) ||
    lying.test(typed);
  const hidden = isSearch
    ? findFacts(
        page,
        story,
        things,
        ({ text, isHidden }) => isHidden === true && isNew(text) && (isThere(text) || isMeant(text)),
        { isOfOthers: true },
      )
    : undefined;
  if (hidden) return narrate(page, hidden.facts.slice(0, 1));
  return deed === 'listen' ? page.fresh(unheard) : undefined;
}

/** Returns what a place is like that the player goes to or asks about. */
export const findPlace = ({ isTold }: ReplyInProgress, { plot }: CompiledStory, typed: string) =>
  plot?.places.find(({ name, told }) => !isTold(told) && typed.endsWith(` ${name}`))?.told;

/** Whether the sentence tells that something is in or behind the thing: "hid the bottle in the clock". */
const isInside = (text: string, things: string) =>
  new RegExp(
    `\\b(?:in|into|inside|under|behind|beneath) (?:the|an?|his|her|their) (?:\\p{L}+ )?${escapeRegExp(things.split(' ').at(-1)!)}\\b`,
    'u',
  ).test(text);

/** Whether the sentence is about one of these things: "The left burner lies about its temperature". */
function isOfThing(text: string, things: string): boolean {
  // A short sentence is about everything in it: "A page is missing from the doctor’s notebook."
  const words = text.split(' ');
  const begun = wordMeaningsOf(words.slice(0, words.length < 14 ? undefined : 6).join(' '));
  return (
    /^(?:There (?:is|are)|The|An?|One|Behind|Under|In|On|Inside)\b/.test(text) &&
    !/\d\)/.test(text) &&
    [...wordMeaningsOf(things)].some(word => !word.startsWith('~') && begun.has(word))
  );
}
