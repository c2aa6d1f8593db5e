/*
 * Turns prewritten story content into messages the player could send next. One draft reply, built
 * from the turn, is shared by the steps and tells them what has already been told and who is
 * present. Moves become first-person actions and answers become questions to the character who
 * speaks the answer. If neither yields anything, the end of the story's memory is searched for
 * things, statements and names instead.
 */
import type { PrewrittenAnswers, PrewrittenReactions } from '../../world/story';
import { isFirstName } from '../language/firstNames';
import { upperFirst } from '../language/pronouns';
import { findCompleteSentences } from '../language/sentences';
import { createStoryContext } from './builtInReply';
import { narrationNameOf } from './names';
import { findPrewrittenLines } from './prewrittenLines';
import { isLivingBeing, isNoun, splitMessage } from './reading';
import { ReplyInProgress } from './replyInProgress';
import { findSpeakerOfLine } from './speakers';
import type { PlayerMessageSuggestion } from './storytellerService';
import { formatActionSuggestion, formatQuestionSuggestion } from './suggestionWording';
import type { Turn } from './turn';

/** Suggestions that fit only the current scene. */
interface Here {
  actions: PlayerMessageSuggestion[];
  questions: PlayerMessageSuggestion[];
}

const MIN_SCENE_QUESTIONS = 3;

export function suggestPlayerMessagesForScene(turn: Turn): Here {
  const draftReply = new ReplyInProgress({ ...turn, mode: 'continue' }, createStoryContext(turn));
  const { scene, storyContext } = draftReply;
  const actions = suggestActions(draftReply, scene ? scene.moves : storyContext.storyContent.opening);
  const now = suggestQuestions(draftReply, scene ? scene.answers : storyContext.storyContent.openingAnswers);
  // Scene questions stay in front. With two of them the story-wide answers are appended; with
  // three they are not consulted.
  const questions =
    now.length < MIN_SCENE_QUESTIONS
      ? [...now, ...suggestQuestions(draftReply, storyContext.storyContent.answers)]
      : now;
  // A single action or question is enough to skip the fallback.
  return actions.length + questions.length ? { actions, questions } : toldJustNow(draftReply);
}

function suggestActions(draftReply: ReplyInProgress, moves: PrewrittenReactions = {}): PlayerMessageSuggestion[] {
  return Object.entries(moves).flatMap(([keys, text]) => {
    // Only null rejects a move; an undefined speaker passes. Questions reject both, because they
    // need somebody to ask.
    if (draftReply.isTold(text) || findSpeakerOfLine(draftReply, text) === null) return [];
    for (const wording of keys.split('|')) {
      const does = formatActionSuggestion(draftReply, wording);
      // The suggestion is looked up as if the player had typed it, and is kept only if this same
      // text comes first. Otherwise choosing it could select another move. For the keys "a|b", b
      // is tried only when a fails.
      const [part] = does ? splitMessage(`I ${does}.`) : [];
      const [found] = part ? findPrewrittenLines(moves, part.text, draftReply.presentCharacters) : [];
      if (does && found?.text === text) return [{ label: upperFirst(does), content: `I ${does}.` }];
    }
    return [];
  });
}

function suggestQuestions(draftReply: ReplyInProgress, answers: PrewrittenAnswers = {}): PlayerMessageSuggestion[] {
  return Object.entries(answers).flatMap(([keys, text]) => {
    const teller = findSpeakerOfLine(draftReply, text);
    if (draftReply.isTold(text) || !teller) return [];
    const question = keys
      .split('|')
      .map(wording => formatQuestionSuggestion(draftReply, wording, teller))
      .find(one => one !== undefined);
    return question ? createQuestionSuggestion(narrationNameOf(teller), question) : [];
  });
}

const createQuestionSuggestion = (name: string, question: string): PlayerMessageSuggestion => ({
  label: `Ask ${name}`,
  content: `“${upperFirst(question)}?” I ask ${name}.`,
});

const RECENT_TEXT_LENGTH = 1500;

/** Without prewritten lines, suggestions come from the last replies: things, names and statements. */
function toldJustNow(draftReply: ReplyInProgress): Here {
  const recentText = draftReply.memory.all.slice(-RECENT_TEXT_LENGTH);
  // The character named last in the recent text comes first and is the one asked.
  const teller = draftReply.presentCharacters
    .filter(role => !role.isSilent && recentText.includes(narrationNameOf(role)))
    .sort((a, b) => recentText.lastIndexOf(narrationNameOf(b)) - recentText.lastIndexOf(narrationNameOf(a)))[0];
  // Speech is blanked out first, so that a thing merely talked about isn't offered to look at.
  const things = [...recentText.replace(/“[^“”]*”/g, ' ').matchAll(placed)]
    .map(([, noun = '']) => noun)
    .filter(isThing);
  const actions = [...new Set(things)].map(noun => ({
    label: `Look at the ${noun}`,
    content: `I take a closer look at the ${noun}.`,
  }));
  if (!teller) return { actions, questions: [] };
  const name = narrationNameOf(teller);
  // “He left,” becomes "He left." so that it can pass as a full statement, then loses the full
  // stop again: “*He left?*”. Existing asterisks go because new ones are added around the text.
  // Ten words or more are too long.
  const said = [...recentText.matchAll(/“([^“”]+)”/g)]
    .flatMap(([, text = '']) => findCompleteSentences(text.replaceAll('*', '').replace(/,$/, '.')))
    .filter(text => shortStatement.test(text) && text.split(' ').length < 10)
    .map(text => ({ label: `Ask ${name}`, content: `“*${text.slice(0, -1)}?*” I ask ${name}.` }));
  // The lowercase letter required before the space skips capitals that merely begin a sentence.
  const others = [...recentText.matchAll(/(?<=\p{Ll} )\p{Lu}\p{Ll}{2,}/gu)]
    .map(([one]) => one)
    .filter(one => isFirstName(one.toLowerCase()) && !teller.name.includes(one));
  return {
    actions,
    questions: [
      ...said,
      ...[...new Set(others)].map(one => createQuestionSuggestion(name, `what do you know about ${one}`)),
    ],
  };
}

const isThing = (noun: string) => isNoun(noun) && !isLivingBeing(noun);
/**
 * The noun must directly follow the article: "the lamp on" gives "lamp", but "the old lamp on"
 * gives nothing.
 */
const placed = /\b(?:the|an?) (\p{Ll}{3,})(?=[,.;:]| (?:is|was|on|in|lies|stands|hangs)\b)/gu;
const shortStatement =
  /^(?:he|she|they|it|there|the|nobody|somebody|no one|someone|his|her|their)(?:’\p{L}+)? [^?,]+\.$/iu;
