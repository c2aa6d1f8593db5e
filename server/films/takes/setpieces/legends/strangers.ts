/*
 * Draws three marvels one moment at a time: somebody rising from the floor, a saucer landing with
 * its crew, and two fighters in the air. Each function works its picture out from the scene it is
 * given, turning time into progress values between 0 and 1 and a clock in seconds, and keeps
 * nothing from one frame to the next. Those values place the figures, whose drawings are strings
 * joined from back to front. Glow and view come from the same values, so light and camera keep up
 * with the movement.
 */
import { isWinged, onWing } from '../../deeds/animals/bodies';
import { breath } from '../../deeds/animals/fire';
import { magicOf } from '../../deeds/matter/magic';
import { framed } from '../../framing';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { middleFor } from '../canvas';
import { named } from '../props';

/** Who isn't from here, and whoever has to do with them. */

/** First their hair, then all of them; nothing holds them, and there are stars where there was a floor. */
export function levitating(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, beat } = scene;
  const now = time * seconds;
  // With somebody in to, that one floats and by[0] helps. With to empty, by[0] floats alone and
  // there is no helper.
  const [one, helper] = [to[0] ?? by[0]!, to[0] ? by[0] : undefined];
  const colour = magicOf(scene) === '#8AD4FF' ? '#FFE08A' : magicOf(scene);
  const isAsleep = /\b(?:sleep\w*|asleep|bed|dream\w*)\b/i.test(beat.told ?? '');
  const up = from(0.36, 0.96);
  const size = Math.min(1, 500 / one.tall, 640 / one.wide);
  // The bobbing fades in with the first third of the rise, so nobody jumps by 14 units while still
  // on the floor.
  const bob = 14 * Math.sin(now * 2.2) * Math.min(1, up * 3);
  const x = helper ? 130 : 0;
  const high = (top > 1000 ? 560 : 330) * up;
  const bed = isAsleep ? named('bed') : undefined;
  // The bed lifts the sleeper, the dust and the glow by the same 190; without a bed all three
  // start from the floor.
  const rest = bed ? 190 : 0;
  // An animal that sleeps may get the bed, but it stays upright: the lying pose is for people.
  const lies = isAsleep && one.isPerson;
  // Somebody lying is the standing figure turned by -90 degrees, head to the left, so x moves
  // right by half the drawn height to keep the body centred. With 500 tall at scale 1, the feet go
  // to x + 250 and the head ends near x - 250.
  const floats = one.draw({
    x: lies ? x + (one.tall * size) / 2 : x,
    y: (lies ? -rest - 26 : 20) - high - bob,
    scale: size,
    isAloft: up > 0 || lies,
    turn: lies ? 12 * up - 90 : 6 * Math.sin(now * 1.6) * up,
    pose: lies
      ? {
          face: up > 0.6 ? 'surprise' : 'shut',
          arms: [
            [30 * up, 40 * up],
            [-60 * up, -70 * up],
          ],
          legs: [
            [10 * up, 4],
            [-16 * up, -20 * up],
          ],
          wind: 0.3 * up,
          wave: now,
        }
      : {
          isAloft: up > 0,
          face: up > 0.2 ? 'cheer' : 'surprise',
          arms: [
            [mix(12, 84, up), mix(5, 96, up)],
            [mix(-12, -84, up), mix(-3, -96, up)],
          ],
          legs: [
            [16 * up, 6],
            [-12 * up, -34 * up],
          ],
          wind: 0.5 * up,
          wave: now,
        },
  });
  // The gesture is over at 0.26 and the rise starts at 0.36, so cause comes before effect. Dust
  // and glow follow the gesture too.
  const cast = from(0.06, 0.26);
  const hand: Point = [-170 + 90 * cast, mix(-230, -400, cast)];
  const helps = helper?.draw({
    x: -270,
    y: 20 - (isWinged(helper) || /wings|fairy/.test(helper.told) ? 70 + 16 * Math.sin(now * 3) : 0),
    scale: Math.min(1, 500 / helper.tall),
    isAloft: /fairy/.test(helper.told),
    hands: [undefined, hand],
    pose: { gaze: 0.9, nod: -10 * up, face: up > 0.3 ? 'glad' : 'tender', lean: 4 * cast, wind: 0.2, wave: now },
  });
  // Each speck loops through own from 0 to 1 while it circles and climbs 160. Its opacity is a
  // half sine, nothing at both ends and full at 0.5, so the jump back to the start can't be seen.
  const dust = many(70, 6, ({ between }, i) => {
    const own = (now * between(0.3, 0.7) + between(0, 1)) % 1;
    const a = own * 5 + i;
    const r = mix(30, 270, between(0.3, 1));
    return place(
      fill('M0 -11L3 -3L11 0L3 3L0 11L-3 3L-11 0L-3 -3Z', i % 3 ? colour : '#FFFFFF', {
        opacity: cast * Math.sin(Math.PI * own),
      }),
      { x: x + Math.cos(a) * r, y: -high - rest - 160 * own + 60 + Math.sin(a) * 40, scale: between(0.5, 1.4) },
    );
  });
  // The bed goes first and the dust last, so the floating one is in front of the bed and among the
  // specks. The view gets higher with up, to keep whoever rises in the picture.
  return {
    drawing:
      (bed?.draw({ x, y: 40, scale: Math.min(700 / bed.wide, 330 / bed.tall) }) ?? '') + (helps ?? '') + floats + dust,
    glow: shine(x, -high - rest - 110, 420 * cast, colour, 0.5),
    view: framed(scene, {
      left: helper ? -430 : -380,
      right: 470,
      high: mix(600, top > 1000 ? 1100 : 800, up),
      fill: 1,
      push: 0,
    }),
    isAlone: true,
  };
}

