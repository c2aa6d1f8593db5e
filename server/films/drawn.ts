import { quotationsIn } from '../language/quotes';
import { directed } from './director';
import type { Look } from './director/film';
import { isLooping } from './manner';
import type { Filmed } from './takes/filming';
import { whereOf } from './takes/plates';

/** A film of words alone, as its director has it: what is seen, and what is heard of it. */

export interface DrawnPlan {
  look: Look;
  isLoop: boolean;
  shots: readonly DrawnShot[];
}

export interface DrawnShot {
  take: Filmed;
  /** What happens there, in the words of the wish. */
  text: string;
  said: readonly { words: string; isMan: boolean }[];
}

export function drawnPlan({ prompt, seconds, seed }: { prompt: string; seconds: number; seed: number }): DrawnPlan {
  const { takes, look } = directed(prompt, seconds);
  const told = takes.map(({ beat, where, setting }) => `${beat?.told ?? ''} ${where?.told ?? setting}`);
  const words = quotationsIn(prompt).flatMap(one => (one.words === look.title ? [] : one.words));
  const at = words.map(one => told.findIndex(text => text.includes(one)));
  return {
    look,
    isLoop: isLooping(prompt),
    shots: takes.map((take, i) => ({
      take: { ...take, where: whereOf(take, seed) },
      text: told[i]!,
      // Whose words were lost on the way is heard in the end.
      said: words
        .filter((_, nth) => (at[nth]! < 0 ? takes.length - 1 : at[nth]) === i)
        .map(one => ({ words: one, isMan: take.cast[take.beat?.by[0] ?? 0]?.part.she !== true })),
    })),
  };
}
