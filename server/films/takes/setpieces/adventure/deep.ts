/*
 * Draws two disasters at sea: a kraken that seizes a galleon, and a ship that runs into an
 * iceberg. Each turns the time of the take into a few overlapping progress values, and positions,
 * tilt, shaking and light are all worked out from these. The sea is painted in two calls around
 * the ship, and rowAt gives the height at which she floats between them. Arms, sailors, ice and
 * spray are put before or behind her by their place in the joined string.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { flare, framedAs, frameOf, haze } from './frame';
import { galleon } from './ship';
import { boltTo, STRIKES } from './storm';
import { rowAt, sea, spray } from './water';

/** What comes to ships: arms out of the deep, and ice out of the dark. */

/** It gets thinner to its end, and has its suckers inside. */
function arm(points: readonly (readonly [number, number])[], wide: number, tone: string) {
  // The arm is 26 overlapping discs, not an outline, so it can bend any way without its edges
  // crossing. A much longer arm would show gaps between them.
  const count = 26;
  // A cubic curve: it begins in the first point and ends in the last, while the middle two just
  // pull it. Exactly four points are needed; fewer would fail here, and further ones would be
  // ignored.
  const at = (part: number) => {
    // Through four places, as a rope lies that was thrown.
    const [a, b, c, d] = points as [
      readonly [number, number],
      readonly [number, number],
      readonly [number, number],
      readonly [number, number],
    ];
    const u = 1 - part;
    return [0, 1].map(
      i => u ** 3 * a[i]! + 3 * u * u * part * b[i]! + 3 * u * part * part * c[i]! + part ** 3 * d[i]!,
    ) as [number, number];
  };
  const discs = (r: (part: number) => number, colour: string, dx: number) =>
    times(count, i => {
      // Divided by count - 1 so that the first disc sits on the root and the last on the tip.
      const part = i / (count - 1);
      const [x, y] = at(part);
      return disc(x + dx * r(part), y, r(part), colour);
    });
  // Shrinks to 18% at the tip, so an arm of 46 ends at about 8.
  const radius = (part: number) => wide * (1 - part * 0.82);
  // The whole darker, 8% wider row comes first and shows as an edge. Drawn disc by disc with the
  // lighter one, it would leave rings across the arm.
  return (
    discs(part => radius(part) * 1.08, shade(tone, 0.36), 0) +
    discs(radius, tone, 0) +
    times(13, i => {
      // Half steps keep the suckers off both ends. They are moved to the right whatever the bend,
      // so an arm's inside is not worked out from its curve.
      const part = (i + 0.5) / 13;
      const [x, y] = at(part);
      return (
        disc(x + radius(part) * 0.42, y, radius(part) * 0.3, '#F4C8B8') +
        disc(x + radius(part) * 0.42, y, radius(part) * 0.14, shade(tone, 0.3))
      );
    })
  );
}

/**
 * Three stages overlap: the arms rise, then close around the ship, then pull. Unless the words
 * speak of pulling, sinking or the like, the last goes no further than 0.2, so she is held but
 * stays afloat.
 */
