/*
 * Draws two street scenes: a row of waiting cars that lets a group cross, and a vehicle that
 * drives through a puddle beside somebody. In the first, the group walks, stops to bow and walks
 * on, and the drivers cheer up during the bow. In the second, the vehicle, the wave, the victim's
 * flinch and the soaking follow staggered ramps, whose order makes one seem to cause the next.
 * Both hand their layers, back to front, to `shown` with the edges of the picture.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { only } from '../../insert';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, passerby, puffs, seenAs, shown } from '../kit';

/** Streets with cars in them, which wait for somebody or splash somebody. */

const TONES = ['#D8433C', '#2E7AC8', '#F0B43A', '#4EA06A', '#8A5AB8'];

/** From in front, 330 wide, with whoever drives it behind the glass. */
function carBefore(nth: number, clock: number, isGlad: number) {
  // Colours start again after the fifth car. `isGlad` is a ramp and not a yes or no: above 0.3 the
  // driver laughs and waves.
  const tone = TONES[nth % TONES.length]!;
  const driver = passerby(nth * 3 + 1).draw({
    x: 24,
    y: 150,
    scale: 0.66,
    isAloft: true,
    hands: isGlad > 0.3 ? [undefined, [-20 + 10 * Math.sin(clock * 9 + nth), -196]] : undefined,
    pose: { face: isGlad > 0.3 ? 'laugh' : 'calm', nod: 4 * Math.sin(clock * 1.4 + nth) },
  });
  // The order does the hiding: the driver comes after the glass, cut to the window's box, and
  // before the bodywork, which covers the lower edge.
  return (
    disc(0, 6, 190, '#0A0814', 22, { opacity: 0.35 }) +
    rect(-150, -50, 54, 60, '#1C1A26', 14) +
    rect(96, -50, 54, 60, '#1C1A26', 14) +
    fill('M-118 -150L-92 -268Q-88 -284 -70 -284H70Q88 -284 92 -268L118 -150Z', shade(tone, 0.1)) +
    fill('M-100 -152L-78 -256Q-76 -264 -66 -264H66Q76 -264 78 -256L100 -152Z', '#2A3A56') +
    only(driver, -96, -262, 192, 110) +
    fill('M-164 -128Q-160 -156 -128 -156H128Q160 -156 164 -128V-42Q164 -26 148 -26H-148Q-164 -26 -164 -42Z', tone) +
    fill('M-150 -126Q-146 -144 -124 -144H124Q146 -144 150 -126Z', light(tone, 0.18)) +
    rect(-74, -104, 148, 42, '#20222E', 10) +
    line('M-64 -90H64M-64 -76H64', '#5A6478', 4) +
    disc(-118, -88, 29, '#FFFFFF') +
    disc(118, -88, 29, '#FFFFFF') +
    disc(-118, -88, 20, '#FFEFA8') +
    disc(118, -88, 20, '#FFEFA8') +
    rect(-166, -48, 332, 20, '#C8D0DC', 8)
  );
}

