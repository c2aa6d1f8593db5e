import type { PoseName } from '../../assets/src/world/body';
import { handheld, tallOf } from '../drawing/habits';
import type { Aspect } from '../drawing/stage';
import type { ThingName } from '../drawing/things';
import { type Act, type Deed, type Handling, isGoing, isHandling } from './deeds';
import { nameOf, partOf } from './roles';

/** How people stand for what they do, from which sides and from how near they are seen. */

/** How people stand who do something with a thing. */
export const STANCES: Record<Handling, PoseName> = {
  open: 'reach',
  push: 'walk',
  drag: 'walk',
  carry: 'walk',
  pull: 'reach',
  catch: 'reach',
  blow: 'reach',
  over: 'run',
  pour: 'reach',
  light: 'reach',
  throw: 'reach',
  eat: 'reach',
  take: 'walk',
  onto: 'run',
  off: 'run',
  scale: 'reach',
  tip: 'reach',
  release: 'reach',
  snuff: 'lean',
  form: 'reach',
  raise: 'reach',
  kick: 'run',
  hurl: 'reach',
  work: 'reach',
  stroke: 'reach',
  rap: 'reach',
  feed: 'offer',
  close: 'reach',
  place: 'reach',
  give: 'offer',
  flip: 'reach',
  talk: 'offer',
};
/** Whoever does this is seen whole, however they stand. */
const WHOLE = new Set<Deed>([
  'build',
  'turn',
  'look',
  'howl',
  'cheer',
  'surge',
  'vanish',
  'appear',
  'rise',
  'fall',
  'shake',
]);
export const stanceOf = (acts: readonly Act[]): PoseName | undefined =>
  (acts.some(({ deed }) => deed === 'hug') ? 'hug' : undefined) ??
  acts.flatMap(({ deed }) => (isHandling(deed) ? STANCES[deed] : []))[0] ??
  (acts.some(act => WHOLE.has(act.deed) || partOf(act)) && !acts.some(isGoing) ? 'stand' : undefined);

/** What those do who look on. */
export const othersStanceOf = (acts: readonly Act[]): PoseName | undefined =>
  acts.some(({ deed }) => deed === 'cheer') ? 'up' : undefined;

const BEHIND =
  /\b(?:camera|shot|drone|we|seen|filmed|view)\b[^.;]{0,40}\bbehind (?:him|her|them|it|the \w+)\b|\bfrom behind\b|\bover (?:his|her|their) shoulder\b/i;
/** Whether the camera stands behind whoever it is about. */
export const isFromBehind = (text: string) => BEHIND.test(text);

/** Whoever only turns round was seen from behind before. */
export const isTurning = (acts: readonly Act[]) => acts[0]?.deed === 'turn' && acts[0].by === 'person';

/** From where else people have to be seen for what they do, and how they stand for it. */
export function viewsFor(acts: readonly Act[], isBehind: boolean, isAround: boolean): Record<string, Aspect> {
  const stops = acts.some(isGoing) && acts.some(({ deed }) => deed === 'stop' || deed === 'turn' || deed === 'look');
  const isSpun = isAround || isTurning(acts) || acts.some(({ deed }) => deed === 'spin');
  return {
    ...((isBehind || isSpun) && { behind: { turn: 'behind' } }),
    ...(stops && { stood: { pose: 'stand', count: 1 } }),
    ...(stops && isBehind && { stoodBehind: { turn: 'behind', pose: 'stand', count: 1 } }),
    ...Object.fromEntries(acts.flatMap(act => (partOf(act) ?? []).map(({ view }) => [nameOf(view), view]))),
  };
}

/** Whether the camera goes along with whoever moves, or around them. */
export const goingIn = (text: string) =>
  /\b(?:camera|drone|shot)\b[^.;]{0,30}\b(?:circl(?:es|ing)|orbit(?:s|ing)|rotat(?:es|ing)|spins?|revolv(?:es|ing)|fl(?:y|ies|ying)|mov(?:es?|ing)|goes|going|turns) (?:slowly )?(?:a?round|(?=him|her|it|them))\b|\b(?:circl(?:es|ing)|orbit(?:s|ing)|revolv(?:es|ing)) (?:slowly )?a?round\b/i.test(
    text,
  )
    ? 'around'
    : /\bcamera\b[^.;]{0,40}\b(?:follow|track|travel|go(?:es)? along|next to|beside|behind|with (?:him|her|it|them)\b)|\balongside\b|\btracking shot\b/i.test(
          text,
        )
      ? 'along'
      : undefined;

/** Animals that do this are seen from the side, whether they go anywhere or not. */
export const isSideways = ({ deed }: Act) => SIDEWAYS.has(deed);
const SIDEWAYS = new Set<Deed>('spin burrow stretch fight eat sink breach dive'.split(' ') as Deed[]);

/** How much of people has to be seen for what they do: of a smile the face, of a letter the hands. */
export function shownOf(acts: readonly Act[], isClose: boolean) {
  // Animals that stay where they are are large, and whole.
  if (acts.length && acts.every(act => act.by !== 'person' && !isGoing(act))) return 0.99;
  const isLarge = ({ thing, other }: Act) =>
    [thing, other].some(
      name =>
        name &&
        ((tallOf(name as ThingName) >= 0.5 && !handheld.has(name as ThingName) && name !== 'anvil') ||
          name === 'wateringcan'),
    );
  if (!acts.length || acts.some(act => act.by !== 'person' || isLarge(act))) return 1;
  const most = Math.max(
    ...acts.map(({ deed, pose }) =>
      deed === 'gesture' && pose !== 'wave' && pose !== 'point' ? 1 : (SHOWN[deed] ?? 1),
    ),
  );
  return isClose ? Math.min(most, 0.36) : most;
}
const [FACE, HANDS] = [0.46, 0.66];
const SHOWN: Partial<Record<Deed, number>> = {
  feel: FACE,
  talk: FACE,
  look: FACE,
  wake: FACE,
  glare: FACE,
  close: HANDS,
  bare: FACE,
  dress: FACE,
  gesture: HANDS,
  raise: HANDS,
  eat: HANDS,
  blow: HANDS,
  light: HANDS,
  open: HANDS,
  pull: HANDS,
  flip: HANDS,
  work: HANDS,
  give: HANDS,
  pour: HANDS,
  snuff: HANDS,
  conjure: HANDS,
  perform: HANDS,
  stretch: HANDS,
};
