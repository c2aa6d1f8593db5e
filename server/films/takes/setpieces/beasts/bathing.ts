/*
 * Draws one moment of a bath. What is told, and who is bathing, settles at the start which of two
 * stories plays: a bubble that drifts to the nose and bursts, or a spray of water that may drench
 * two guests. Chin, nose, crown and trunk are all placed from one chin height and share one
 * bobbing motion, so they move as a single body. Foam and tub are laid over the bather, which
 * hides whatever is under water.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { answering, clockOf, isUpright, passerby, seenAs, shown } from '../kit';
import { named } from '../props';
import { facedOf, sat } from './sitter';

const WATER = '#9AD4F4';
/**
 * The water's edge, with y growing downward and the tub standing near 0. Foam, paws, tub and duck
 * hang on it.
 */
const RIM = -250;
/** Where the chin of whoever is in it is. */
const CHIN = -330;

const bubble = (x: number, y: number, r: number, opacity = 0.85) =>
  disc(x, y, r, '#FFFFFF', r, { opacity: 0.34 * opacity }) +
  `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${r.toFixed(1)}" fill="none" stroke="#FFFFFF" stroke-width="${(2 + r * 0.05).toFixed(1)}" opacity="${opacity}"/>` +
  disc(x - r * 0.34, y - r * 0.38, r * 0.18, '#FFFFFF', r * 0.13, { opacity });

export const foam = (clock: number, half: number) =>
  many(26, 6, ({ between }, i) => {
    // With 26 lumps and 25 gaps, the first and last sit exactly on the ends: for a `half` of 350
    // they are 28 apart, from -350 to 350.
    const x = -half + ((2 * half) / 25) * i;
    return disc(x, RIM - between(2, 30) + 5 * Math.sin(clock * 2 + i), between(30, 52), i % 3 ? '#FFFFFF' : '#E6F4FC');
  });

const TUB = '#FBF3E6';
export const tub = (half: number) =>
  fill(
    `M${-half - 24} ${RIM}H${half + 24}Q${half + 10} 6 ${half - 70} 10H${-half + 70}Q${-half - 10} 6 ${-half - 24} ${RIM}Z`,
    TUB,
  ) +
  fill(
    `M${half * 0.4} ${RIM}H${half + 24}Q${half + 10} 6 ${half - 70} 10H${half * 0.2}Q${half * 0.46} -90 ${half * 0.4} ${RIM}Z`,
    shade(TUB, 0.1),
  ) +
  rect(-half - 46, RIM - 14, 2 * half + 92, 34, '#FFFFFF', 17) +
  [-1, 1]
    .map(side =>
      place(fill('M-20 0Q-30 34 -52 44Q-20 60 16 40L30 0Z', '#D9A63C'), {
        x: side * (half - 90),
        y: 4,
        flip: side > 0,
      }),
    )
    .join('');

