/*
 * Answers one storyteller job at a time. The turn's storyline is first passed through the
 * shortener, then the job's `about` tag picks the module that does the work. A reply comes back as
 * a promise, so callers have to await the result or tell the kinds apart.
 */
import { composeBuiltInReply } from './builtInReply';
import { restoreOriginalCharacterNames } from './originalNames';
import { shortenVeryLongStory } from './shortenStory';
import type {
  PlayerMessageSuggestion,
  StorySummary,
  StorySummaryRequest,
  WritingAssistRequest,
} from './storytellerService';
import type { ComposedReply } from './streamReply';
import { summarise } from './summary';
import type { Turn } from './turn';
import { correctSpacingAndPunctuation, suggestPlayerMessages, writePlayerMessage } from './writingAssistance';

export type StorytellerJob =
  | { about: 'reply'; turn: Turn }
  | { about: 'summary'; turn: Turn; request: StorySummaryRequest }
  | { about: 'suggestions'; turn: Turn }
  | { about: 'words'; turn: Turn; request: WritingAssistRequest };

export interface StorytellerJobResults {
  reply: ComposedReply;
  summary: StorySummary;
  suggestions: PlayerMessageSuggestion[];
  words: string;
}

export function make(
  question: StorytellerJob,
): StorytellerJobResults[StorytellerJob['about']] | Promise<ComposedReply> {
  // Spreading into a new object leaves the caller's turn with its own storyline.
  const turn = { ...question.turn, storyline: shortenVeryLongStory(question.turn.storyline) };
  switch (question.about) {
    case 'reply':
      return composeBuiltInReply(turn);
    case 'summary':
      return summarise(turn, question.request);
    case 'suggestions': {
      // Suggestions are made from the turn with restored names, so the result must go through
      // `outside` before it is returned.
      const { turn: own, outside } = restoreOriginalCharacterNames(turn);
      return outside(suggestPlayerMessages(own));
    }
    case 'words': {
      const { mode, text, instruction } = question.request;
      // Refining uses only the text; the turn and the instruction matter only when a message is
      // written.
      return mode === 'refine' ? correctSpacingAndPunctuation(text) : writePlayerMessage(turn, text, instruction);
    }
  }
}
