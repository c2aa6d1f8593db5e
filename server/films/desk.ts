import { judge } from '../drawing/judging';
import { cannotMake } from '../kit/errors';
import { directed } from './director';
import { requireActors, requireLoopable, verdictFor } from './judging';
import { unreadIn } from './manner';
import { titleIn } from './titles';

/** What has to be thought about for a film, by whoever reads its wish. */

export { drawnPlan } from './drawn';
export { planFor } from './plan';
export { layOut } from './scenes/making';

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
  const untitled = titleIn(prompt).isUnnamed ? ['the title (write it in quotation marks)'] : [];
  if (isDrawn) {
    const { refusal, lacks } = directed(prompt, seconds);
    if (refusal) throw cannotMake(refusal);
    return [...lacks, ...untitled];
  }
  if (isLoop) requireLoopable(prompt);
  const isActed = isGiven && !isLoop && requireActors(prompt, isKnown);
  return [...(isActed ? await verdictFor({ artist }, prompt, seconds) : []), ...unreadIn(prompt), ...untitled];
}
