import { judge } from '../drawing/judging';
import { cannotMake } from '../kit/errors';
import { filmedOf, requireActors, requireLoopable, verdictFor } from './judging';
import { happeningIn, unreadIn } from './manner';
import { type Order, planFor as planOf } from './plan';
import { tableauIn, tableaux, withPlayers } from './tableaux';
import { titleIn } from './titles';

/** What has to be thought about for a film, by whoever reads its wish. */

export { layOut } from './scenes/making';
export { drawingOf } from './tableaux/rolling';

/** The pictures of a film are drawn here, whoever draws the others. */
const artist = {
  judge: async ({ prompt }: { prompt: string }) => {
    const { refusal, leftOut } = judge(prompt, {});
    if (refusal) throw cannotMake(refusal);
    return leftOut;
  },
};

interface Wish {
  prompt: string;
  seconds?: number;
  isLoop: boolean;
  /** Without a picture to begin with, all of it has to be drawn. */
  isDrawn: boolean;
  /** Pictures are given, and what they show can be drawn again. */
  isGiven?: boolean;
  isKnown?: boolean;
}

/** Refuses what can't be filmed; answers what the film will lack. */
export async function judged({ prompt, seconds, isLoop, isDrawn, isGiven, isKnown }: Wish): Promise<string[]> {
  if (isLoop) requireLoopable(prompt);
  const isActed = isGiven && !isLoop && requireActors(prompt, isKnown);
  return [
    ...(isDrawn || isActed ? await verdictFor({ artist }, prompt, seconds) : []),
    ...unreadIn(prompt),
    ...(titleIn(prompt).isUnnamed ? ['the title (write it in quotation marks)'] : []),
  ];
}

/** What was judged is what is filmed: without the step of a long wish that can't be shown. */
export async function planFor(order: Order) {
  const { prompt, seconds, isLoop, hasFirst, hasLast, hasReferences } = order;
  const isDrawn = !isLoop && !hasFirst && !hasLast && !hasReferences;
  const filmed = isDrawn ? await filmedOf({ artist }, prompt, seconds).catch(() => undefined) : undefined;
  return planOf(order, filmed?.told);
}

/** The composed picture that shows all of a wish, if there is one. `isBare` is one without people. */
export function composedFor(wish: string, isBare: boolean) {
  const told = tableauIn(happeningIn(wish));
  return told && !told.lacks.length && !(isBare && tableaux[told.name]!.players) ? withPlayers(told) : undefined;
}
