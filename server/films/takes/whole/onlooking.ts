/*
 * Turns people with no part in an act towards it and gives them a face that fits. The deed picks
 * that face, or the feeling does when somebody feels or speaks. Heads and eyes follow first and
 * the face comes later, all set on the beings themselves.
 */
import type { MienName } from '../../people/miens';
import type { Beat, Deed } from '../../script';
import { done } from '../kit';
import type { Acting } from './acting';
import { type Being, tallOf } from './being';

/** Whoever has nothing to do looks at what happens, and one sees in them what that is. */

const words = (names: string) => new Set(names.split(' ') as Deed[]);
/**
 * The first row that holds the deed decides. A deed in no row changes no face, though people still
 * look.
 */
const MOVED: readonly (readonly [ReadonlySet<Deed>, MienName])[] = [
  [words('burn burst struck break crash blaze shoot battle strike crumble lurk loom freeze surge eclipse'), 'fear'],
  [
    words('fall drop throw pelt tip snuff sink vanish become tear emerge slide spray jam shower untie tug push swoop'),
    'surprise',
  ],
  [words('appear glow grow soar reveal beam cast kindle open rescue hoist within hover leap'), 'surprise'],
  [words('dance perform juggle toast greet hug cradle give hop howl doff don kick'), 'glad'],
];
const LIKE: Partial<Record<NonNullable<Beat['feel']>, MienName>> = {
  laugh: 'laugh',
  grin: 'glad',
  smile: 'glad',
  proud: 'glad',
  crying: 'worry',
  sorrow: 'worry',
  anger: 'worry',
  shout: 'surprise',
  fear: 'worry',
  asleep: 'tender',
};

/** What it is to see that. */
export const movedBy = ({ deed, feel }: Pick<Beat, 'deed' | 'feel'>): MienName | undefined =>
  deed === 'feel' || deed === 'speak' ? feel && LIKE[feel] : MOVED.find(([deeds]) => deeds.has(deed))?.[1];

const EYES = 0.88;
const highOf = (one: Being) => one.y - tallOf(one) * (one.one.isPerson ? EYES : 0.5);

export function looksOn({ beings, by, to, what, part, beat }: Acting) {
  const busy = new Set([...by, ...to, ...(what ? [what] : [])]);
  const given = what ?? by[0] ?? to[0];
  if (!given) return;
  // What is held or rests on something is looked for at its holder or support, whose id is also
  // its index in `beings`.
  const at = given.heldBy ?? given.on?.at;
  const seen = at === undefined ? given : beings[at]!;
  const face = movedBy(beat);
  for (const one of beings) {
    const { stance, pose, flip } = one;
    const isAway = !one.isThere || one.isStaged || one.one.mount || one.heldBy !== undefined;
    if (isAway || !one.one.isPerson || busy.has(one) || one === seen) continue;
    if (stance === 'lie' || one.turn || pose.face === 'shut' || one.one.part.isAsleep) continue;
    const way = seen.x - one.x;
    if (stance === 'stand' && !one.on && Math.abs(way) > 30 && part > 0.08) one.flip = way < 0;
    const isBefore = way < 0 === one.flip;
    // Larger y is lower, so a positive angle looks down. Something 100 below the eyes and close by
    // counts as 160 away: about 32 degrees, which gives a nod of 16, the limit, and eyes at 0.8.
    const low = (Math.atan2(highOf(seen) - highOf(one), Math.max(160, Math.abs(way))) * 180) / Math.PI;
    const on = done(part, 0.08, 0.28);
    one.pose = {
      ...pose,
      gaze: (isBefore ? 0.8 : -0.8) * (one.flip === flip ? on : 1),
      nod: Math.max(-16, Math.min(16, low * 0.5)) * on,
      eyes: [0.6 * on, Math.max(-1, Math.min(1, low / 40)) * on],
    };
    // Whoever was told to feel something else does.
    if (pose.face && pose.face !== 'calm' && !one.isMoved) continue;
    const felt = done(part, 0.26, 0.42);
    // Not all of them throw up their hands.
    const own = face === 'surprise' && one.id % 2 ? 'shocked' : face;
    if (own && felt > 0) one.pose = { ...one.pose, face: own, felt };
    // Marks the face as given here, so a later call may replace it; another face that isn't calm
    // stays.
    one.isMoved = true;
  }
}
