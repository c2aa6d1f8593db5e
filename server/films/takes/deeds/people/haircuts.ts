/*
 * Stages the cutting of hair or of a beard, by the wearer or by somebody else, and gives the look
 * that is left afterwards. cutting draws the same person with one of two looks, long or short, and
 * swaps them in a single step while the blade is at the neck. The hands, the blade and the falling
 * lock are placed from the head that a first drawing reports. withHair serves both the scene and
 * shorn, which other modules can call for the later look.
 */
import { lookOf } from '../../../people/casting';
import { shot } from '../../camera';
import { headSize } from '../../couples';
import { held } from '../../holding';
import { standing } from '../../idle';
import { disc, fill, line, mix, type Point, place } from '../../kit';
import { faceIn } from '../../moods';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import type { Deeds } from '..';

/** Long hair, a blade, and then it is short: whoever does it to themselves or to somebody else. */

const ALL = /\b(?:too (?:short|much)|bald|all (?:of )?(?:his|her|the) hair)\b/;
const BEARD = /\b(?:beard|moustache|mustache)\b/;

function withHair(one: Player, hair: 'long' | 'bob' | 'crop', isBearded?: boolean): Player {
  // The look is built anew from a copy, so the player passed in keeps their hair. Leaving out
  // isBearded keeps the beard as it was, while false takes it off.
  const described = one.look!.described!;
  const look = { ...described.look, hair, ...(isBearded !== undefined && { beard: isBearded ? 'full' : undefined }) };
  return playerOf({ ...one, look: lookOf({ ...described, look } as typeof described) });
}

/** How they are from then on. */
export const shorn = (one: Player, told = '') =>
  withHair(one, one.look!.isHer && !ALL.test(told) ? 'bob' : 'crop', BEARD.test(told) ? false : undefined);

const scissors = (open: number) => {
  // Both blades turn about 0, 0 by opposite angles, up to 16 degrees each way.
  const blade = (turn: number) =>
    place(line('M0 0V-52', '#E4ECF4', 8) + disc(0, 13, 10, 'none', 12, { stroke: '#2E3440', strokeWidth: 6 }), {
      turn,
    });
  return { drawing: blade(16 * open) + blade(-16 * open) };
};

function cutting(scene: Scene): Shown {
  const { by, to, what, players, beat, from, time, seconds } = scene;
  const one = by[0]!;
  const other = to.find(each => each.isPerson && each !== one);
  const whose = other ?? one;
  const isHer = Boolean(whose.look!.isHer);
  const isBeard = BEARD.test(beat.told ?? '');
  const [reach, off, away] = [from(0.04, 0.26), from(0.5, 0.56), from(0.7, 0.9)];
  // This is the one moment of change: hair, grip, face and the loose lock all depend on it, so
  // none can run ahead of the others.
  const isShort = off > 0.5;
  const seen = isBeard
    ? withHair(whose, isHer ? 'long' : 'crop', !isShort)
    : withHair(whose, isShort ? (isHer && !ALL.test(beat.told ?? '') ? 'bob' : 'crop') : 'long');
  const size = headSize(whose);
  const snip = Math.abs(Math.sin(time * seconds * 6)) * (1 - away);
  const [x, flip] = other ? [90, false] : [0, false];
  // Drawn once only to learn where the head is; the hands below are measured from it.
  const { head } = standing(scene, seen, { x, flip });
  // One's own is before one's own shoulder; somebody else's hangs down their back.
  const side = other ? -1 : 1;
  const neck: Point = [head[0] + side * 46 * size, head[1] + (isBeard ? 66 : 74) * size];
  const blade = [what, ...players].find(each =>
    /^(?:sword|katana|knife|dagger|razor|cutlass|flat-razor)$/.test(each?.name ?? ''),
  );
  const hold = blade
    ? held(blade, { size: 0.9, turn: -side * (62 + 12 * snip) })
    : { ...scissors(snip), turn: -side * 62 };
  // reach lifts the hand from 190 below the neck to 6 below it, and away later draws it back by 60
  // and down by 130.
  const hand: Point = [
    mix(neck[0] - 60, neck[0] - 22, reach) - 60 * away,
    mix(neck[1] + 190, neck[1] + 6, reach) + 130 * away,
  ];
  const grip: Point = [neck[0] + side * 14 * size, neck[1] + (isShort ? 110 : 56) * size];
  const face = faceIn(scene, isShort ? (other ? 'surprise' : 'proud') : other ? 'worry' : 'stern');
  const self = other
    ? standing(scene, seen, { x, pose: { face, gaze: 0.3, nod: 2 } })
    : standing(scene, seen, {
        hands: [reach > 0.3 ? grip : undefined, hand],
        holds: [undefined, hold],
        pose: { face, gaze: 0.2, nod: 4 * (1 - away) },
      });
  const cutter = other
    ? standing(scene, one, {
        x: x - 170,
        hands: [reach > 0.3 ? grip : undefined, hand],
        holds: [undefined, hold],
        pose: { gaze: 0.8, nod: 6, lean: 4 * reach, face: 'calm' },
      }).drawing
    : '';
  // What is cut off stays in the other hand for a moment, and comes down.
  const down = from(0.62, 0.98) ** 1.6;
  const tone = whose.look!.hair ?? '#5A3A28';
  const lock = isShort
    ? place(fill('M-16 -10Q-30 60 -12 150Q0 176 12 150Q30 60 16 -10Z', tone) + line('M-15 2H15', '#F0E4D0', 6), {
        x: grip[0] + 26 * Math.sin(down * 7),
        y: mix(grip[1] - 10, -90, down),
        turn: 40 * Math.sin(down * 5),
        scale: (isBeard ? 0.55 : 0.9) * size,
      })
    : '';
  return shot(scene, self.drawing + cutter + lock, other ? [one, whose] : [whose], {
    size: other ? 'waist' : 'chest',
    nearer: 1.1,
  });
}

export const haircuts: Deeds = {
  work: [{ when: ({ by, beat }) => beat.pose === 'haircut' && by[0]?.isPerson === true, play: cutting }],
};
