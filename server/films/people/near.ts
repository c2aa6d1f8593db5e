import type { Face } from '../../../assets/src/world/people';
import { bust, clothsOf, SHOULDERS } from '../../../assets/src/world/posters/bust';
import { sleeved } from '../../../assets/src/world/posters/sleeves';
import type { Stance } from '../../../assets/src/world/posters/stances';
import { fill } from '../tableaux/kit';
import { legsOf, skirtOf, sleevesOf } from './clothes';
import { facedAs, type Moment, napeIn, plain, tearsOf, tongueOf } from './heads';
import { isBlinking, type Mien, type MienName, miens } from './miens';
import { badgesOn, wingsNear } from './worn';

/** Somebody from near by, down to the waist, as they are drawn on covers. */

export interface Bearing extends Pick<Stance, 'arms' | 'acts' | 'pose' | 'shoulders' | 'holds'> {
  face?: MienName;
  miming?: Partial<Mien>;
  gaze?: number;
  eyes?: readonly [number, number];
  wept?: number;
  /** Of the head, in degrees to its left side. */
  tilt?: number;
  /** How far what their hands do has come up, from 0 to 1. */
  up?: number;
  /** How long one has seen them: they blink, and breathe. */
  seconds?: number;
}

/** Hands may be so far from the middle. */
const FREE = 760;
const LARGE = 1.14;

/** What is seen of somebody below the waist in a tall picture: the hands of arms that hang, too. */
function below(face: Face, isArmed: boolean) {
  const isLong = (skirtOf(face)?.long ?? 0) > 0.4;
  const tone = isLong ? face.colour : legsOf(face);
  const [half] = SHOULDERS[face.build ?? 'slim'];
  const sleeve = sleevesOf(face);
  const hand = (side: number) => {
    const x = 500 + side * (half - 6);
    return (
      fill(
        `M${x - 62} 2040H${x + 62}L${x + 70} 2230Q${x + 60} 2330 ${x} 2330Q${x - 60} 2330 ${x - 70} 2230Z`,
        face.skin,
      ) + fill(`M${x - 90} 1960H${x + 90}L${x + 78} 2130H${x - 78}Z`, sleeve)
    );
  };
  return (
    fill(isLong ? 'M110 1930H890L1010 3600H-10Z' : 'M110 1930H890L880 3600H560L500 2260L440 3600H120Z', tone) +
    (isArmed ? '' : hand(-1) + hand(1))
  );
}

/** Their neck ends at 500, 900, and their waist is at 2000. */
export function half(face: Face, { up = 1, seconds = 0, tilt = 0, ...bearing }: Bearing) {
  const { gaze, eyes, wept = seconds, miming, face: name = 'calm', shoulders = [0, 0] } = bearing;
  const own: Mien = miens[name];
  const mien: Mien = { ...own, ...(isBlinking(seconds, name.length) && { lids: 'shut' as const }), ...miming };
  const moment: Moment = { name, mien, gaze, eyes };
  const bare = face.dress === 'bare' && !face.lashes && { colour: face.skin, trim: face.skin };
  const seen = facedAs({ ...face, ...bare }, moment);
  const leant = { ...seen, look: { ...seen.look, tilt: tilt + (own.hangs ?? 0) * 0.5 } };
  const breath = 7 * Math.sin(seconds * 2.1);
  const cloth = face.dress === 'bare' && face.lashes ? (['gown'] as const) : clothsOf(face, {});
  // One hand has what they hold, and the other may do something.
  const stance: Stance = bearing.holds
    ? { pose: 'carry', holds: bearing.holds, acts: [bearing.acts?.[0]] }
    : { arms: bearing.arms, acts: bearing.acts, pose: bearing.pose };
  const lower = sleeved(leant, cloth, stance, { room: [FREE, FREE], large: LARGE });
  const lifted = (drawing: string) =>
    up >= 1 || !drawing ? drawing : up <= 0 ? '' : `<g transform="translate(0 ${(1 - up) * 1300})">${drawing}</g>`;
  const drawn = bust(
    leant,
    { cloth },
    {
      lower: { below: lower.below, before: worn => badgesOn(face) + lifted(lower.before(worn)) },
      shoulders: [shoulders[0], shoulders[1] + breath],
      large: LARGE,
    },
  );
  const isWet = own.isWeeping && !face.machine && !face.isBones && !face.beast;
  const onFace = (isWet ? tearsOf(leant, wept) : '') + (own.hasTongue ? tongueOf(leant) : '');
  const tears =
    onFace &&
    `<g transform="translate(500 900) scale(${LARGE}) rotate(${leant.look.tilt}) translate(-500 -900)">${onFace}</g>`;
  return (
    wingsNear(face, seconds) + below(face, Boolean(bearing.arms ?? bearing.acts ?? bearing.pose)) + plain(drawn) + tears
  );
}

/** The same from behind. */
export function halfBehind(face: Face) {
  const [half] = SHOULDERS[face.build ?? 'slim'];
  const tone = face.dress === 'bare' || face.dress === 'gown' ? face.skin : face.colour;
  const [l, r] = [500 - half, 500 + half];
  const back = `M390 880C340 950 ${l + 150} 960 ${l} 1050C${l - 70} 1110 ${l - 90} 1400 ${l - 110} 2010H${r + 110}C${r + 90} 1400 ${r + 70} 1110 ${r} 1050C${r - 150} 960 660 950 610 880Z`;
  return (
    below(face, true) +
    fill(back, face.cape ?? tone) +
    fill(
      `M${r - 160} 975C${r - 60} 1010 ${r} 1050 ${r} 1050C${r + 70} 1110 ${r + 90} 1400 ${r + 110} 2010H${r - 40}C${r - 60} 1500 ${r - 80} 1200 ${r - 160} 975Z`,
      '#1E0838',
      { opacity: 0.16 },
    ) +
    `<g transform="translate(500 900) scale(${LARGE}) translate(-490 -890)">${napeIn(face, 960)}</g>`
  );
}
