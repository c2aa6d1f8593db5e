/*
 * Finds what the player's action brings to light in a story compiled from the author's texts: a
 * result, a hidden object, the contents of a document, a place description or a fact about the
 * thing in hand. The functions match words of the typed action against facts, clues and places,
 * and skip what has already been told. They return one text or undefined, so the caller can try
 * something else. Text taken from the author goes through draftReply.use in most cases. Typed text
 * is expected in lower case with "i" as the subject.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { lowerFirst } from '../../language/pronouns';
import type { InterpretedMessagePart } from '../chosenOption';
import type { ReplyInProgress } from '../replyInProgress';
import type { CompiledStory } from '.';
import type { CodexReader } from './codexReader';
import { createUntoldTextFilter, type FactNarrator, isAuthorConditionMet } from './factNarrator';
import { type FactIndex, findWordMeaningsAndGroups } from './facts';
import { findFactsForQuestion } from './questionSearch';
import { findMainWordsOfSentence } from './statementKinds';

const looking = /^(?:look|open|read|count|touch|take|move|smell|listen|hold|work|clean|plant|go|climb)$/;
/**
 * An action counts as a search if it starts with one of these verbs or names a place such as
 * "behind" or "under". Other actions don't reveal hidden objects from the facts.
 */
const searchingActions =
  /^i (?:\p{L}+ly )?(?:open|take|move|plant|break|loosen|search|lift|empty|pull|feel|reach|turn|dig|shake|unlock|force|tear|cut|remove|push|check|unscrew)\b|\b(?:behind|under|underneath|beneath|inside|into|look in|through)\b/u;
const round = /\b(?:a?round|about|everywhere|for (?:clues|evidence|anything))$/;
const unheard = ['For a moment there is only your own breath.', 'Nothing answers.', 'It is quiet.'];

const within = '(?:in|inside|into|under|underneath|beneath|behind|between|beside|on the back of|at the bottom of)';
/**
 * Matches an article or possessive with up to four words after it. The match is lazy, so it takes
 * as few words as the rest of the pattern allows.
 */
const thing = '(?<thing>(?:the|an?|his|her|their|some) (?:[\\p{L}’-]+ ){0,3}?[\\p{L}’-]+)';
/**
 * Covers three word orders: "The key is under the mat", "He hides the notice behind the menu
 * board" and "Under the mat is a key." The named groups yield what is hidden and where, for
 * example "the notice" and "the menu board."
 */
const hidingPlacePatterns = [
  `(?:^|[,;] |\\b(?:and|but|because|that) )${thing} (?:is|are|was|were|lies?|hangs?) (?:\\p{L}+ )?${within} (?<place>.+)$`,
  `\\b(?:there(?:’s| is| are)|hid|hides|hidden|keeps|kept|put|buried|locked|left) ${thing} ${within} (?<place>.+)$`,
  `^${within} (?<place>[^,]+?) (?:is|are|lies?) ${thing}\\.`,
].map(pattern => new RegExp(pattern, 'iu'));
const placed = new RegExp(` (?:on|${within}) (.+)$`, 'u');
const beginningOfDescription = / (?:that|which|who|because|so|since|when)\b/;

/**
 * Drops the entries that start with "~", so that a match needs a plain word of the action and not
 * just a looser relation.
 */
const plainWordsOf = (text: string) => [...findWordMeaningsAndGroups(text)].filter(word => !word.startsWith('~'));

/**
 * Takes the sentence that starts at the last "You " of the newest reply, or an empty string if
 * there is none.
 */
const findLastPlayerAction = ({ memory: { newestReply } }: ReplyInProgress) =>
  /^You [^.]+\./.exec(newestReply.slice(newestReply.lastIndexOf('You ')))?.[0] ?? '';

/** "It" means the thing in the last reply. */
function handledWords(draftReply: ReplyInProgress, done: readonly InterpretedMessagePart[]): string[] {
  // Removes the subject, an adverb and the verb first. From "i carefully open the drawer" only
  // "the drawer" is left to be matched.
  const named = done.flatMap(({ part }) =>
    plainWordsOf(findMainWordsOfSentence(part.text.replace(/^i (?:\p{L}+ly )?\p{L}+ /u, '')).join(' ')),
  );
  return named.length ? named : plainWordsOf(findLastPlayerAction(draftReply));
}