export function kraken(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const horizon = high * (isTall ? -0.04 : -0.06);
  const swell = { horizon, high: 40, far: '#2E5A6E', near: '#0C2236', foam: '#D8F0F0' };
  const [up, grips, down] = [
    from(0.06, 0.34),
    from(0.26, 0.46),
    /\b(?:pull\w*|drag\w*|sink\w*|down|swallow\w*|eats?|crush\w*)\b/i.test(told)
      ? from(0.54, 0.96)
      : 0.2 * from(0.5, 0.9),
  ];
  const sx = -wide * 0.08;
  // The smaller of two fits, one for her length of 1000 and one for 900 of height. With wide 960
  // and high 540 these are 0.96 and 0.744, so the masts decide.
  const size = Math.min((wide * (isTall ? 1.5 : 1)) / 1000, (high * 1.24) / 900);
  // The same 4 is where the front sea begins below; the two must change together or she floats in
  // front of her own waves.
  const row = rowAt(frame, horizon, 4);
  // Her masts are seen to the end.
  const y = row + 40 + down * 430 * size;
  const isStorm = /\b(?:storm\w*|lightning|thunder\w*|epic)\b/i.test(told);
  // The number of the lightning strike now burning, or -1. Since 0 is a real strike, the tests
  // below ask for >= 0.
  const on = isStorm ? STRIKES.findIndex(at => time > at && time < at + 0.06) : -1;
  const jumps = /\b(?:jump\w*|leap\w*|flee\w*|escap\w*|scream\w*|sailors?|crew|overboard)\b/i.test(told);
  const sailors = times(jumps ? 6 : 0, i => {
    // Sailors jump 0.08 apart and are in the air for 0.2. At time 0.44 the first is halfway and
    // the second at 0.1; the sixth leaves at 0.74.
    const own = Math.min(1, Math.max(0, (time - 0.34 - i * 0.08) / 0.2));
    const way = i % 2 ? 1 : -1;
    // Drawn just while in the air, so none waits on deck in a jumping pose or hangs still at the
    // end.
    return own <= 0 || own >= 1
      ? ''
      : extra(i % 2 ? 'a pirate' : 'a sailor').draw({
          x: sx + way * (90 + i * 30 + 260 * own) * size,
          y: row - 30 * size - Math.sin(own * Math.PI * 0.9 + 0.3) * 330 * size + 190 * own * size,
          scale: 0.36 * (isTall ? 1 : 0.86),
          turn: way * 60 * own,
          flip: way < 0,
          isAloft: true,
          pose: {
            face: 'scream',
            arms: [
              [140, 160],
              [-140, -160],
            ],
            legs: [
              [50, 10],
              [-30, -60],
            ],
          },
        });
  });
  // A slow roll, a heel of up to 15 degrees as she goes down, and a quick tremble that grows with
  // the grip.
  const roll = 4 * Math.sin(now * 1.4) + 15 * down + 4 * grips * Math.sin(now * 9);
  const tone = /\bgreen\b/i.test(told) ? '#3E8A6A' : '#A8485E';
  // The root stays 190 below the water row and the other three points rise with up. As the grip
  // closes, the tip moves out to the full bend and falls from 1.1 to 0.52 of the lift: for tall
  // 1000, from 1100 to 520 above the row. The arm then hangs over the deck like a hook.
  const reach = (x: number, tall: number, bend: number, ahead: number) => {
    const sway = 40 * Math.sin(now * 1.7 + ahead);
    const lift = up * tall;
    // Nearly the 430 by which the ship sinks, so the arms go down with her and don't slide off.
    const drop = down * 460 * size;
    return arm(
      [
        [x, row + 190],
        [x + bend * 0.2, row - lift * 0.7 + drop],
        [x + bend * 0.5 + sway, row - lift * 1.25 + drop],
        [x + bend * mix(0.3, 1, grips) + sway * 0.4, row - lift * mix(1.1, 0.52, grips) + drop],
      ],
      (isTall ? 54 : 46) * (0.4 + 0.6 * up),
      tone,
    );
  };
  // Rises from 520 below the row to 150 above it, then sinks by 120 with the pull.
  const head = mix(row + 520, row - 150, up) + 120 * down;
  const beast = place(
    fill('M-250 300Q-300 60 -190 -90Q-90 -230 0 -236Q90 -230 190 -90Q300 60 250 300Z', tone) +
      fill('M0 -236Q90 -230 190 -90Q300 60 250 300H120Q190 20 0 -236Z', shade(tone, 0.25)) +
      many(9, 5, ({ between }) => disc(between(-130, 130), between(-180, -60), between(9, 24), shade(tone, 0.18))) +
      [-104, 104]
        .map(
          x =>
            disc(x, 20, 58, '#FFE27A', 50) +
            disc(x + 10 * Math.sin(now * 1.6), 20, 13, '#1A1020', 40) +
            line(`M${x - 62} ${x < 0 ? -44 : -14}L${x + 62} ${x < 0 ? -14 : -44}`, shade(tone, 0.45), 26),
        )
        .join(''),
    { x: wide * (isTall ? 0.5 : 0.62), y: head, scale: isTall ? 0.92 : 0.78 },
  );
  // Two arms come before the galleon in the string and two after, so she is held from both sides.
  // Those rooted on the left bend right and the others left, towards her. The last arm follows the
  // front sea and is therefore nearest to the viewer.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#101A30', '#2E4A62', '#7AA09A'], 0, -high, 0, horizon),
    ) +
    starlight(30, -high * 0.5, { time, top: -high, wide }) +
    shine(-wide * 0.5, -high * 0.6, 480, '#E4F4E4', 0.6) +
    disc(-wide * 0.5, -high * 0.6, 74, '#F0F8E8') +
    many(20, 4, ({ between }, i) =>
      disc(
        between(-1.1, 1.1) * wide + now * 16,
        between(-1.04, -0.66) * high,
        between(130, 300),
        i % 2 ? '#1A2840' : '#263A54',
        between(36, 80),
      ),
    ) +
    (on >= 0 ? boltTo(wide * (on % 2 ? -0.5 : 0.3), horizon, -high * 1.1, on) : '') +
    sea(frame, swell, 0, 3) +
    beast +
    reach(sx - 330 * size, 940 * size, 330 * size, 0) +
    reach(sx + 360 * size, 1000 * size, -300 * size, 2) +
    place(galleon({ now, isPirate: /pirate/i.test(told), broken: 0.7 * from(0.5, 0.64) }), {
      x: sx,
      y,
      scale: size,
      turn: roll,
    }) +
    reach(sx - 150 * size, 760 * size, 420 * size, 1) +
    reach(sx + 200 * size, 820 * size, -430 * size, 3) +
    sailors +
    sea(frame, swell, 4) +
    (isStorm
      ? many(60, 3, ({ between }) => {
          const fall = (now * 2.2 + between(0, 1)) % 1;
          return line(`M${between(-1.2, 1.2) * wide} ${-high * 1.1 + fall * high * 2.3}l-16 56`, '#C8DCEC', 4, {
            opacity: 0.4,
          });
        })
      : '') +
    reach(-wide * 0.86, high * 0.6, wide * 0.3, 4) +
    spray(sx, row + 60, 520, (now * 0.7) % 1) +
    spray(sx + 340 * size, row + 80, 420, (now * 0.7 + 0.4) % 1, 8) +
    spray(-wide * 0.8, high * 0.7, 380, (now * 0.6 + 0.2) % 1, 11);
  // The lightning's pale sheet lies in the glow, above everything drawn, and the shaking rises by
  // 6 in the same moments.
  return framedAs(frame, drawing, {
    push: 0.09,
    shake: 4 * grips + (on >= 0 ? 6 : 0),
    glow:
      (on >= 0 ? rect(-2000, -2000, 4000, 4000, '#B8CCFF', 0, { opacity: 0.3 }) : '') +
      flare(wide * (isTall ? 0.5 : 0.62), head + 20, 260, '#FFE27A', 0.4 * up),
  });
}

