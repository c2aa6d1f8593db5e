/*
 * Builds a bed in two layers and puts what lives beneath it between them. Eyes open in the dark
 * first; then either the lodger looks out at a kneeling child, or a claw takes the foot of one who
 * sits on the edge. The words of the beat, and whether its object is a person, decide between the
 * two. All is measured from the floor at 0, with negative heights above it. The feet of the seated
 * child must be known before the claw can be drawn.
 */
import { isCreature } from '../../../doers';
import { hipOf } from '../../../people/figure';
import { frameOf } from '../../../people/frames';
import { held } from '../../holding';
import { disc, fill, line, mix, place, rect, shine, sway, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { isBeast } from '../animals/bodies';

/** What every child knows: there is somebody under the bed. They look out, or they take hold of a foot. */

/** The mattress, the frame below it, and from where to where it goes. */
const [TOP, FRAME, LEFT, RIGHT] = [-318, -196, -330, 560];

const wood = '#8A5A3E';
/**
 * Painted before the lodger: the dark, the floor under the bed and the far post.
 */
const back =
  rect(LEFT + 16, FRAME - 10, RIGHT - LEFT - 20, -FRAME + 8, '#0A0812') +
  fill(`M${LEFT + 16} 0H${RIGHT - 4}L${RIGHT - 80} -54H${LEFT + 110}Z`, '#1A1424') +
  rect(RIGHT - 16, -560, 44, 560, wood, 12) +
  rect(RIGHT - 16, -560, 15, 560, '#A8744E', 8);
/**
 * Painted after the lodger, so that frame, mattress and blanket cover whatever reaches above the
 * opening.
 */
const before =
  rect(LEFT, FRAME - 46, RIGHT - LEFT, 50, wood, 8) +
  rect(LEFT, FRAME - 46, RIGHT - LEFT, 13, '#B07E56', 6) +
  rect(LEFT - 8, -290, 34, 290, wood, 8) +
  rect(LEFT - 8, -290, 12, 290, '#A8744E', 6) +
  rect(LEFT + 14, TOP, RIGHT - LEFT - 24, 92, '#F2F0EA', 26) +
  fill(
    `M${RIGHT - 250} ${TOP + 10}Q${RIGHT - 240} ${TOP - 76} ${RIGHT - 130} ${TOP - 70}Q${RIGHT - 16} ${TOP - 78} ${RIGHT - 20} ${TOP + 14}Z`,
    '#FFFFFF',
  ) +
  // The blanket hangs down in folds, and leaves the dark free.
  fill(
    `M${LEFT + 6} ${TOP - 12}H${RIGHT - 270}Q${RIGHT - 238} ${TOP + 40} ${RIGHT - 262} ${FRAME + 34}q-40 24 -78 0q-44 -20 -84 4q-50 24 -96 -2q-44 -22 -92 2q-40 20 -80 -4q-30 -14 -54 -2Q${LEFT - 8} ${TOP + 40} ${LEFT + 6} ${TOP - 12}Z`,
    '#4E74B8',
  ) +
  fill(`M${LEFT + 6} ${TOP - 12}H${RIGHT - 270}L${RIGHT - 258} ${TOP + 22}H${LEFT + 2}Z`, '#86A4DC') +
  times(6, i => line(`M${LEFT + 70 + i * 92} ${TOP + 40}q-10 50 4 ${104 + 8 * (i % 2)}`, '#3E5E9C', 6));

const eyes = (x: number, y: number, open: number, look: number) =>
  [-1, 1]
    .map(
      side =>
        disc(x + side * 44, y, 27, '#FFE06A', 23 * open) +
        (open > 0.3 ? disc(x + side * 44 + look, y + 2, 9, '#171020', 17 * open) : ''),
    )
    .join('');

/** As much of them as fits there, their head before all. */
function lodger(one: Player, now: number, out: number): string {
  // First a fit into the space, then an enlargement for people and tall creatures, of whom the
  // head alone needs to fit. A person 440 tall gets 0.75 * 1.5 = 1.125, and a low beast 300 tall
  // and 550 wide gets 0.8.
  const size =
    Math.min(1.3, 330 / one.tall, one.isPerson ? 1 : 440 / one.wide) * (one.isPerson ? 1.5 : one.high > 1 ? 1.55 : 1);
  const put = {
    scale: size,
    flip: true,
    isAloft: true,
    ...(isBeast(one) && one.high < 0.6 && { as: { gait: 'sit' as const } }),
  };
  // Asked with the same settings as the drawing below; with others the head would come out
  // somewhere else.
  const [hx, hy] = one.act(put).head;
  // Puts the head 84 above the floor, wherever the pose has it, and lets the clip cut off the
  // body. Small ones, under 0.45, are shown whole and stand near the floor.
  const low = one.high < 0.45 ? 0 : -84 - hy;
  const x = (one.high < 0.45 ? 0 : -hx) + mix(110, -10, out) + 6 * sway(now * 0.4);
  return one.draw({ ...put, x, y: one.high < 0.45 ? -6 : low + 5 * sway(now * 0.6) });
}

/** Long, with hair on it, and with a grip. */
function claw([x, y]: readonly [number, number], part: number, now: number): string {
  // The arm comes from deep under the bed, 330 to the right of the foot, and stretches towards it
  // as `part` goes from 0 to 1.
  const from = [x + 330, -52] as const;
  const [hx, hy] = [mix(from[0], x + 8, part), mix(from[1], y, part)];
  const mid = [(from[0] + hx) / 2, Math.min(hy, from[1]) - 46 + 6 * Math.sin(now * 9)] as const;
  return (
    line(`M${from[0]} ${from[1]}Q${mid[0]} ${mid[1]} ${hx + 26} ${hy}`, '#3E5A44', 46) +
    line(`M${from[0]} ${from[1] - 9}Q${mid[0]} ${mid[1] - 9} ${hx + 26} ${hy - 9}`, '#5E8260', 17) +
    times(7, i => {
      const t = 0.12 + i * 0.12;
      // A point on the same kind of curve as the arm, a quadratic Bézier, so that the seven tufts
      // of hair sit along it as it bends.
      const at = (a: number, b: number, c: number) => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c;
      const [px, py] = [at(from[0], mid[0], hx + 26), at(from[1], mid[1], hy)];
      return line(`M${px} ${py + 18}l-8 20M${px + 12} ${py + 18}l-4 15`, '#3E5A44', 6);
    }) +
    disc(hx + 18, hy, 32, '#4A6A4E', 28) +
    times(4, i =>
      place(line('M0 0Q-30 -6 -44 10', '#5E8260', 15) + fill('M-40 3L-60 17L-42 17Z', '#F4ECD4'), {
        x: hx + 8,
        y: hy - 20 + i * 14,
        turn: -14 + i * 9,
      }),
    )
  );
}

export function underBed(scene: Scene): Shown {
  const { by, what, time, seconds, from, beat, players } = scene;
  const now = time * seconds;
  const isTall = scene.top > 1000;
  // The words are matched by their beginnings, so that `grabbed` and `pulling` count too. Without
  // a person in `what` there is no foot to take, and the scene falls back to looking.
  const told = beat.told ?? '';
  const isGrabbed =
    /\b(?:grab|pull|seiz|catch|caught|drag|touch|tickl|bit|hold|snatch)\w*/.test(told) && what?.isPerson === true;
  // Whoever has a name of their own goes before a plain `person`; the object of the beat can't be
  // the lodger.
  const who = by.find(one => one !== what && one.name !== 'person') ?? by.find(one => one !== what);
  const child = what?.isPerson ? what : players.find(one => one.isPerson && one !== who);
  const wakes = from(0.1, 0.18);
  // One blink around 0.3 that nearly shuts the eyes for about 4 percent of the scene.
  const blink = Math.abs(time - 0.3) < 0.018 ? 0.08 : 1;
  const out = isGrabbed ? 0 : from(0.42, 0.72);
  // The bare eyes fade as the lodger comes into view. With nobody to show, or in a grab, they
  // stay.
  const gone = isGrabbed ? 1 : who ? 1 - from(0.4, 0.5) : 1;
  const grip = from(0.4, 0.47);
  const dark =
    (gone > 0
      ? `<g opacity="${gone.toFixed(2)}">${eyes(isGrabbed ? 190 : 30, -92, wakes * blink, isGrabbed ? -9 : -8)}</g>`
      : '') + (who && !isGrabbed && out > 0 ? `<g opacity="${out.toFixed(2)}">${lodger(who, now, out)}</g>` : '');
  // Ends at the frame above and 30 below the floor, and within the posts. The id must match the
  // url in the group that holds the dark.
  const clip = `<clipPath id="below"><path d="M${LEFT + 18} ${FRAME}H${RIGHT - 14}V30H${LEFT + 18}Z"/></clipPath>`;
  const shown = child
    ? isGrabbed
      ? seated(child, grip, now)
      : kneeling(scene, child, out)
    : { drawing: '', foot: [0, 0] as const };
  // The bed shakes once the grip is firm, and calms down towards the end. The child is drawn
  // outside the shaken group.
  const shake = isGrabbed && grip > 0.5 ? 5 * Math.sin(now * 31) * (1 - from(0.8, 1)) : 0;
  return {
    drawing:
      place(`${back}${clip}<g clip-path="url(#below)">${dark}</g>${before}`, { x: shake }) +
      shown.drawing +
      (isGrabbed && grip > 0 ? claw(shown.foot, grip, now) : ''),
    glow: shine(isGrabbed ? 190 : 30, -92, 260 * wakes, '#FFDC70', 0.4),
    view: {
      x: mix(70, isTall ? -90 : isGrabbed ? 0 : -20, from(0.2, 0.6)),
      y: mix(-330, isGrabbed ? -300 : -240, from(0.2, 0.6)),
      zoom: mix(0.98, (isGrabbed ? 1.22 : 1.3) * (isTall ? 1.25 : 1), from(0.2, 0.6)),
      isExact: true,
    },
    isAlone: true,
  };
}

/** On the edge, with their feet before the dark. */
function seated(one: Player, grip: number, now: number) {
  const frame = frameOf(one.look!.described!);
  // Scales the lengths of the figure to the height of this person, for the seat and for the foot.
  const unit = (frame.size * one.tall) / 396;
  const { legs, arms } = postures.sit();
  const kick = grip > 0.4 ? 9 * Math.sin(now * 17) : 0;
  const bent = [
    [legs[0][0], legs[0][1] + kick],
    [legs[1][0], legs[1][1] - kick * 0.3],
  ] as const;
  // The hip is worked out from the kicking legs, the very ones that are drawn, so the child stays
  // seated 62 below the top of the mattress while they move.
  const y = hipOf(frame, bent) * unit + TOP + 62;
  const drawing = one.draw({
    x: -210,
    y,
    isAloft: true,
    pose: {
      legs: bent,
      lean: -12 * grip,
      nod: grip > 0.3 ? 12 : -4,
      gaze: 0.6,
      face: grip > 0.3 ? 'scream' : 'calm',
      arms:
        grip > 0.3
          ? [
              [60, 150],
              [-62, -150],
            ]
          : arms,
    },
  });
  // Where the claw reaches. With a unit of 1 that is -122, -156; for long legs the height is held
  // at 40 above the floor.
  return { drawing, foot: [-238 + 116 * unit, Math.min(-40, TOP + 62 + 100 * unit)] as const };
}

const isForHand = (name: string) => !isCreature(name) && !/^(?:bed|sofa)$/.test(name);
/** On their knees, to see who that is. */
function kneeling(scene: Scene, one: Player, out: number) {
  const { players, beat } = scene;
  // Something small that is among the players is put into the child's hand, as a gift or a light.
  // A creature, a bed or a sofa isn't taken for one.
  const thing = players.find(({ thing: own, high, name }) => own && high < 0.4 && isForHand(name));
  // Decides the face once the lodger is out: glad if there is a thing in the hand or a kind word
  // in the text, otherwise shocked.
  const isKind =
    thing !== undefined || /\b(?:friend\w*|cute|nice|hug\w*|play\w*|smil\w*|kitten|puppy)\b/.test(beat.told ?? '');
  const x = -520;
  const drawing = one.draw({
    x,
    isAloft: true,
    hands: [undefined, out > 0.2 || thing ? [x + 170 * one.high, -190 * one.high] : undefined],
    ...(thing && { holds: [undefined, held(thing, { size: 1.3 })] }),
    pose: {
      legs: postures.kneel(1, 1).legs,
      lean: 24,
      nod: 20,
      gaze: 0.85,
      face: out > 0.3 ? (isKind ? 'glad' : 'shocked') : 'puzzled',
    },
  });
  // The foot is unused here; it gives both poses the same shape of result.
  return { drawing, foot: [0, 0] as const };
}
