import type { StorylineSnapshot } from '@/types/storyline';
import { refineText, suggestReplies, writeTurn } from './help';
import { byFirstNames } from './renamed';
import { summarise } from './summary';
import { type Composed, compose } from './tell';
import type { AssistAsk, Suggestion, Summary, SummaryAsk } from './teller';
import type { Turn } from './turn';

/** What the teller of this house is asked, in a thread of its own. */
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

export function make(question: Question): Answers[Question['about']] {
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

/** The longest plot that anybody writes has fewer sentences. Others wait for whoever takes one of ten thousand apart. */
const MOST_SENTENCES = 4000;

function withinReach(storyline: StorylineSnapshot): StorylineSnapshot {
  const cut = (text?: string) => {
    let seen = 0;
    for (const { index } of text?.matchAll(/[.!?…。！？\n]/g) ?? [])
      if (++seen === MOST_SENTENCES) return text!.slice(0, index + 1);
    return text;
  };
  const [plot, promptPlot] = [cut(storyline.plot), cut(storyline.promptPlot)];
  const isWhole = plot === storyline.plot && promptPlot === storyline.promptPlot;
  return isWhole ? storyline : { ...storyline, plot, promptPlot };
}
