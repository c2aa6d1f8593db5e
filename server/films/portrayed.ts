import type { SitterName } from '../../assets/src/world/posters';
import type { Moved } from '../../assets/src/world/posters/moved';
import { FRAMES_A_SECOND } from '../comics/webm';
import type { Sitter } from '../drawing/studio';
import { inEnglish } from './abroad';
import { actsIn } from './director/acts';
import type { DrawnPlan } from './drawn';
import { namesIn } from './introducing';
import { deedsIn } from './plan';
import { isAfoot, isPlayable, missedIn, playedIn } from './portraits';
import { titleIn } from './titles';

/** Somebody of a story who is alone in a film, and does what one sees best from near by: they are drawn as in their portrait. */
export interface Portrayed {
  name: SitterName;
  moments: Moved[];
  /** What of the wish isn't seen. */
  missed: string[];
}

interface Order {
  prompt: string;
  seconds: number;
  sitters?: readonly Sitter[];
}

export function portrayedIn({ prompt, seconds, sitters = [] }: Order, plan: DrawnPlan): Portrayed | undefined {
  const [sitter, ...others] = sitters;
  if (!sitter?.cast || !sitter.had || others.length) return undefined;
  const people = plan.shots.flatMap(({ take }) =>
    actsIn([take]).flatMap(({ cast }) => cast.flatMap(({ look, told }) => (look ? [told] : []))),
  );
  const places = new Set(plan.shots.map(({ take }) => take.where.place));
  if (new Set(people).size > 1 || places.size > 1) return undefined;
  const { told } = titleIn(inEnglish(prompt));
  const sat = { had: sitter.had, names: namesIn(sitters) };
  if (isAfoot(told, sat)) return undefined;
  const deeds = deedsIn(plan).map(one => one.told);
  if (!isPlayable(told, deeds, sat)) return undefined;
  const film = { seconds, rate: FRAMES_A_SECOND, isLoop: plan.isLoop };
  return { name: sitter.cast, moments: playedIn(told, film, sat), missed: missedIn(told, sat).missed };
}