/** All the cars wait, and whoever crosses takes their time. */
export function crossing(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const road =
    fill('M-1700 -176H1700V900H-1700Z', '#454A5C') +
    rect(-1700, -190, 3400, 18, '#8A90A0') +
    times(13, i => {
      // The stripes are drawn closer together at the top (0.8) than at the bottom (1.2), which
      // makes the road recede. For i = 8, x is 340: the top runs from 272 to 346, the bottom from
      // 408 to about 518.
      const x = -1020 + i * 170;
      return fill(`M${x * 0.8} -44H${x * 0.8 + 74}L${(x + 92) * 1.2} 190H${x * 1.2}Z`, '#F0F2F6');
    });
  const xs = isUpright(scene) ? [-250, 170] : [-470, -60, 350];
  const nods = from(0.66, 0.78);
  const cars = xs.map((x, i) =>
    place(carBefore(i, clock, nods), { x, y: -66 + 2.4 * Math.sin(clock * 21 + i), scale: 1.08 }),
  );
  // 127 is the headlights' 118 times the cars' scale of 1.08. Change that scale and the glow
  // slides off the lamps.
  const beams = xs
    .flatMap(x => [x - 127, x + 127])
    .map(x => shine(x, -160, 150 + 14 * Math.sin(clock * 5 + x), '#FFF2B8', 0.8))
    .join('');
  const herd = by.slice(0, isUpright(scene) ? 5 : 7);
  const largest = Math.max(...herd.map(({ tall }) => tall));
  // People keep their size. One or two animals are shown at 250; in a larger group those under 0.7
  // of the tallest get 96 and the others 170, so the young stay small beside the grown.
  const sizeOf = (one: Player) =>
    one.isPerson ? 1 : seenAs(one, herd.length > 2 ? (one.tall < largest * 0.7 ? 96 : 170) : 250, 560);
  const room = (one: Player) => (one.isPerson ? 170 : one.wide * sizeOf(one) + 26);
  const all = herd.reduce((sum, one) => sum + room(one), 0);
  // The longer the column, the shorter its walk, but never less than 70 to each side. Two people
  // take 340 and walk from -210 to 210; a column of 700 gets just the 70.
  const way = Math.max(70, 380 - all / 2);
  const crosser = (one: Player, i: number) => {
    const size = sizeOf(one);
    // The room of everyone in front plus half their own, so nobody overlaps. With two people that
    // is 85 and 255, which puts them 85 before and 85 behind the column's middle.
    const ahead = herd.slice(0, i).reduce((sum, each) => sum + room(each), room(one) / 2);
    // Stands still at 0.62 until the scene reaches 0.84, then counts on from there, so the group
    // resumes from where it stopped instead of leaping ahead.
    const pause = Math.min(time, 0.62) + Math.max(0, time - 0.84);
    const x = mix(-way, way, pause * 1.2) + all / 2 - ahead;
    const stands = time > 0.62 && time < 0.84;
    if (stands)
      return one.draw({
        x,
        y: 96 + (i % 2) * 12,
        scale: size,
        turn: one.isPerson ? 0 : 5 * Math.sin(from(0.64, 0.82) * Math.PI),
        pose: { lean: 26 * Math.sin(from(0.64, 0.82) * Math.PI), face: 'glad', gaze: 0 },
      });
    return going(one, { x, y: 96 + (i % 2) * 12, scale: size }, clock * 170 + i * 60).drawing;
  };
  // Whoever halts the traffic salutes if the words say so, and otherwise holds up a hand.
  const salutes = /\bsalut/i.test(scene.beat.told ?? '');
  // Whoever has stopped them all stands there with a hand up.
  const wardens = scene.others
    .filter(one => one.isPerson)
    .toSorted((a, b) => Number(/police|officer|warden/.test(b.noun)) - Number(/police|officer|warden/.test(a.noun)))
    .slice(0, 1)
    .map((one, i) => {
      const x = (isUpright(scene) ? -330 : -520) + i * 150;
      return one.draw({
        x,
        y: 30,
        ...(salutes
          ? { pose: { ...postures.salute(clock, from(0.3, 0.4)), gaze: 0.6 } }
          : { hands: [[x + 110, -one.tall * 0.94], undefined] as const, pose: { face: 'stern' as const, gaze: 0.6 } }),
      });
    })
    .join('');
  // The group is drawn last to first, so the leader is in front where they overlap.
  return shown(
    scene,
    road + cars.join('') + wardens + herd.map(crosser).reverse().join(''),
    { left: isUpright(scene) ? -430 : -640, right: isUpright(scene) ? 400 : 560, top: -470, low: 150 },
    { glow: beams, hasGround: true },
  );
}