/** With lights all round it and a ramp; and whoever comes out of it waves, as one does. */
export function visitors(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  // Landing, ramp and walk follow one another; the walk begins at 0.52, a little before the ramp
  // is all the way down at 0.54.
  const down = from(0, 0.4);
  const ramp = from(0.42, 0.54);
  const walk = from(0.52, 0.78);
  const x = -side * 0.1;
  const high = 250;
  // It starts 260 above the upper edge, out of sight, and hovers by 4 units once it is down.
  // Adding that earlier would disturb the descent.
  const y = mix(-top - 260, -high, down) + (down < 1 ? 0 : 4 * Math.sin(now * 2));
  const scale = isTall ? 0.9 : 1;
  // The hull is drawn round its own 0, 0 with legs that reach down to high. As y comes to rest at
  // -high, the legs end close to the floor. The nine lamps sag along the rim, from 14 at the ends
  // to 48 in the middle, and the pink one in three moves on six times a second.
  const hull =
    line(`M-150 40L-230 ${high}M150 40L230 ${high}M-20 50L-20 ${high}`, '#8E9AB8', 17) +
    fill('M-210 -60Q-160 -210 0 -214Q160 -210 210 -60Z', '#9AE8F0', { opacity: 0.85 }) +
    fill('M-130 -120Q-90 -190 -20 -196Q-80 -160 -96 -100Z', '#FFFFFF', { opacity: 0.6 }) +
    `<ellipse cx="0" cy="0" rx="400" ry="84" fill="#B4C0DA"/><ellipse cx="0" cy="-20" rx="330" ry="52" fill="#DCE4F4"/><ellipse cx="0" cy="36" rx="240" ry="40" fill="#6E7A9E"/>` +
    times(9, i =>
      disc(
        -340 + i * 85,
        14 + 34 * Math.sin((i / 8) * Math.PI),
        14,
        (i + Math.floor(now * 6)) % 3 ? '#FFE07A' : '#FF6AA0',
      ),
    );
  const crew = by.slice(0, 3).map((one, i) => {
    // Each of them leaves 0.3 after the one before. The second is still inside until walk passes
    // 0.23, and gets down just as walk reaches 1.
    const own = Math.min(1, Math.max(0, walk * 1.3 - i * 0.3));
    if (own <= 0) return '';
    const greets = from(0.8, 0.88);
    // Leg swings are counted by the way covered, four for the whole ramp, so the legs don't go on
    // walking when the body has stopped.
    const step = own * 4;
    return one.draw({
      x: mix(x + 30, x + 210 + i * 170, own),
      y: mix(-70, 90, own),
      scale: Math.min(0.9, 430 / one.tall) * mix(0.6, 1, own),
      isAloft: own < 0.8,
      pose: {
        gaze: 0.4,
        face: 'glad',
        legs:
          own < 1
            ? [
                [22 * Math.sin(step * 6.28), 8],
                [-22 * Math.sin(step * 6.28), -16],
              ]
            : undefined,
        arms: [
          [12, 5],
          [mix(-14, -128, greets), mix(-6, -172, greets) + 24 * greets * Math.sin(now * 10)],
        ],
      },
    });
  });
  // Cows have seen worse.
  const herd = to
    .filter(one => !one.isPerson)
    .slice(0, 1)
    .map(
      one =>
        sat(one, {
          x: -side * 0.42,
          y: 200,
          high: isTall ? 560 : 470,
          clock: now,
          face: now % 3.1 < 0.15 ? 'shut' : 'bored',
          eyes: [walk > 0.4 ? 0.9 : 0, -0.1],
          nod: 3 * Math.sin(now * 6),
        }) ?? one.draw({ x: -side * 0.42, y: 180, scale: Math.min(1.3, 400 / one.tall) }),
    );
  // The first two people stand to the right, 150 apart and mirrored to look at the saucer; animals
  // among to are handled by the herd above.
  const people = to
    .filter(one => one.isPerson)
    .slice(0, 2)
    .map((one, i) =>
      one.draw({
        x: side * 0.66 - i * 150,
        y: 100,
        flip: true,
        scale: Math.min(0.9, 430 / one.tall),
        pose: {
          face: 'shocked',
          gaze: 0.9,
          lean: -7,
          arms: [
            [40, 120],
            [-40, -120],
          ],
        },
      }),
    );
  // The light under the hull grows with the landing and goes out as the ramp opens. The ramp's
  // lower edge travels from the hull to the floor at 60, and it is drawn before the crew so that
  // they walk on top of it.
  return {
    drawing:
      fill(`M${x - 250} ${y + 30}L${x - 420} 60H${x + 420}L${x + 250} ${y + 30}Z`, '#C8FFE8', {
        opacity: 0.28 * down * (1 - ramp),
      }) +
      place(hull, { x, y: y + 30, scale }) +
      (ramp > 0
        ? fill(
            `M${x - 40} ${-high + 60}H${x + 70}L${mix(x + 80, x + 250, ramp)} ${mix(-high + 70, 60, ramp)}H${mix(x - 40, x + 90, ramp)}Z`,
            '#E8F4FF',
          )
        : '') +
      crew.join('') +
      people.join('') +
      herd.join(''),
    glow: shine(x, y + 60, 480, '#9AFFD8', 0.4) + shine(x + 20, -high + 40, 260 * ramp, '#FFFFFF', 0.7),
    view: { x: 0, y: middleFor(top), zoom: mix(1, 1.08, time), isExact: true },
    isAlone: true,
  };
}

