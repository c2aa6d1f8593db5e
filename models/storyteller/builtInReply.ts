/*
 * Composes the storyteller's reply to a turn, either from a complete sample story or from a story
 * compiled from the storyline. Character names are first mapped back to the originals and recent
 * messages corrected. Outside sample stories, a request for a roll is then taken out of the
 * player's text. The story context is worked out anew from the turn's messages, so no progress is
 * kept here between calls. The finished parts pass through `outside` before they are checked for
 * repetition and returned.
 */
import type { StorylineSnapshot } from '@/types/storyline';
import { createSampleId } from '../../world/ids';
import { findCompleteSampleStory } from '../../world/stories/completeStories';
import type { Story } from '../../world/story';
import { composeReply, type ReplyPart, type StoryContext } from './compose';
import { getCharacterNameParts } from './names';
import { convertToSampleCharacter } from './newcomers';
import { restoreOriginalCharacterNames } from './originalNames';
import { buildPromptForTurn } from './promptBuilder';
import { splitMessage } from './reading';
import { refuseRepeatedReply } from './repeatedReply';
import { runWithPrecomputedTextVectors } from './sense';
import { createStoryMemory } from './storyMemory';
import { type ComposedReply, createReplyStreamer } from './streamReply';
import { type Turn, textOfMessage } from './turn';
import { correctRecentMessages } from './typing/correctRecentMessages';
import { getStorytellerPhrases } from './words';
import { type CompiledStory, getCompiledStory } from './written';
import { createMessageAnswerer } from './written/answerMessage';
import { createCodexReader } from './written/codexReader';
import { storyAtCurrentTurn } from './written/currentStory';
import { isAskingForRoll, removeRollRequest } from './written/diceRules';
import { addStatChanges } from './written/stats';
import { isThirdPerson, secondPersonOf } from './written/verbForms';

/** After an ending, the characters stay as they are, and nothing new begins. */
export function createStoryContext(turn: Turn, compiled?: CompiledStory): StoryContext {
  const { storylineId, storyline, newcomers = [], messages, player } = turn;
  const own = findCompleteSampleStory(storylineId);
  const words = getStorytellerPhrases(storyline.languageCode);
  const memory = createStoryMemory(messages, player.name);
  // A sample story brings its own content and is never open. Any other story depends on what the
  // memory finds in the messages. A caller that already has the compiled story passes it in, so it
  // isn't requested again.
  const {
    storyContent,
    roles: cast,
    isOpen,
  } = own
    ? { storyContent: own.storyContent, roles: presentOf(own, storyline), isOpen: false }
    : storyAtCurrentTurn(compiled ?? getCompiledStory(storyline), turn, memory);
  const added = [...(own ? findAddedCharacters(own, storyline) : []), ...newcomers];
  const addedCharacters = added
    .filter(({ name }) => name && !cast.some(role => role.name === name))
    .map(convertToSampleCharacter);
  const roles = [...cast, ...addedCharacters];
  // No flag records the end: the story is over as soon as the memory finds the text of any ending
  // among the messages.
  const hasEnded = storyContent.endings.some(({ text }) => memory.hasTold(text));
  return {
    ...(!hasEnded && { isOpen }),
    storyContent: hasEnded ? { ...storyContent, acts: [], endings: [] } : storyContent,
    roles,
    addedCharacters,
    words,
  };
}

function composeReplyTo(turn: Turn): ReplyPart[] {
  if (findCompleteSampleStory(turn.storylineId)) return composeReply(turn, createStoryContext(turn));
  const story = getCompiledStory(turn.storyline);
  const newest = turn.messages.at(-1);
  // Only a user message in normal mode is interpreted. For anything else the text stays empty and
  // the turn is passed on as it is.
  const typedText = newest?.role === 'user' && turn.mode === 'normal' ? textOfMessage(newest) : '';
  const isAsked = isAskingForRoll(typedText);
  // The request for a roll goes first, so the rephrasing sees only the action. A starred word
  // changes only if it is lowercase and another lowercase word follows: "*Pats the radiator*" and
  // "*pats*" stay as typed.
  const said = asFirstPerson(isAsked ? removeRollRequest(typedText) : typedText);
  const adaptedTurn =
    said === typedText
      ? turn
      : {
          ...turn,
          messages: [...turn.messages.slice(0, -1), { ...newest!, choices: [{ _id: 'said', content: said }] }],
        };
  // The adapted turn is a copy, so the codex reader and the stat changes still get the player's
  // own wording from `turn`.
  const steps = composeReply(adaptedTurn, {
    ...createStoryContext(adaptedTurn, story),
    ...(story.dice && { dice: { ...story.dice, isAsked } }),
    ...(story.plot && { answerUserStoryMessage: createMessageAnswerer(story, createCodexReader(turn)) }),
  });
  return addStatChanges(turn, steps, story.directions);
}

/** "*pats the radiator*" is what the player does. */
const asFirstPerson = (typedText: string) =>
  typedText.replace(/\*(\p{Ll}+)(?= \p{Ll})/gu, (all, verb: string) =>
    isThirdPerson(verb) ? `*I ${secondPersonOf(verb)}` : all,
  );

/** Removed characters don't appear, unless no others are left. */
function presentOf({ slug, cast }: Story, { characterSnapshots = [] }: StorylineSnapshot) {
  const present = cast.filter(({ key }) =>
    characterSnapshots.some(({ _id }) => _id === createSampleId('character', `${slug}/${key}`)),
  );
  // If only silent characters remain, the whole cast returns, including the removed ones, because
  // somebody has to be able to speak.
  return present.some(({ isSilent }) => !isSilent) ? present : cast;
}

/**
 * Compares ids instead of names, so a renamed member of the cast doesn't count as an addition.
 */
const findAddedCharacters = ({ slug, cast }: Story, { characterSnapshots = [] }: StorylineSnapshot) =>
  characterSnapshots.filter(
    ({ _id }) => !cast.some(({ key }) => createSampleId('character', `${slug}/${key}`) === _id),
  );

/** Only the questions in sample stories are compared by meaning. */
function findNewestQuestions({ messages, storylineId, storyline: { characterSnapshots = [] } }: Turn): string[] {
  const newest = messages.at(-1);
  if (newest?.role !== 'user' || !findCompleteSampleStory(storylineId)) return [];
  const names = characterSnapshots.flatMap(({ name = '' }) => getCharacterNameParts({ name }));
  return splitMessage(textOfMessage(newest), names).flatMap(({ text, isQuestion }) => (isQuestion ? text : []));
}

export async function composeBuiltInReply(turn: Turn): Promise<ComposedReply> {
  const { turn: own, outside } = restoreOriginalCharacterNames(turn);
  const { tokens, left } = buildPromptForTurn(turn);
  const correctedTurn = correctRecentMessages(own);
  // `composeReplyTo` is synchronous and can't wait for vectors, so the questions are passed along
  // beforehand. Both must use the same corrected turn, or the texts prepared would differ from the
  // texts compared.
  const steps = (
    await runWithPrecomputedTextVectors(() => composeReplyTo(correctedTurn), findNewestQuestions(correctedTurn))
  ).map(outside);
  refuseRepeatedReply(steps, turn);
  return { steps, read: tokens, left };
}

export const streamBuiltInReply = createReplyStreamer(composeBuiltInReply);
