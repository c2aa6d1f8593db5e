import type { SitterName } from '../../art/covers/posters';
import { hadWith } from '../../art/covers/posters/having';
import type { Moved } from '../../art/covers/posters/moved';
import type { Described } from '../../art/covers/posters/portrait';
import { FRAMES_A_SECOND } from '../../models/artist/comics/webm';
import type { Sitter } from '../../models/artist/studio';
import { inEnglish } from './abroad';
import { reviewed } from './director';
import { actsIn } from './director/acts';
import type { DrawnPlan } from './drawn';
import { namesIn } from './introducing';
import { deedsIn } from './plan';
import { isNear, isPlayable, missedIn, playedIn, type Sat } from './portraits';
import { VIEWER } from './portraits/roles';
import { titleIn } from './titles';

/** Somebody who is alone in a film, and does what one sees best from near by: they are drawn as in a portrait. */
export interface Portrayed {
  who: SitterName | Described;
  moments: Moved[];
  /** What of the wish isn't seen. */
  missed: readonly string[];
}

interface Order {
  prompt: string;
  seconds: number;
  sitters?: readonly Sitter[];
}

/** Nobody sees that in a portrait. */
const LOWER =
  /\b(?:boots?|shoes?|heels|sandals|slippers|socks|trousers|pants|jeans|shorts|skirts?|legs?|feet|foot|barefoot|knees?|tail|wheelchair|centaurs?|tall|giant|tiny|fat|huge|wings?|full[- ]body|from (?:behind|afar|far)|in the distance)\b/i;
/** Without anything that happens, one wants to see all of somebody. */
const NEAR = /\b(?:portrait|close[- ]?up|face|selfie|headshot)\b/i;

/** Who is meant, what they have with them, and what of their description is lost. */
function sitterOf(
  { prompt, seconds, sitters = [] }: Order,
  plan: DrawnPlan,
): (Sat & Pick<Portrayed, 'who' | 'missed'>) | undefined {
  const [sitter, ...others] = sitters;
  if (others.length) return undefined;
  const names = namesIn(sitters);
  if (sitter?.cast && sitter.had) return { who: sitter.cast, had: sitter.had, names, missed: [] };
  const [one] = plan.shots.flatMap(({ take }) =>
    actsIn([take]).flatMap(({ cast }) => cast.filter(({ look }) => look?.described)),
  );
  const face = one?.look?.described;
  if (!one || !face || one.mount || LOWER.test(prompt)) return undefined;
  if (face.fin || face.wisp) return undefined;
  if (!deedsIn(plan).length && !NEAR.test(prompt)) return undefined;
  // Whoever can't be drawn at all is refused as in any film.
  const { refusal, lacks } = reviewed(`${one.told} walks`, seconds, { names });
  if (refusal) return undefined;
  return {
    who: { face, isLeft: plan.shots[0]!.take.where.seed % 2 > 0 },
    had: hadWith(face),
    names: [...names, one.noun, one.part.noun],
    missed: lacks,
  };
}

export function portrayedIn(order: Order, plan: DrawnPlan): Portrayed | undefined {
  const people = plan.shots.flatMap(({ take }) =>
    actsIn([take]).flatMap(({ cast }) =>
      cast.flatMap(({ look, told, noun }) => (look && !VIEWER.test(noun) ? [told] : [])),
    ),
  );
  const places = new Set(plan.shots.map(({ take }) => take.where.place));
  if (new Set(people).size > 1 || places.size > 1) return undefined;
  // A picture composed for what happens shows more of it than a face.
  const isComposed = plan.shots.some(({ take }) => actsIn([take]).some(({ beat }) => beat?.deed === 'setpiece'));
  if (isComposed && !order.sitters?.length && !NEAR.test(order.prompt)) return undefined;
  const sat = sitterOf(order, plan);
  if (!sat) return undefined;
  const { told } = titleIn(inEnglish(order.prompt));
  if (!isNear(told, sat, [...places].join(' '))) return undefined;
  const deeds = deedsIn(plan).map(one => one.told);
  if (!isPlayable(told, deeds, sat)) return undefined;
  const film = { seconds: order.seconds, rate: FRAMES_A_SECOND, isLoop: plan.isLoop };
  return {
    who: sat.who,
    moments: playedIn(told, film, { ...sat, isDrawn: true }),
    missed: [...new Set([...sat.missed, ...missedIn(told, sat).missed])],
  };
}