/** Up to the neck in foam, with a duck; the largest bubble ends on a nose, and whoever has a trunk has a shower. */
export function bathing(scene: Scene): Shown {
  const { by, to, from, beat, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const one = by[0]!;
  const isTall = isUpright(scene);
  const half = isTall ? 290 : 350;
  const isTrunk = /elephant|mammoth/.test(`${one.noun} ${one.name}`);
  const sprays = isTrunk || /\b(?:spray|splash|squirt|shower)\w*/i.test(told) ? from(0.4, 0.5) : 0;
  // Chooses the story for the whole shot, while `sprays` above only says how far the water has
  // come. Both ask the same question and must go on doing so, or the bubble and the water would
  // disagree.
  const isSpraying = isTrunk || /\b(?:spray|splash|squirt|shower)\w*/i.test(told);
  const isUs = /\b(?:camera|at us|at me)\b/i.test(told);
  const bob = 8 * Math.sin(clock * 2.2);
  // A bubble grows, floats up and lands on their nose.
  const [grows, floats] = [from(0.12, 0.4), from(0.4, 0.7)];
  const burst = !isSpraying && time > 0.74;
  const paws: readonly [Point, Point] = [
    [-150, RIM - 4],
    [150, RIM - 4],
  ];
  const high = 640;
  // The seat is placed so that the chin comes out at `CHIN`: 640 * 0.47 = 300.8 below it, which is
  // -29.2 before bobbing. Those `sat` can't seat are drawn whole and sunk behind the tub, by 200
  // at most.
  const body =
    sat(one, {
      y: high * 0.47 + CHIN + bob,
      high,
      clock,
      paws,
      face: isSpraying ? (sprays > 0.3 ? 'laugh' : 'glad') : burst ? 'laugh' : floats > 0.6 ? 'surprise' : 'tender',
      eyes: isSpraying ? [0.4, -0.2] : floats > 0.2 && !burst ? [0.5, 0.2] : [0.2, 0],
      nod: 3 * Math.sin(clock * 1.6),
    }) ??
    one.draw({
      y: RIM + Math.min(200, one.tall * seenAs(one, 420, 620) * 0.26) + bob,
      scale: seenAs(one, 420, 620),
      isAloft: true,
      turn: one.isPerson ? 0 : -14,
      pose: { face: burst ? 'laugh' : 'glad' },
      hands: one.isPerson ? paws : undefined,
    });
  const crown = CHIN + bob - high * 0.33;
  // A cap of foam, only for those with a face that `facedOf` knows. The sine makes an arch: the
  // middle lump is 24 higher than the outer two.
  const cap = !facedOf(one)
    ? ''
    : times(7, i =>
        disc(
          -72 + i * 24,
          crown - 22 - 24 * Math.sin((i / 6) * Math.PI),
          26 + (i % 2) * 5,
          i % 2 ? '#FFFFFF' : '#E6F4FC',
        ),
      );
  const size = mix(10, 66, grows);
  const nose: Point = [76, CHIN - 60 + bob];
  // From beside the foam to the nose along an arc. Halfway and without bobbing it is at x 163 and
  // y -340 - 130 = -470.
  const spot: Point = [mix(250, nose[0], floats), mix(RIM - 40, nose[1], floats) - 130 * Math.sin(floats * Math.PI)];
  const main = isSpraying
    ? ''
    : burst
      ? time < 0.86
        ? times(9, i => {
            const a = (i / 9) * 6.283;
            // The drops fly from 60 to 170 away from the nose, and are gone at 0.86.
            const r = 60 + 110 * from(0.74, 0.86);
            return disc(nose[0] + r * Math.cos(a), nose[1] + r * Math.sin(a), 9, '#FFFFFF');
          })
        : ''
      : bubble(spot[0], spot[1], size, 1);
  const air = times(9, i => {
    // Each bubble has its own ninth of the cycle. It is fully faded when its share reaches 1, so
    // the jump back to the foam isn't seen.
    const own = (clock * 0.22 + i / 9) % 1;
    return bubble(
      (i % 2 ? 1 : -1) * (170 + 26 * (i % 4)) + 20 * Math.sin(own * 8 + i),
      RIM - 30 - 520 * own,
      12 + (i % 3) * 9,
      1 - own,
    );
  });
  // Everybody whom it reaches is wet.
  const victims =
    isSpraying &&
    !isUs &&
    (to.some(each => each.isPerson) || /\b(?:everybody|everyone|people|guests|family)\b/i.test(told))
      ? [...to.filter(each => each.isPerson), passerby(1), passerby(0)].slice(0, 2)
      : [];
  const wet = from(0.5, 0.6);
  const guests = victims
    .map((each, i) =>
      each.draw({
        x: (i ? -1 : 1) * (isTall ? 350 : 520),
        y: -60,
        scale: 0.86,
        flip: !i,
        pose: wet > 0 ? { ...answering('startle', clock, wet, i), face: 'squeeze' } : { face: 'glad', gaze: 0.7 },
      }),
    )
    .join('');
  // Where the water leaves. With a trunk it is 6 above the raised tip that `lifted` reaches when
  // `sprays` is 1, so change the two together.
  const trunk: Point = isTrunk ? [176, CHIN - 226 + bob] : [0, RIM - 40];
  // It comes up out of the foam, and over their heads.
  const lifted: Point = [mix(150, 176, sprays), mix(CHIN + 70, CHIN - 220, sprays) + bob];
  const hose =
    isTrunk && sprays > 0
      ? line(
          `M52 ${CHIN - 44 + bob}C120 ${CHIN + 60 + bob} 230 ${CHIN + 20 + bob} ${lifted[0]} ${lifted[1]}`,
          shade(one.thing?.colour ?? '#8E98AE', 0.08),
          50,
        ) + disc(lifted[0], lifted[1] - 4, 27, shade(one.thing?.colour ?? '#8E98AE', 0.3), 13)
      : '';
  const shower =
    sprays > 0
      ? times(48, i => {
          const own = (clock * 1.15 + i / 48) % 1;
          // Remainders of 13 spread the drops over -1 to 1 without chance: the first three get -1,
          // 0.17 and -0.83.
          const side = ((i * 7) % 13) / 6 - 1;
          // Towards the camera the spread has its own width, and the drops grow from 12 to 56 as
          // if they came closer.
          const reach = isUs ? 420 : isTall ? 390 : 560;
          return disc(
            trunk[0] + side * reach * own,
            trunk[1] - (isTrunk ? 900 : 1500) * own * (1 - own) * 1.1 * sprays + 700 * own * own,
            (isUs ? 12 + 44 * own : 13 + (i % 3) * 5) * sprays,
            i % 3 ? WATER : '#D8F2FF',
            undefined,
            { opacity: 0.9 },
          );
        }) +
        times(5, i =>
          line(
            `M${trunk[0]} ${trunk[1]}Q${trunk[0] + (i - 2) * 46} ${trunk[1] - (isTrunk ? 150 : 330)} ${trunk[0] + (i - 2) * 120} ${trunk[1] - (isTrunk ? 120 : 300)}`,
            i % 2 ? '#D8F2FF' : WATER,
            18,
            { opacity: 0.8 },
          ),
        )
      : '';
  // `named` may find nothing, and then there is no duck. A bather who is a duck gets none either.
  const duck = named('rubberduck')?.draw({
    scale: 0.9,
    isAloft: true,
    x: -half * 0.66 + 16 * Math.sin(clock * 0.9),
    y: RIM + 4 + 6 * Math.sin(clock * 2.6),
    turn: 7 * Math.sin(clock * 2),
  });
  // The order matters: foam covers the body, the tub covers the lower edge of the foam, and
  // bubbles and water come last, in front of it all.
  return shown(
    scene,
    guests +
      disc(0, 22, half + 40, '#00000030', 26) +
      body +
      cap +
      hose +
      foam(clock, half) +
      (/duck/.test(one.noun) ? '' : (duck ?? '')) +
      tub(half) +
      air +
      main +
      shower,
    { left: -half - 50, right: half + 50, top: isSpraying ? -900 : -820, low: 80 },
  );
}