/** Round each other between the clouds, with fire from both sides. */
export function skyfight(scene: Scene): Shown {
  const { by, to, time, seconds, top, side } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  // A fight needs two: whoever is in to, else the second of by, else a double made from a shallow
  // copy of the first.
  const [one, other] = [by[0]!, to[0] ?? by[1] ?? playerOf({ ...by[0]! })];
  const y = -top * (isTall ? 0.5 : 0.46);
  const sizes = [one, other].map((each: Player) =>
    Math.min((side * (isTall ? 0.98 : 0.84)) / each.wide, (top * 0.5) / each.tall),
  );
  // Cubing keeps the lunge short and sharp: a sine of 0.5 gives just 0.125, and the negative half
  // of the wave is a rest at 0.
  const lunge = Math.max(0, Math.sin(now * 2.5)) ** 3;
  const [ax, bx] = [-side * mix(0.52, 0.34, lunge), side * mix(0.52, 0.34, lunge)];
  const put = (x: number, i: number) => ({
    x,
    y: y + 150 + 50 * Math.sin(now * 2 + i * 2.4),
    scale: sizes[i],
    turn: (i ? 1 : -1) * (8 + 9 * lunge),
    flip: i === 1,
  });
  // Both must be posed before any fire is drawn, because the flames start and end at the heads
  // these calls return. The 0.4 keeps their wings out of step.
  const a = one.act(onWing(one, now * 1.1, put(ax, 0)));
  const b = other.act(onWing(other, now * 1.1 + 0.4, put(bx, 1)));
  // A burst is one half wave: at 4.4 half turns it lasts 1 / 4.4, about 0.227 of the scene, and
  // the window cuts off the waves after it. Starting at 0.12, 0.38 and 0.62, the three bursts take
  // turns without overlapping.
  const breathes = (at: number) =>
    Math.max(0, Math.sin((time - at) * Math.PI * 4.4)) * (time > at && time < at + 0.227 ? 1 : 0);
  const [fa, fb] = [breathes(0.12) + breathes(0.62), breathes(0.38)];
  const isFiery = /dragon|hydra|phoenix/.test(`${one.name} ${other.name}`);
  const mouth = (head: Point, each: Player, i: number): Point => [head[0], head[1] + each.tall * sizes[i]! * 0.1];
  // Fire is drawn behind both bodies, and the first fighter in front of the second. Strengths up
  // to 0.2 draw no flame, so a burst doesn't begin as a tiny speck.
  return {
    drawing:
      (isFiery && fa > 0.2 ? breath(mouth(a.head, one, 0), [b.head[0] + 60, b.head[1] + 80], fa, now / 3, 0.9) : '') +
      (isFiery && fb > 0.2 ? breath(mouth(b.head, other, 1), [a.head[0] - 60, a.head[1] + 80], fb, now / 3, 0.9) : '') +
      b.drawing +
      a.drawing +
      many(20, 4, ({ between }) => {
        const own = (now * between(0.4, 0.8) + between(0, 1)) % 1;
        return disc(between(-0.5, 0.5) * side, y + 100 + 500 * own, between(4, 9), '#FFB45A', undefined, {
          opacity: 1 - own,
        });
      }),
    glow: shine(0, y, side * 0.8 * Math.max(fa, fb), '#FF8A3A', 0.6) + rect(0, 0, 1, 1, '#000000'),
    view: { x: 5 * Math.sin(now * 40) * lunge, y: middleFor(top), zoom: mix(1, 1.06, time), isExact: true },
    isAlone: true,
  };
}