/** Through the puddle, and all of it comes down on whoever stands there. */
export function splashing(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const clock = clockOf(scene);
  const carrier = by[0]!;
  const victim = to[0]!;
  // Only ever shrinks, to fit 430 high and 900 wide: a carrier 860 high and 1200 wide gets the
  // smaller of 0.5 and 0.75, so 0.5.
  const size = Math.min(1, 430 / carrier.tall, 900 / carrier.wide);
  const drives = from(0.02, 0.5);
  const half = (carrier.wide * size) / 2;
  // Half the width is added so that the back end stops at 190 or 260, clear of the victim, however
  // long the carrier is.
  const x = mix(-1000, (isUpright(scene) ? 190 : 260) + half, drives);
  const hit = from(0.18, 0.3);
  const soaked = from(0.4, 0.5);
  // The words have no closing boundary, so "shouted" and "angry" count too. "throw" is among them,
  // so whoever throws the shoe is also furious.
  const isAngry = /\b(?:throw|shout|yell|angr|scream|fist|shoe|chase|furious)/.test(beat.told ?? '');
  // Up and down again within 0.2 to 0.58. Every height of the water is multiplied by it, so the
  // wave rises from the ground and sinks back.
  const wave = Math.sin(Math.min(1, from(0.2, 0.58)) * Math.PI);
  const water =
    wave > 0
      ? fill(
          `M-330 40Q${-250} ${-560 * wave} ${10} ${-640 * wave}Q${150} ${-560 * wave} ${60} ${-300 * wave}Q${230} ${-420 * wave} ${330} 40Z`,
          '#8ED0F0',
          { opacity: 0.82 },
        ) +
        fill(
          `M-230 40Q-170 ${-400 * wave} 10 ${-500 * wave}Q70 ${-380 * wave} 20 ${-200 * wave}Q130 ${-250 * wave} 210 40Z`,
          '#D4F0FC',
          { opacity: 0.8 },
        ) +
        times(16, i =>
          disc(-300 + i * 40, -560 * wave + 90 * Math.sin(i * 2.3) - 60 * (i % 3), 9 + (i % 4) * 4, '#E8F8FF'),
        )
      : '';
  const drips =
    soaked > 0
      ? times(9, i => {
          // Nine drops share one cycle, each a ninth further on, so they don't fall together. The
          // square makes them speed up on the way down.
          const own = (clock * 1.3 + i / 9) % 1;
          return disc(
            -40 + 110 * Math.sin(i * 2.4),
            -victim.tall * (0.9 - 0.1 * (i % 5)) + 300 * own * own,
            7,
            '#9ED8F4',
            11,
          );
        })
      : '';
  const thrown = /\bthrow/.test(beat.told ?? '') ? from(0.66, 0.92) : 0;
  // Three states, latest first: soaked, flinching, unaware. The hand is led only while the shoe is
  // in the air, and afterwards the arms return to the pose.
  const person = victim.draw({
    x: -30,
    y: 30,
    hands: thrown > 0 && thrown < 1 ? [[mix(60, 150, thrown), -victim.tall * 0.9], undefined] : undefined,
    pose:
      soaked > 0.4
        ? {
            arms: isAngry
              ? [
                  [120, 160 + 20 * Math.sin(clock * 16)],
                  [-40, -70],
                ]
              : [
                  [50, 70],
                  [-50, -70],
                ],
            face: isAngry ? 'furious' : 'shocked',
            gaze: isAngry ? 0.95 : 0,
            lean: isAngry ? 10 : 0,
          }
        : hit > 0.2
          ? {
              arms: [
                [70, 150],
                [-70, -150],
              ],
              face: 'squeeze',
              lean: -10,
            }
          : { face: 'calm', gaze: -0.7 },
  });
  // The water comes last because it has to fall over victim and carrier alike.
  return shown(
    scene,
    disc(0, 30, 330, '#7AB8DC', 40) +
      carrier.draw({ x, y: -40, scale: size }) +
      puffs(clock, x - half, -40, 1 - from(0.5, 0.6)) +
      person +
      drips +
      (thrown > 0 && thrown < 1
        ? place(propOf({ name: 'shoe' }, 74), {
            x: mix(120, 430, thrown),
            y: -430 - 130 * Math.sin(thrown * Math.PI),
            turn: 500 * thrown,
          })
        : '') +
      water,
    { left: isUpright(scene) ? -380 : -560, right: isUpright(scene) ? 430 : 640, top: -640, low: 70 },
  );
}
