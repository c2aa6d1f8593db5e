import { composeBuiltInReply } from './builtInReply';
import { refineText, suggestReplies, writePlayerMessage } from './help';
import { withOriginalNames } from './originalNames';
import { shortenVeryLongStory } from './shortenStory';
import type { Suggestion, Summary, SummaryRequest, WritingAssistRequest } from './storytellerService';
import type { ComposedReply } from './streamReply';
import { summarise } from './summary';
import type { Turn } from './turn';

/** Requests to the built-in storyteller, handled in a worker thread. */
export type StorytellerJob =
  | { about: 'reply'; turn: Turn }
  | { about: 'summary'; turn: Turn; wish: SummaryRequest }
  | { about: 'suggestions'; turn: Turn }
  | { about: 'words'; turn: Turn; wish: WritingAssistRequest };

export interface StorytellerJobResults {
  reply: ComposedReply;
  summary: Summary;
  suggestions: Suggestion[];
  words: string;
}

export function make(
  question: StorytellerJob,
): StorytellerJobResults[StorytellerJob['about']] | Promise<ComposedReply> {
  const turn = { ...question.turn, storyline: shortenVeryLongStory(question.turn.storyline) };
  switch (question.about) {
    case 'reply':
      return composeBuiltInReply(turn);
    case 'summary':
      return summarise(turn, question.wish);
    case 'suggestions': {
      const { turn: own, outside } = withOriginalNames(turn);
      return outside(suggestReplies(own));
    }
    case 'words': {
      const { mode, text, instruction } = question.wish;
      return mode === 'refine' ? refineText(text) : writePlayerMessage(turn, text, instruction);
    }
  }
}