/**
 * Looks for something hidden at the place that the player handles. Clues of the plot come first
 * and need no searching verb; hidden facts follow only if one of the actions is a search. At most
 * one thing is returned per call, so several objects at one place turn up one after another.
 */
export function findHiddenThing(
  draftReply: ReplyInProgress,
  { facts, plot }: CompiledStory,
  done: readonly InterpretedMessagePart[],
): string | undefined {
  const words = handledWords(draftReply, done);
  const isHandled = (text: string) => {
    // In "inside the piano, under the keys" the last place counts.
    const [place = ''] = text
      .split(new RegExp(`, (?=${within})`, 'u'))
      .at(-1)!
      .split(beginningOfDescription);
    // The place was cut before words such as "that" or "because", so the explanation behind them
    // can't produce a match.
    const where = findWordMeaningsAndGroups(place);
    return words.some(word => where.has(word));
  };
  const clue = plot?.clues.find(
    text => createUntoldTextFilter(draftReply)(text) && isHandled(placed.exec(text)?.[1] ?? ''),
  );
  if (clue) return draftReply.use(clue);
  if (!done.some(({ part }) => searchingActions.test(part.text))) return undefined;
  for (const { text, isHidden } of facts.all) {
    // Facts that aren't hidden get no pattern match at all, which leaves both groups empty and
    // skips them below.
    const { thing = '', place = '' } =
      (isHidden && hidingPlacePatterns.map(one => one.exec(text)?.groups).find(Boolean)) || {};
    // If the place is only "it" or "them", the pronoun says nothing about where to look. The
    // beginning of the sentence, up to a comma or "of", "in" or "on", is compared instead.
    if (!thing || !isHandled(/^(?:it|them)\b/.test(place) ? text.split(/,| (?:of|in|on) /)[0]! : place)) continue;
    // Searches the earlier text for a "You find" sentence that ends with the same noun. This is
    // how an object is kept from being found twice.
    const isFound = new RegExp(`You find [^.]*\\b${escapeRegExp(thing.split(' ').at(-1)!)}\\.`).test(
      draftReply.memory.all,
    );
    if (!isFound) return draftReply.use(`You find ${lowerFirst(thing)}.`);
  }
  return undefined;
}

/** "Will" is a document only after an article. */
const documents = (text: string) =>
  [
    ...text.matchAll(
      /\b(?:the|this|that|an?|his|her|their|my|your) (?:\p{Ll}+ )?(letter|will|recipe|note|notebook|diary|journal|book|logbook|page|map|list|file|report|contract|message|telegram|postcard|newspaper|paper|sign)\b/giu,
    ),
  ].map(([, noun = '']) => noun);

/**
 * True if the typed text names a kind of document that also occurs in a hidden fact. It compares
 * the noun alone, so "my letter" and "the letter" count as the same.
 */
export const isSecretDocumentMentioned = ({ all }: FactIndex, typedText: string) =>
  documents(typedText).some(noun => all.some(({ text, isHidden }) => isHidden && documents(text).includes(noun)));

export function findDocumentContents(draftReply: ReplyInProgress, { all, beside }: FactIndex): string | undefined {
  const read = documents(`${findLastPlayerAction(draftReply)} ${draftReply.part?.text}`);
  const isNew = createUntoldTextFilter(draftReply);
  const about = all.filter(
    ({ text, isHidden }) => isHidden && !/\bknows?\b/.test(text) && documents(text).some(noun => read.includes(noun)),
  );
  // A sentence that says where the document lies isn't its contents. Another fact about the
  // document is preferred, and the neighbour of the location sentence is the fallback.
  const place = about.find(({ text }) => hidingPlacePatterns.some(one => one.test(text)));
  const fact = about.find(one => one !== place && isNew(one.text)) ?? (place && beside(place, 1));
  return fact && isNew(fact.text) ? draftReply.use(fact.text) : undefined;
}

const gesture =
  /^(?:hug|kiss|hand|look|smile|nod|wave|push|kick|slap|wink|chance|minute|moment|sign|answer|thanks|pat|call|lift)$/;

/**
 * Tries the sources from the most specific to the most general and stops at the first that yields
 * a text: results written by the author, a secret that the action draws out, effects on a
 * character, documents, places, clues and open facts. Moving a step changes which text wins if
 * several fit.
 */
