import { refineText, suggestReplies, writeTurn } from './help';
import { withinReach } from './reach';
import { byFirstNames } from './renamed';
import type { Composed } from './streamReply';
import { summarise } from './summary';
import { compose } from './tell';
import type { AssistAsk, Suggestion, Summary, SummaryAsk } from './teller';
import type { Turn } from './turn';

/** Requests to the built-in storyteller, handled in a worker thread. */
export type Question =
  | { about: 'reply'; turn: Turn }
  | { about: 'summary'; turn: Turn; wish: SummaryAsk }
  | { about: 'suggestions'; turn: Turn }
  | { about: 'words'; turn: Turn; wish: AssistAsk };

export interface Answers {
  reply: Composed;
  summary: Summary;
  suggestions: Suggestion[];
  words: string;
}

export function make(question: Question): Answers[Question['about']] | Promise<Composed> {
  const turn = { ...question.turn, storyline: withinReach(question.turn.storyline) };
  switch (question.about) {
    case 'reply':
      return compose(turn);
    case 'summary':
      return summarise(turn, question.wish);
    case 'suggestions': {
      const { turn: own, outside } = byFirstNames(turn);
      return outside(suggestReplies(own));
    }
    case 'words': {
      const { mode, text, instruction } = question.wish;
      return mode === 'refine' ? refineText(text) : writeTurn(turn, text, instruction);
    }
  }
}
