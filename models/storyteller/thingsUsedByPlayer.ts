/*
 * Works out which things the player has used and whether they still exist. It reads sentences such
 * as "You burn the letter." from the narration, parses them as if the player had typed them, and
 * keeps the portable things that the player has mentioned. `isThingDestroyed` looks a thing up in
 * that result, and `isThingNeededLater` checks whether the story ahead still names it.
 */
import { hypernymsOfNoun } from '../language/hypernyms';
import { type ParsedMessage, parseMessage } from './reading';
import type { ReplyInProgress } from './replyInProgress';

/**
 * These verbs mark a thing as gone, but "throw" counts only if `lost` matches as well.
 */
const gone = /^(?:burn|tear|rip|shred|crush|eat|swallow|drink|melt|destroy|throw)$/;
const moved =
  /^(?:break|smash|crack|light|put|place|lay|hang|hide|set|stick|leave|lock|slide|drop|mend|fix|give|hand|post|sell|lose|bury|wear|take|pick|grab|fetch|get|catch|pocket|steal|buy|find|pull)$/;

type Clause = NonNullable<ParsedMessage['clause']>;

const wordsOf = (text: string) => text.toLowerCase().split(/[^\p{L}’-]+/u);

/**
 * The full stop is only looked at, not consumed, since the next match may need it as its
 * beginning. "You take the lamp. You burn the map." therefore gives both actions: "take" with "the
 * lamp" and "burn" with "the map".
 */
export const findActionsOfPlayer = (text: string): [verb: string, rest: string][] =>
  [...text.matchAll(/(?:^|[.\n”] ?)You (\p{L}+) ([^.“”\n]{2,80})(?=\.)/gu)].map(([, verb = '', rest = '']) => [
    verb,
    rest,
  ]);

/** The keys are nouns, and the values tell whether the thing is gone. */
export function findThingsUsedByPlayer({ memory, paragraphs, turn }: ReplyInProgress): Map<string, boolean> {
  const found = new Map<string, boolean>();
  const typed = new Set(
    turn.messages.flatMap(({ role, choices }) => (role === 'user' ? wordsOf(choices[0]?.content ?? '') : [])),
  );
  // Earlier text comes first and later actions overwrite earlier ones, so a thing that is burnt
  // and afterwards taken again counts as present.
  for (const [verb, rest] of findActionsOfPlayer([memory.all, ...paragraphs].join('\n'))) {
    const isGone = gone.test(verb);
    if ((!isGone && !moved.test(verb)) || (verb === 'throw' && !lost.test(rest))) continue;
    // The parser expects the player's own wording, so "burn" with "your letter" becomes "i burn my
    // letter".
    const { clause } = parseMessage(`i ${verb} ${rest.replaceAll('’', "'").replace(/\byour\b/g, 'my')}`);
    const head = clause?.object?.head;
    // Only things that the player has mentioned count, because a scene can use the same noun for something else.
    if (head && typed.has(head) && isPortable(head)) found.set(head, isGone);
  }
  return found;
}

const isPortable = (noun: string) => {
  const kinds = hypernymsOfNoun(noun);
  return kinds.some(kind => /^(?:artefact|animal|food)$/.test(kind)) && !kinds.some(kind => fixed.test(kind));
};
/** "I throw it at the wall" doesn't lose the thing. */
const lost = / (?:(?:in|into|out of|off|over) (?:the|an?)\b|away$|out$)/;
/**
 * One of these kinds is enough to rule a noun out, even if it is an artefact as well.
 */
const fixed = /^(?:structure|conveyance|way|room|body part)$/;

/**
 * A thing that was merely moved gives `false` and one never used gives `undefined`; neither counts
 * as destroyed.
 */
export const isThingDestroyed = (draftReply: ReplyInProgress, thing: Clause['object']) =>
  thing !== undefined && isParticularThing(thing) && findThingsUsedByPlayer(draftReply).get(thing.head) === true;

export function isThingNeededLater(
  { storyContext: { storyContent }, memory, followingText = '' }: ReplyInProgress,
  thing: Clause['object'],
): boolean {
  if (!thing || !isParticularThing(thing)) return false;
  const scenes = storyContent.acts.flat();
  const ahead = scenes.flatMap(({ text, ask = [] }) => {
    // A scene is over once its text and one of its options have been told. Until then all its
    // options count as ahead, including those of scenes not yet reached.
    const isOver = memory.hasTold(text) && ask.some(({ so }) => memory.hasTold(so));
    return isOver ? [] : ask.map(option => option.do);
  });
  // The last scene has to stay possible, so its text counts until it has been told.
  const ends = memory.hasTold(scenes.at(-1)?.text ?? '') ? [] : [scenes.at(-1)?.text ?? ''];
  // Text that follows in the same reply may need it too.
  return [...ahead, ...ends, followingText].some(text => wordsOf(text).includes(thing.head));
}

/**
 * "The lamp" and "your lamp" mean a certain thing; "a lamp" could be any and doesn't pass.
 */
const isParticularThing = ({ said, isSomebody }: NonNullable<Clause['object']>) =>
  !isSomebody && /^(?:the|your|his|her|their|\{who\}’s) /.test(said);
