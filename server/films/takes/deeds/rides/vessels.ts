/*
 * Puts a whole crew into one open, floating thing and enlarges that thing until they fit. isAboard
 * decides whether a scene qualifies, and aboard relies on it having found a vessel. Crew and
 * vessel are drawn in one rocking group, with the sea painted over its lower part.
 */
import { group } from '../../../../../art/lib/svg';
import { framed } from '../../framing';
import type { Player, Scene, Shown } from '../../stage';
import { playerOf } from '../../stage';
import { isBeast } from '../animals/bodies';
import { isFoggy } from './kinds';
import { sea } from './sea';

/** Several in one boat, or in whatever floats: a teapot, a shoe, half a walnut. */

const OPEN =
  /^(?:rowboat|canoe|paperboat|narrowboat|longship|cup|mug|teapot|bowl|bathtub|basket|barrel|shoe|tophat|umbrella|acorn|shell|bucket|carton|box|leaf|cauldron|log|flat-.*)$/;

/** What carries all of them, though each of them was said to be in it. */
const vesselOf = ({ by, to, what }: Scene): Player | undefined => {
  // When they all have the same open mount, by name, that mount is turned into a player of its own
  // so that it is drawn once and not per rider. Otherwise the first open thing among the targets
  // or the object serves.
  const [one] = by;
  const mount = one?.mount;
  if (mount && by.every(each => each.mount?.name === mount.name) && OPEN.test(mount.name))
    return playerOf({ ...one!, look: undefined, mount: undefined, thing: mount, name: mount.name, high: 0.4 });
  return [...to, what].find(each => each && !each.isPerson && OPEN.test(each.name));
};
const isOnWater = ({ ground, beat, setting }: Scene) =>
  /^(?:water|bank)$/.test(ground) ||
  beat.way === 'water' ||
  /\b(?:sail\w*|row\w*|float\w*|drift\w*|paddl\w*|pond|lake|river|sea|stream|gutter)\b/.test(`${beat.told} ${setting}`);

/**
 * The last condition leaves out a single person who has a mount of their own. The vessel has to be
 * found here, because aboard doesn't check for it.
 */
export const isAboard = (scene: Scene) =>
  scene.by.length > 0 &&
  scene.by.every(one => one.isPerson || isBeast(one)) &&
  isOnWater(scene) &&
  vesselOf(scene) !== undefined &&
  (scene.by.length > 1 || !scene.by[0]!.isPerson || scene.by[0]!.mount === undefined);

export function aboard(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const vessel = vesselOf(scene)!;
  const crew = by.slice(0, 5);
  const now = time * seconds;
  // As large as they need it, whatever teapots usually are.
  const room = crew.reduce((sum, one) => sum + (one.isPerson ? one.tall * 0.34 : one.wide * 0.62), 0);
  const tallest = Math.max(...crew.map(one => one.tall));
  // The vessel has to be 1.35 times as wide as the crew's room and three quarters as tall as the
  // tallest. Two people of 600 need 408 of room, so a teapot 120 wide and 100 tall is scaled by
  // 4.59.
  const k = Math.max((room * 1.35) / vessel.wide, (tallest * 0.75) / vessel.tall);
  const [wide, tall] = [vessel.wide * k, vessel.tall * k];
  const bob = 0.03 * tall * Math.sin(now * 1.6);
  const turn = 3 * Math.sin(now * 1.6 + 0.8);
  const rim = -tall * (/boat|canoe|ship/.test(vessel.name) ? 0.62 : 0.8);
  let at = -room / 2;
  const heads = crew
    .map((one, i) => {
      // This has to be the same measure as in room: at starts at -room / 2 and moves on by own,
      // which is what centres the row.
      const own = one.isPerson ? one.tall * 0.34 : one.wide * 0.62;
      const x = at + own / 2;
      at += own;
      return one.draw({
        x,
        y: rim + one.tall * (one.isPerson ? 0.5 : 0.24) + 4 * Math.sin(now * 2 + i),
        isAloft: true,
        as: one.isPerson ? undefined : { gait: 'sit' },
        pose: { gaze: 0.5, wind: 0.2, wave: now },
      });
    })
    .join('');
  const size = Math.max(wide, tall);
  // The clip hides the bodies a little below the rim. It is inside the turned group, so it tilts
  // with the vessel.
  return {
    drawing:
      `<g transform="translate(0 ${(bob + tall * 0.12).toFixed(1)}) rotate(${turn.toFixed(2)})">${group({ clip: `M-9000 -9000H9000V${rim + tall * 0.1}H-9000Z` }, heads)}${vessel.draw({ scale: k, isAloft: true })}</g>` +
      sea(scene, size, now * size * 0.3, isFoggy(scene) ? 8 : 15, size * 0.01),
    passed: now * size * 0.2,
    view: framed(scene, { left: -wide * 0.62, right: wide * 0.62, high: tall + tallest * 0.62, fill: 0.76, push: 0.1 }),
    isAlone: true,
  };
}
