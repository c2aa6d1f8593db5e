/*
 * Draws one person laying a coat, cloak or blanket round another. The test finds a giver, a
 * receiver and a cloth, and the play then works in a fixed order: it poses the receiver, measures
 * the neck from that pose, moves the cloth there, and sets the giver's hands from the place of the
 * cloth. A coat is also taken off the giver, whose own clothes may lend it their colour.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { lookOf } from '../../../people/casting';
import { frameOf } from '../../../people/frames';
import { shot } from '../../camera';
import { headSize } from '../../couples';
import { fill, line, mix, type Point, place } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import type { Deeds } from '..';

/** A coat, a cloak or a blanket that somebody puts round somebody else, and their face when it is warm. */

/** As it lies on shoulders, with the neck at 0, 0. */
const around = (tone: string, isCoat: boolean) =>
  fill(
    'M-16 -8Q-50 0 -58 26Q-74 90 -70 196Q-36 210 -8 200L-4 30L0 6L6 30L12 200Q42 210 72 196Q76 90 58 26Q50 0 16 -8L0 8Z',
    tone,
  ) +
  fill('M-16 -8Q-50 0 -58 26Q-74 90 -70 196Q-54 202 -40 204Q-46 90 -16 -8Z', shade(tone, 0.16)) +
  (isCoat
    ? fill('M-16 -8L-26 22L-14 26L-4 60L0 6ZM16 -8L26 22L14 26L6 60L0 6Z', shade(tone, 0.24))
    : line('M-40 40Q-46 120 -42 196M38 40Q46 120 42 196', shade(tone, 0.14), 4)) +
  line('M-14 -8Q0 6 14 -8', light(tone, 0.14), 4);

const COATS = /^(?:coat|jacket|cloak|cape|trench)$/;

/** Whoever gives away their coat has none. */
function without(one: Player): Player {
  const face = one.look?.described;
  // Somebody without a described look, or in other clothes, comes back unchanged. Otherwise a new
  // player is built from a copy, so the one in the scene keeps the coat.
  if (!face || !/^(?:coat|trench|jacket|cloak|suit)$/.test(face.dress)) return one;
  const described = { ...face, dress: 'jumper' as const, colour: face.trim ?? '#CFC4B0', cape: undefined };
  return playerOf({ ...one, look: lookOf(described) });
}

function wrapping(scene: Scene): Shown {
  const { by, to, what, players, from, time } = scene;
  const one = by[0]!;
  const other = to.find(who => who.isPerson && who !== one) ?? players.find(who => who.isPerson && who !== one)!;
  const isCoat = !what || COATS.test(what.name);
  const own = one.look?.described;
  // The colour of the thing itself goes first. A coat without one takes the giver's cape or
  // clothes, and a blanket goes straight to the brown at the end.
  const tone = what?.thing?.colour ?? (isCoat ? (own?.cape ?? own?.colour) : undefined) ?? '#A8624A';
  const on = from(0.14, 0.5);
  const away = from(0.66, 0.9);
  // The face warms at 0.56, after the cloth has landed at 0.5 and before the hands let go at 0.66.
  const warm = time > 0.56;
  const there = other.act({
    x: 62,
    pose: {
      gaze: warm ? -0.5 : 0.4,
      eyes: warm ? [-0.5, 0] : [0.2, 0.6],
      face: warm ? 'tender' : (scene.mood ?? 'sorrow'),
      nod: warm ? -2 : 8,
    },
  });
  const neck: Point = [62 - 2, there.head[1] + 74 * headSize(other)];
  // The cloth starts at -70 and 40 above the neck, and arrives on it when on is 1.
  const at: Point = [mix(-70, neck[0], on), mix(neck[1] - 40, neck[1], on)];
  const giver = isCoat && !what ? without(one) : isCoat ? without(one) : one;
  const wide = frameOf(other.look!.described!).wide;
  const cloth = place(around(tone, isCoat), { x: at[0], y: at[1], scale: 1.22 * other.high * (0.6 + 0.4 * wide) });
  // Both hands are measured from the cloth and so travel with it. Once away begins, the second one
  // sinks by up to 120.
  const hands: readonly [Point, Point] = [
    [at[0] + mix(34, -20, on) + 20 * away, at[1] + 18 - 6 * away],
    [at[0] - 52, at[1] + mix(40, 26, on) + 120 * away],
  ];
  const here = giver.act({ x: -78, hands, pose: { gaze: 0.8, face: 'tender', lean: 5 * on * (1 - away), nod: 4 } });
  const [behind, body, before] = here.layers!();
  // The giver's body goes behind the receiver, while the other two layers go over the cloth, so
  // the giver is on both sides of it.
  return shot(scene, body! + there.drawing + cloth + behind! + before!, [one, other], { size: 'waist', nearer: 1.2 });
}

const CLOTHS = /^(?:blanket|coat|cloak|cape|jacket|shawl|trench|towel|quilt)$/;
/**
 * A person who is merely present counts only if the told words have something like "around" with a
 * space after it. The told words name the cloth only when there is no what.
 */
const isWrapped = ({ by, to, what, players, beat }: Scene) =>
  by[0]?.isPerson === true &&
  (to.some(one => one.isPerson && one !== by[0]) ||
    (/\b(?:shoulders?|around|round|over) /.test(beat.told ?? '') &&
      players.some(one => one.isPerson && one !== by[0]))) &&
  (what ? CLOTHS.test(what.name) : /\b(?:coat|cloak|cape|jacket|blanket|shawl)\b/.test(beat.told ?? ''));

export const wraps: Deeds = {
  place: [{ when: isWrapped, play: wrapping }],
  don: [
    { when: scene => isWrapped(scene) && scene.to.some(one => one.isPerson && one !== scene.by[0]), play: wrapping },
  ],
  // Whoever gets somebody's coat is cold.
  give: [
    {
      // A gift needs a named thing from this shorter list, so a towel or a quilt given away is not
      // put round anybody here.
      when: scene => isWrapped(scene) && /^(?:coat|cloak|cape|jacket|shawl|blanket)$/.test(scene.what?.name ?? ''),
      play: wrapping,
    },
  ],
};
