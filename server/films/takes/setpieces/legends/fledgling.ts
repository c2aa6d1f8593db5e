/*
 * Draws two dragon scenes: a first flight from a rock that ends in the air or on the ground, and a
 * beast bent over something small on a desk. Words in the told text choose the variant, such as
 * failing, reading or making music. Position, mood and decoration are then worked out from the
 * same few time ramps, so a change to one ramp moves them all together. Dragons use the special
 * drawings here, while in the flight other creatures fall back on their own figure.
 */
import { disc, fill, line, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { clockOf, isUpright, shown } from '../kit';
import { dragonAt, isYoung, type Mood, scalesOf } from './dragon';
import { hatchling } from './hatchling';

/** Dragons that learn something. */

/** Off the rock, down, and … up after all. */
export function fledgling(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const fails = /\b(?:falls?|crash\w*|fails?|can['’]?t|cannot)\b/i.test(beat.told ?? '');
  // The three stages follow one another, and a stage keeps its full value once done. The sums
  // below rely on that, each adding its part to where the last one ended.
  const [leap, drops, flies] = [from(0.22, 0.34), from(0.34, 0.54), from(0.56, 0.9)];
  const half = isUp ? 360 : 620;
  const flap = leap > 0 && !(fails && drops > 0.9) ? 1 : 0.3 + from(0.04, 0.2);
  // With half at 620 the leap carries it from 310 to -62, the drop to about -236 and the flight to
  // -248.
  const x = mix(half * 0.5, -half * 0.1, leap) - half * 0.28 * drops - half * 0.02 * (fails ? 0 : flies);
  // The leap is an arc that peaks at -390 and returns to -330; the drop then adds 330 and reaches
  // 0. A successful flight takes off 430 and ends at -430, higher than the rock, while a failed
  // one stays on the ground.
  const y =
    mix(-330, -430, Math.sin(Math.PI * leap) * 0.6) +
    330 * drops -
    (fails ? 0 : 430 * flies) +
    12 * Math.sin(clock * 9) * leap;
  const mood: Mood = {
    jaw: drops > 0.1 && (fails || flies < 0.2) ? 0.7 : flies > 0.5 ? 0.4 : 0,
    isGlad: flies > 0.3 && !fails,
    gaze: -0.7,
    lid: fails && drops > 0.96 ? 1 : 0,
  };
  const scales = scalesOf(one.thing);
  const size = isUp ? 0.86 : 0.9;
  // The tilt adds up as well: a crash ends at -14 - 40 = -54 degrees. A rescue tips to 10 at the
  // bottom and eases back to -14 as the flight cancels the drop's share.
  const body =
    one.name === 'dragon'
      ? place(
          hatchling(scales, clock * (1 + 3.4 * flap), mood, { turn: 9 * Math.sin(clock * 6) * leap * (1 - flies) }),
          {
            x,
            y,
            scale: size,
            turn: -14 * leap + (fails ? -40 * drops : 24 * drops * (1 - flies)),
          },
        )
      : one.draw({
          x,
          y,
          scale: 330 / Math.max(one.tall, one.wide * 0.7),
          flip: true,
          isAloft: leap > 0,
          as: { gait: 'run', phase: (clock * (leap > 0 ? 2.4 : 0.2)) % 1 },
        });
  const rock =
    fill(`M${half * 0.1} 400L${half * 0.2} -200L${half * 0.34} -330L${half * 1.7} -350V400Z`, '#8A7E92') +
    fill(`M${half * 0.66} -340L${half * 1.7} -350V400H${half * 0.5}Z`, '#6A5E78') +
    times(5, i => disc(half * (0.4 + i * 0.2), -344, 46, '#5EA85A', 17));
  // Only the first onlooker is used. The cap of 0.8 holds up to a height of 475; taller ones
  // shrink to 380.
  const parents = to.slice(0, 1).map(parent =>
    parent.name === 'dragon' && one.name === 'dragon'
      ? ''
      : parent.draw({
          x: half * 0.84,
          y: -344,
          flip: true,
          scale: Math.min(0.8, 380 / parent.tall),
          pose: { face: flies > 0.5 ? 'cheer' : drops > 0.2 ? 'fear' : 'glad' },
        }),
  );
  // The remainder wraps each cloud over the full width, so one that leaves on the right comes back
  // on the left.
  const clouds = times(5, i =>
    puff(-half + ((i * 330 + clock * 30) % (2 * half)), -640 + (i % 3) * 150, 60, '#FFFFFF', 0.9),
  );
  // Appears only at a failed landing, keeps its size until 0.7 and then shrinks to nothing by the
  // end.
  const dust =
    fails && drops > 0.9
      ? times(7, i => disc(x + (i - 3) * 60, 20 - (i % 2) * 30, 40 * (1 - from(0.7, 1)), '#E8DCC8'))
      : '';
  const trail =
    flies > 0.1 && !fails
      ? times(6, i =>
          line(`M${x + 130 + i * 26} ${y - 60 + i * 40}q30 20 20 60`, '#FFFFFF', 7, { opacity: 0.6 * (1 - i / 6) }),
        )
      : '';
  return shown(scene, clouds + rock + parents.join('') + trail + body + dust, {
    left: -half,
    right: half,
    top: isUp ? -860 : -820,
    low: 120,
  });
}

/** It has something between its paws that is much too small for it. */
export function absorbed(scene: Scene): Shown {
  // Needs both an actor and a thing; the thing is used without a check.
  const { by, what, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const reads = /\b(?:read\w*|book|newspaper|letter|map)\b/i.test(told);
  const small = isYoung(one);
  const x = isUp ? 400 : 360;
  const nod = 5 * Math.sin(clock * 1.4);
  // Measured from the body's own origin, not from the picture, so whatever should sit on the face
  // must add the body's x and 60. The nod moves it by up to 10 up and down.
  const head = [-230, -330 + nod * 2] as const;
  const mood: Mood = { gaze: -0.9 + 0.5 * Math.sin(clock * 2.2), isGlad: from(0.5, 0.6) > 0.3, lid: reads ? 0.2 : 0 };
  const goods = what!;
  // The tighter of the two limits wins: a thing 600 tall and 330 wide gets 0.5, not 1.
  const scale = Math.min(300 / goods.tall, 330 / goods.wide);
  const gx = isUp ? -210 : -290;
  const desk = rect0(gx);
  // On a grown dragon the glasses are placed from the same head point that poses the neck, so they
  // follow each nod.
  const spectacles = reads
    ? place(
        `<circle cx="0" cy="0" r="52" fill="#FFFFFF" fill-opacity="0.25" stroke="#3A2A3A" stroke-width="11"/>` +
          line('M52 -8L150 -30M-52 0l-40 10', '#3A2A3A', 10),
        small ? { x: 170 - 120, y: -470 } : { x: x + head[0] - 138, y: 60 + head[1] - 40 },
      )
    : '';
  const body = small
    ? place(hatchling(scalesOf(one.thing), clock, mood, { turn: nod - 6 }), { x: isUp ? 170 : 140, y: 60, scale: 1.3 })
    : place(dragonAt(one, clock, [...head], mood, -6), { x, y: 60 });
  const friends = to
    .slice(0, 1)
    .map(friend =>
      friend.draw({ x: gx - 150, y: 10, scale: Math.min(0.9, 440 / friend.tall), pose: { face: 'glad', gaze: 0.9 } }),
    );
  // Five notes a fifth of a loop apart, so they leave the desk in a steady stream, each rising 300
  // and shrinking to 0.7.
  const notes = /\b(?:play\w*|guitar|piano|violin|flute|drums?|sing\w*)\b/i.test(told)
    ? times(5, i => {
        const own = (clock * 0.4 + i / 5) % 1;
        return place(
          line('M0 0V-50L34 -60V-10', '#FFFFFF', 9) + disc(-9, 0, 14, '#FFFFFF', 10) + disc(25, -10, 14, '#FFFFFF', 10),
          { x: gx + 60 * Math.sin(i * 2), y: -330 - 300 * own, scale: 1 - own * 0.3 },
        );
      })
    : '';
  return shown(
    scene,
    friends.join('') +
      desk +
      goods.draw({ x: gx, y: -150 + 5 * Math.sin(clock * 2), scale, isAloft: true, turn: 2 * Math.sin(clock * 2) }) +
      body +
      spectacles +
      notes,
    isUp ? { left: -440, right: 400, top: -660, low: 130 } : { left: -640, right: 720, top: -660, low: 120 },
  );
}
/**
 * The top edge lies at -150, the height at which the goods are placed; moving one means moving the
 * other. As a const it exists only once the module has loaded, which is enough because it is
 * called while a scene is drawn.
 */
const rect0 = (x: number) =>
  fill(`M${x - 190} -150H${x + 190}L${x + 210} -110H${x - 210}Z`, '#A8744A') +
  fill(`M${x - 160} -112H${x - 126}V130H${x - 160}ZM${x + 126} -112H${x + 160}V130H${x + 126}Z`, '#7A5036');