/** As ships were built when nobody thought that they could sink; 0, 0 is the water below her middle, and she is 1000 long. */
const liner = (now: number, dark: number) =>
  fill('M-500 -130H486Q500 -130 494 -110L440 70H-430Q-490 40 -500 -130Z', '#1E2234') +
  fill('M-494 -20H466L440 70H-430Q-476 44 -494 -20Z', '#A83A3A') +
  rect(-500, -140, 990, 14, '#F0E8D4') +
  rect(-400, -214, 760, 78, '#F4EEE0', 5) +
  rect(-340, -274, 620, 64, '#E8E0CE', 5) +
  rect(200, -316, 110, 46, '#F4EEE0', 5) +
  [-250, -90, 70, 220]
    .map(
      x =>
        fill(`M${x - 36} -270L${x - 26} -440H${x + 42}L${x + 32} -270Z`, '#D8904A') +
        fill(`M${x - 28} -404L${x - 26} -440H${x + 42}L${x + 40} -404Z`, '#1E2234'),
    )
    .join('') +
  line('M-470 -140V-430M430 -140V-440M-470 -430L-250 -440M430 -440L230 -440', '#4A4658', 6) +
  times(3, row =>
    times(22 - row * 3, i =>
      rect(
        -370 + row * 40 + i * 33,
        (row === 2 ? -256 : row === 1 ? -196 : -100) + 4,
        15,
        row ? 22 : 15,
        (i * 7 + row) % 11 < dark * 11 ? '#3A3E58' : '#FFE08A',
        row ? 3 : 8,
      ),
    ),
  ) +
  times(9, i => {
    // Nine puffs at even distances in one loop. They drift to the left because she sails to the
    // right, and reach opacity 0 as they start again, so none is seen to vanish.
    const own = (now * 0.3 + i / 9) % 1;
    return disc(-230 - 330 * own, -450 - 110 * own, 20 + 60 * own, '#8A8CA0', undefined, { opacity: 0.4 * (1 - own) });
  });

/**
 * Everything hangs on the moment of impact: comes brings the ship there, after runs from 0 to 1
 * over what is left of the take.
 */
