/*
 * Holds two cooking scenes that run on the same plan: shares of the scene's time set off the
 * disaster, while the clock keeps flames, smoke and hands moving. `actiongrill` multiplies fire,
 * smoke and falling bits by `bang`, so nothing burns behind the cook until it goes off. `burntpan`
 * goes through browning, shock and showing off, and hangs pan, hand, smoke and glow on one point.
 * Either invents a cook when nobody is given.
 */
import { shade } from '../../../../../art/lib/colour';
import { as } from '../../deeds/people/undressing';
import { disc, fill, flame, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { explosion } from '../../ways';
import { clockOf, extra, isUpright, shown } from '../kit';
import { near, stove } from './furnishings';

/** What they cook, and how: over the flames of an action film, or until the whole kitchen is black. */

/** Not one of them looks back. */
const shaded = (one: Player) =>
  one.isPerson
    ? as(one, { look: { ...one.look!.described!.look, glasses: 'square', isShaded: true, rim: '#14101C' } })
    : one;

export function actiongrill(scene: Scene): Shown {
  const { by, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = shaded(by[0] ?? extra('a man in a white apron'));
  const food = what?.thing ?? thingFor('sausage')!.thing;
  const isHero = /\b(?:super ?hero|cape|batman|superman)\b/i.test(told);
  // Until this leaves 0 the wall of fire and the bits have no size and the smoke no opacity.
  const bang = from(0.22, 0.3);
  const x = isTall ? -60 : -120;
  const grill = isTall ? 140 : 210;
  const size = 1.08;
  // One toss takes about 1.1 on the clock; only the middle piece on the grill follows it.
  const toss = (clock * 0.9) % 1;
  const hand: Point = [x + 128, -360 - 30 * Math.sin(clock * 3)];
  const seen = one.draw({
    x,
    y: 40,
    scale: size,
    hands: [hand, [x - 40, -250]],
    holds: [{ drawing: line('M-7 16L-3 -110M7 16L3 -110', '#D8DEE8', 7), turn: 46 }, undefined],
    pose: {
      face: 'stern',
      gaze: 0.7,
      nod: -3 + 2 * Math.sin(clock),
      lean: -3,
      wind: bang * (0.7 + 0.2 * Math.sin(clock * 6)),
      wave: clock,
    },
  });
  // Joined before the cook in the picture, so it blows out behind the back.
  const cape = isHero
    ? fill(
        `M${x - 46} -430Q${x - 240} -400 ${x - 330 - 30 * Math.sin(clock * 5)} ${-190 + 40 * Math.sin(clock * 6)}Q${x - 260} ${-60 + 30 * Math.sin(clock * 5)} ${x - 120} -80Q${x - 30} -260 ${x + 24} -430Z`,
        '#D8342E',
      )
    : '';
  // One after the other, as in the films that he likes.
  const blasts = times(4, i => {
    // Each blast lasts 0.34 and starts 0.17 after the one before, so two overlap: 0.22 to 0.56,
    // then 0.39 to 0.73. The last would end at 1.07 and is still going when the scene stops.
    const own = (time - 0.22 - i * 0.17) / 0.34;
    return explosion([-190, 210, -30, 260][i]!, -330 - (i % 2) * 130, 330, Math.min(0.999, own), { seed: 4 + i * 3 });
  });
  // The remainder gives three sizes in turn, 2.5, 4.3 and 3.4, which makes the wall ragged yet the
  // same in every picture.
  const wall = times(9, i =>
    place(flame(clock * 0.8, i * 0.17), {
      x: -480 + i * 120,
      y: -56,
      scale: bang * (2.5 + 0.9 * ((i * 5) % 3)) * (1 + 0.08 * Math.sin(clock * 8 + i)),
    }),
  );
  const smoke = times(12, i => {
    // Twelve puffs share one round, each a twelfth further on, so as one fades at the top another
    // starts below.
    const own = (clock * 0.22 + i / 12) % 1;
    return disc(-420 + i * 76, -420 - 500 * own, 70 + 110 * own, i % 2 ? '#4A3E48' : '#6A5660', undefined, {
      opacity: 0.7 * bang * (1 - own),
    });
  });
  // Painted after the cook and therefore in front. Halfway through a toss the middle piece is 190
  // up and has turned 180; it lands after a full turn.
  const kettle =
    line(`M${grill - 90} -180L${grill - 130} 46M${grill + 90} -180L${grill + 130} 46`, '#3A3E4A', 14) +
    fill(
      `M${grill - 160} -250H${grill + 160}Q${grill + 150} -140 ${grill} -132Q${grill - 150} -140 ${grill - 160} -250Z`,
      '#2E323E',
    ) +
    times(5, i => place(flame(clock, i * 0.23), { x: grill - 110 + i * 55, y: -246, scale: 0.5 })) +
    rect(grill - 170, -264, 340, 16, '#14161E', 8) +
    times(3, i =>
      place(propOf(food, 56), {
        x: grill - 96 + i * 96,
        y: -262 - (i === 1 ? 190 * Math.sin(toss * Math.PI) : 0),
        turn: i === 1 ? 360 * toss : 0,
      }),
    );
  // Multiplying and taking the remainder scatters the bits without chance: the second starts at x
  // -277, the seventh at -312. Each keeps its column from one picture to the next.
  const bits = times(16, i => {
    const own = (clock * 0.7 + i / 16) % 1;
    return place(rect(-9, -6, 18, 12, i % 3 ? '#FFB04A' : '#3A3440', 2), {
      x: ((i * 173) % 900) - 450 + 80 * own,
      y: -900 + 960 * own,
      turn: 700 * own,
      scale: bang,
    });
  });
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#FF7A2E', 0, { opacity: 0.2 * bang }) +
      smoke +
      wall +
      blasts +
      cape +
      seen +
      kettle +
      bits,
    { left: isTall ? -290 : -480, right: isTall ? 300 : 480, top: -690, low: 70 },
    { glow: shine(0, -260, 900, '#FFA04A', 0.5 * bang + 0.06 * Math.sin(clock * 9)) },
  );
}

/** First brown, then black; and he is proud of it all the same. */
export function burntpan(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('a man in a white apron');
  // Takes the first person in `to`, passing over animals and things, and invents a child if there
  // is none.
  const kid = to.find(each => each.isPerson) ?? extra('a little girl in a yellow dress');
  const isSorry = /\b(?:sad\w*|cr(?:y|ies|ying)|panic\w*|scream\w*|sorry)\b/i.test(told);
  const x = isTall ? -96 : -140;
  const size = Math.max(1, 0.84 / one.high);
  const shock = from(0.36, 0.44);
  const shows = from(0.6, 0.68);
  const pan: Point = [x + 168, mix(-300, -384, shows)];
  // Changes at a sixth and at a third of the scene and then stays black, because the index stops
  // at 2. The shock at 0.36 follows just after.
  const tone = ['#E8B060', '#8A5A30', '#1E1618'][Math.min(2, Math.floor(time * 6))]!;
  // One hand goes with the pan as it rises by 84. The other flies up at the shock and is waved
  // when the cook shows the pan; a sorry cook keeps the shocked face instead of laughing.
  const cook = one.draw({
    x,
    y: 40,
    scale: size,
    hands: [
      [pan[0] - 86, pan[1] + 6],
      shows > 0.3 ? [x - 74, -440 + 12 * Math.sin(clock * 4)] : shock > 0.4 ? [x - 30, -one.tall * 0.9] : undefined,
    ],
    pose: {
      face: shows > 0.4 && !isSorry ? 'laugh' : shock > 0.3 ? 'shocked' : 'glad',
      gaze: 0.8,
      nod: shock > 0.2 && !shows ? 9 : -3 + 2 * Math.sin(clock * 2),
      lean: 2 * Math.sin(clock * 2),
    },
  });
  // The sideways drift is multiplied by `own`, so each puff leaves from the pan and wanders only
  // as it rises.
  const smoke = times(16, i => {
    const own = (clock * 0.36 + i / 16) % 1;
    return disc(
      pan[0] - 30 + 170 * Math.sin(i * 2.1 + own * 2) * own,
      pan[1] - 50 - 520 * own,
      26 + 96 * own,
      i % 2 ? '#4A4650' : '#7A7480',
      undefined,
      {
        opacity: 0.7 * (1 - own) * from(0.12, 0.5),
      },
    );
  });
  // Rises with the first share and is taken down by the second, so it burns fully from 0.42 to
  // 0.56. Flames and glow both use it.
  const fire = from(0.3, 0.42) * (1 - from(0.56, 0.64));
  // Whoever has to eat them holds her nose.
  const [kx, ky]: Point = [isTall ? 206 : 330, 96];
  // Only shrinks: a `high` of 1 gives 0.74, while 0.74 or less stays as it is. The hand at the
  // nose has to count `scale` in, because it is placed in the picture and not on the body.
  const scale = Math.min(1, 0.74 / kid.high);
  const eats = kid.draw({
    x: kx,
    y: ky,
    scale,
    flip: true,
    hands: shock > 0.4 ? [undefined, [kx - 26, ky - kid.tall * scale * 0.76]] : undefined,
    pose: { face: shock > 0.4 ? 'disgust' : 'glad', gaze: 0.9, nod: -8, lean: -7 * shows },
  });
  // Stacked from the bottom, 13 apart and each 4 narrower, so the last one drawn lies on top in
  // the plain `tone`.
  const cakes = times(3, i => disc(0, -i * 13, 80 - i * 4, i === 2 ? tone : shade(tone, i ? 0 : 0.14), 14));
  // The pan comes after the cook, so it covers the hand's side of the body, and the smoke drifts
  // over both. The child is last and stays clear of it.
  return near(
    scene,
    place(stove, { x: pan[0] + 10, y: 30, scale: 0.9 }) +
      cook +
      place(
        disc(0, 6, 104, '#2A2C36', 20) +
          disc(0, 0, 98, '#3E424E', 15) +
          line('M-100 4H-190', '#2A2C36', 17) +
          cakes +
          times(4, i => place(flame(clock, i * 0.27), { x: -54 + i * 36, y: -20, scale: 0.7 * fire })),
        { x: pan[0], y: pan[1], turn: 3 * Math.sin(clock * 3) },
      ) +
      smoke +
      eats,
    { left: isTall ? -270 : -440, right: isTall ? 292 : 460, top: -690, low: 100 },
    { glow: shine(pan[0], pan[1], 300, '#FFB45A', 0.2 + 0.4 * fire) },
  );
}