export function findActionResult(
  draftReply: ReplyInProgress,
  story: CompiledStory,
  codex: CodexReader,
  { personOf, narrate, say, isSecretOf }: FactNarrator,
): string | undefined {
  const { parsedPart, part, isTold, isDoneToThem } = draftReply;
  const { clause, verb = '', actionKind = /^i feel /.test(part?.text ?? '') ? 'touch' : '' } = parsedPart;
  const typedText = part?.text ?? parsedPart.text;
  const isNew = createUntoldTextFilter(draftReply);
  const result = story.plot?.results.find(
    ({ when, narration }) => !isTold(narration) && isAuthorConditionMet(when, typedText),
  );
  if (result) return draftReply.use(result.narration);
  const person = personOf(draftReply.respondingCharacter);
  const secret = person?.conditions.some(condition => isAuthorConditionMet(condition, typedText, 0.5))
    ? story.facts.all.find(fact => isSecretOf(person, fact) && isNew(fact.text))
    : undefined;
  if (secret) return say(draftReply, [secret]);
  // This block returns in all cases. An action done to a character therefore doesn't reach the
  // steps for documents, places and things.
  if (isDoneToThem) {
    const look = actionKind === 'look' ? person?.looks.find(text => !isTold(text)) : undefined;
    if (look) return draftReply.use(look);
    const isReceived =
      clause?.to &&
      clause.object &&
      !clause.object.isSomebody &&
      !/^(?:tell|read|ask)$/.test(verb) &&
      !gesture.test(clause.object.head);
    return isReceived
      ? draftReply.fill(
          verb === 'show'
            ? '{Who} looks at it for a long time.'
            : `{Who} takes ${clause.object?.isMany ? 'them' : 'it'}.`,
        )
      : undefined;
  }
  if (/^read/.test(verb)) {
    const document = codex.document(typedText);
    draftReply.steps.push(...(document?.steps ?? []));
    // The text of a codex document has priority. Hidden facts about a document serve only if the
    // codex has none that fits.
    const text = document ? `\n\n${document.text}` : findDocumentContents(draftReply, story.facts);
    if (text) return draftReply.use(text);
  }
  const place = findPlaceDescription(draftReply, story, typedText);
  if (place) return draftReply.use(place);
  const clue = actionKind === 'look' && round.test(typedText) ? story.plot?.clues.find(isNew) : undefined;
  if (clue) return draftReply.use(clue);
  if (!looking.test(actionKind)) return undefined;
  // Leaves the object of the action: "i slowly open the drawer" becomes "the drawer".
  const things = typedText.replace(/^(?:i )?(?:\p{L}+ly )?\p{L}+ ?/u, '');
  // Accepts open facts that are new and about these things. Sentences with "you" are left out, and
  // hidden facts are handled by the functions above.
  const open = findFactsForQuestion(
    draftReply,
    story,
    things,
    ({ text, isHidden }) => !isHidden && isNew(text) && !/\byou\b/i.test(text) && isAboutThings(text, things),
  );
  if (open) return narrate(draftReply, open.facts);
  return actionKind === 'listen' ? draftReply.pickUnusedLine(unheard) : undefined;
}

/**
 * The action has to end with the name of the place, as in "i go up to the attic". The space before
 * the name prevents a match inside a longer word.
 */
export const findPlaceDescription = ({ isTold }: ReplyInProgress, { plot }: CompiledStory, typedText: string) =>
  plot?.places.find(({ name, narration }) => !isTold(narration) && typedText.endsWith(` ${name}`))?.narration;

function isAboutThings(text: string, things: string): boolean {
  // A short sentence is about everything that it mentions: "A page is missing from the doctor’s notebook."
  const words = text.toLowerCase().split(/[^\p{L}’]+/u);
  // In a longer sentence only the first six words show what it is about. The empty entry after a
  // final period counts too, so a sentence with a period is used whole up to twelve words.
  const begun = words.slice(0, words.length < 14 ? undefined : 6);
  // The sentence must begin like a description, and text with list numbers such as "1)" is
  // rejected because it mixes several items.
  return (
    /^(?:There (?:is|are)|The|An?|One|Behind|Under|In|On|Inside)\b/.test(text) &&
    !/\d\)/.test(text) &&
    findMainWordsOfSentence(things).some(word => begun.includes(word))
  );
}