export function iceberg(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const isSail = /\b(?:pirate|sailing|galleon|viking|longship)\b/i.test(told);
  const horizon = high * (isTall ? 0.02 : 0);
  const swell = { horizon, high: 9, far: '#2E4A7E', near: '#0A1838', foam: '#C8E0F8' };
  const hit = 0.46;
  // The power makes her start a little slowly and arrive faster: at half the time she has covered
  // about 0.44 of the way.
  const comes = Math.min(1, time / hit) ** 1.2;
  const after = Math.max(0, (time - hit) / (1 - hit));
  const size = (wide * (isTall ? 1.02 : 0.86)) / 1000;
  const row = rowAt(frame, horizon, 4);
  const ice = { x: wide * (isTall ? 0.58 : 0.6), y: row + 20 };
  // She stops with her middle 600 × size short of the berg's. The liner's bow reaches 494 ahead,
  // so it ends inside the ice, which is drawn over it and hides the meeting point.
  const x = mix(-wide * 0.86, ice.x - 600 * size, comes);
  // Without a word of sinking she still settles, but just 0.4 as far.
  const sinks = /\bsink\w*|titanic\b/i.test(told) ? after : after * 0.4;
  // The blow is strongest at the impact and over when after is 0.2. It shakes the berg and the
  // picture, and lifts the bow against the later tilt.
  const bang = after > 0 ? Math.max(0, 1 - after * 5) : 0;
  const berg = place(
    fill('M-300 60L-236 -190L-150 -250L-96 -470L10 -640L84 -560L130 -600L236 -300L300 -240L360 60Z', '#CFE8F6') +
      fill('M10 -640L84 -560L130 -600L236 -300L300 -240L360 60H130L60 -160L100 -360L30 -470Z', '#8AB8DC') +
      fill('M-236 -190L-150 -250L-96 -470L10 -640L30 -470L-40 -300L-110 -90L-190 -60Z', '#F4FCFF') +
      fill('M60 -160L100 -360L150 -300L190 -60Z', '#A8D0EA'),
    { x: ice.x + 7 * Math.sin(now * 40) * bang, y: ice.y, scale: isTall ? 1.08 : 0.92 },
  );
  const chips = many(after > 0 ? 22 : 0, 5, ({ between }) => {
    // These angles all point upwards, as y grows downwards. The throw is complete when after is
    // about 0.42, while the fall keeps growing with its square: 380 at 0.5, so the pieces drop out
    // of the air.
    const a = between(-2.9, -0.3);
    const far = 560 * between(0.3, 1) * Math.min(1, after * 2.4);
    return place(fill('M-24 12L-12 -20L18 -24L28 8L4 20Z', '#E4F6FF'), {
      x: ice.x - 230 * size + Math.cos(a) * far,
      y: ice.y - 170 + Math.sin(a) * far + 900 * (after * 1.3) ** 2,
      turn: now * 200 * between(-1, 1),
      scale: between(0.6, 1.7),
    });
  });
  // Her lights start going out late, from 0.74 of the take. The liner compares a scattered
  // remainder of 11 with its second value, so at 0.5 windows with remainders 0 to 5 are dark here
  // and there, and not one deck after another.
  const ship = isSail
    ? galleon({ now, isPirate: /pirate/i.test(told), broken: 0.5 * from(0.5, 0.6) })
    : liner(now, after > 0.5 ? from(0.74, 1) : 0);
  // The berg comes after the ship and before the front sea, so it hides her bow and yet stands in
  // the water. A positive turn puts the right end down, which makes her sink bow first.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#060C28', '#142A5E', '#3E66A0'], 0, -high, 0, horizon),
    ) +
    starlight(150, horizon, { time, top: -high, wide }) +
    shine(-wide * 0.4, -high * 0.62, 420, '#DCE8FF', 0.6) +
    disc(-wide * 0.4, -high * 0.62, 62, '#F4F8FF') +
    sea(frame, swell, 0, 3) +
    haze(ice.x, ice.y - 20, 560, 90, '#C8E4F8', 0.35) +
    place(ship, {
      x,
      y: row + 30 + 260 * size * sinks,
      scale: size,
      turn: 1.2 * Math.sin(now) - 5 * bang + 17 * sinks,
    }) +
    berg +
    sea(frame, swell, 4) +
    chips +
    spray(ice.x - 250 * size, row + 20, 560, after * 1.7) +
    spray(ice.x - 120 * size, row + 50, 380, after * 1.4 - 0.1, 8);
  // The warm light belongs to the liner's windows, so sailing ships get none. It follows her and
  // falls from 0.3 to 0.12 as she goes under.
  return framedAs(frame, drawing, {
    push: 0.08,
    at: [wide * 0.3, row],
    shake: 16 * bang,
    glow: isSail ? '' : flare(x, row - 160 * size, 620 * size, '#FFD87A', 0.3 * (1 - sinks * 0.6)),
  });
}
