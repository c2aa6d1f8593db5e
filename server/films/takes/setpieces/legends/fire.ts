/*
 * Draws three fire scenes as SVG strings: a bird burning up and rising from ashes, a dragon
 * setting its targets alight, and a winged or wingless beast rearing and breathing fire. Each
 * scene turns the clip's progress into ramps between 0 and 1 and multiplies sizes, angles and
 * opacities by them, so a frame depends on its scene alone and keeps no state. The two breathing
 * scenes must pose the beast first, because the returned head position places the mouth and the
 * stream of fire. String order is paint order throughout: what is added later covers what came
 * before.
 */
import { beam } from '../../../../../art/lib/svg';
import { isWinged, onWing } from '../../deeds/animals/bodies';
import { breath } from '../../deeds/animals/fire';
import { cut, disc, fill, flame, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, middleFor, whole } from '../canvas';
import { named } from '../props';
import { dragonRoars } from './slaying';

/** What is made of fire, and what breathes it. */

/** Seen from in front, with both wings up: its feathers are flames. */
function firebird(open: number, now: number) {
  // The swing is scaled by how far the wings are open, so folded wings hold still and full ones
  // sway by up to 13 degrees either way.
  const beat = 13 * Math.sin(now * 3.4) * open;
  // Each feather grows from its root at 0,0 up to -long, so turning it pivots it at the root.
  // Tones are listed from root to tip and handed over reversed, because the gradient runs from the
  // tip down.
  const feather = (long: number, wide: number, [low, middle, tip]: readonly string[]) =>
    fill(
      `M0 0C${wide} ${-long * 0.3} ${wide * 0.9} ${-long * 0.75} 0 ${-long}C${-wide * 0.7} ${-long * 0.7} ${-wide * 0.8} ${-long * 0.3} 0 0Z`,
      beam([tip!, middle!, low!], 0, -long, 0, 0),
    );
  const tones = [
    ['#B81E2E', '#F2542A', '#FFB43A'],
    ['#D8382A', '#FF8A2E', '#FFE07A'],
    ['#F26A2A', '#FFC04A', '#FFF6C8'],
  ] as const;
  // Rows of 9, 8 and 7 feathers, each shorter and painted over the one before. Closed, every
  // feather lies at 14 degrees; open, the first row fans from 17 to 17 + 8 * 13 = 121. Outer
  // feathers swing more, and a side of -1 mirrors the whole wing.
  const wing = (side: number) =>
    `<g transform="translate(${side * 26} -150) scale(${side} 1)">${[0, 1, 2]
      .map(row =>
        times(9 - row, i => {
          const spread = mix(14, 17 + i * (13 + row), open);
          return place(feather((330 - i * 13) * (1 - row * 0.24), 40 - row * 4, tones[row]!), {
            x: i * 5,
            y: i * 4,
            turn: spread + beat * (0.4 + i * 0.08),
          });
        }),
      )
      .join('')}</g>`;
  // Turning by about 180 makes the feathers hang, fanned 15 degrees apart. The middle one is 300
  // long and the outermost 198; the eye discs use the same 34 per step, so they stay 32 short of
  // each tip.
  const tail = times(7, i =>
    place(
      feather(300 - Math.abs(i - 3) * 34, 24, tones[i % 2]!) +
        disc(0, -268 + Math.abs(i - 3) * 34, 11, '#FFF0A8') +
        disc(0, -268 + Math.abs(i - 3) * 34, 5, '#D8382A'),
      {
        y: -30,
        turn: 180 + (i - 3) * 15 + 5 * Math.sin(now * 2.6 + i),
      },
    ),
  );
  return (
    tail +
    wing(-1) +
    wing(1) +
    fill(
      'M0 -232C46 -206 56 -130 40 -78C30 -42 14 -24 0 -14C-14 -24 -30 -42 -40 -78C-56 -130 -46 -206 0 -232Z',
      beam(['#FFC04A', '#F2542A', '#B81E2E'], 0, -230, 0, -20),
    ) +
    times(4, i =>
      times(3, k => fill(`M${-22 + k * 22} ${-160 + i * 26}q11 14 0 24q-11 -10 0 -24Z`, '#FFE07A', { opacity: 0.7 })),
    ) +
    times(5, i => place(feather(74 - Math.abs(i - 2) * 12, 10, tones[2]), { y: -262, turn: (i - 2) * 17 })) +
    fill('M0 -286C28 -284 36 -254 26 -232C18 -214 -18 -214 -26 -232C-36 -254 -28 -284 0 -286Z', '#FF9A2E') +
    fill('M-9 -246H9L0 -216Z', '#FFE9A8') +
    fill('M-22 -262L-6 -254L-10 -248L-21 -253ZM22 -262L6 -254L10 -248L21 -253Z', '#5A0E1E') +
    disc(-13, -252, 3.4, '#FFFFFF') +
    disc(13, -252, 3.4, '#FFFFFF')
  );
}

/** Grey ashes glow, burst into flame, and it rises out of them until its wings fill the sky. */
export function reborn(scene: Scene): Shown {
  const { time, seconds, from, beat } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const told = beat.told ?? '';
  // Whoever burns first is there first, and then nothing but ashes.
  const dies = /\b(?:burn(?:s|ing)? (?:up|down|to|out)|d(?:ies|ying)|turns? to ash(?:es)?)\b/i.test(told);
  const isSmall = /\b(?:baby|chick|little one|tiny|young|hatchling)\b/i.test(told);
  // For a bird that dies first this starts at 1 and is down to 0 at 0.3, well before the rebirth
  // begins at 0.42; in between only ashes are left.
  const gone = dies ? 1 - from(0.06, 0.3) : 0;
  const [start, most] = [dies ? 0.42 : 0, isSmall ? 0.5 : 1];
  // Squeezes the rebirth's own timetable into what remains after start. With a start of 0.42,
  // later(0.2, 0.74) runs from 0.536 to about 0.849 of the clip; with 0 the numbers stay as
  // written.
  const later = (a: number, b: number) => from(start + a * (1 - start), start + b * (1 - start));
  // The old bird's fading and the new one's growth never overlap, so taking the larger of the two
  // joins them without a jump. The limits for a small bird apply to the rebirth only, so the one
  // that burns first is still full grown.
  const glows = Math.max(gone, later(0, 0.22));
  const up = Math.max(gone, later(0.2, 0.74) * most);
  // Two separate blazes: the first flares up and is out again by 0.38, the second starts with the
  // rebirth and keeps burning.
  const heat = Math.max(dies ? from(0.04, 0.14) * (1 - from(0.26, 0.38)) : 0, later(0.14, 0.34) * (isSmall ? 0.4 : 1));
  const open = Math.max(gone, later(0.3, 0.72) * (isSmall ? 0.62 : 1));
  const ground = high * (isTall ? 0.66 : 0.72);
  const size = Math.min(wide / 360, high / 330) * mix(0.3, isTall ? 1.04 : 0.9, up);
  // At rest the bird sits 60 below the ground line, under the edge at which it is clipped further
  // down, so it seems to come out of the ashes.
  const y = mix(ground + 60, high * (isTall ? 0.18 : 0.4), up);
  const sparks = many(90, 7, ({ between }, i) => {
    // Each spark loops through 0 to 1 at its own speed and offset. Its opacity reaches 0 at the
    // end of the loop, which hides the jump back to the ground.
    const own = (now * between(0.25, 0.6) + between(0, 1)) % 1;
    return disc(
      between(-1, 1) * wide * (0.25 + 0.75 * own) + 20 * Math.sin(now * 2 + i),
      ground - own * high * 1.7,
      between(2.5, 8),
      i % 3 ? '#FFC46A' : '#FFF0C0',
      undefined,
      {
        opacity: glows * (1 - own),
      },
    );
  });
  const fires = (count: number, scale: number, seed: number) =>
    many(count, seed, ({ between }, i) => {
      // Spreads the flames evenly over the middle half of -wide to wide, so the falloff below
      // leaves the outer ones a little over half as large as those in the centre. The floor of
      // 0.01 keeps the scale above zero while there is no heat.
      const x = ((i + 0.5) / count - 0.5) * 2 * wide * 0.5;
      return place(flame((now * 1.2 + i * 0.21) % 1), {
        x,
        y: ground + 26,
        scale: Math.max(0.01, scale * between(0.7, 1.3) * (1 - Math.abs(x) / wide) * heat),
      });
    });
  const heap = (tone: string, w: number, h: number) =>
    fill(
      `M${-w} ${ground + 70}Q${-w * 0.5} ${ground - h * 0.4} 0 ${ground - h}Q${w * 0.5} ${ground - h * 0.5} ${w} ${ground + 70}Z`,
      tone,
    );
  // The jagged heights come from arithmetic on the index, so the skyline is the same in every
  // frame. They range from 0.3 to 1.05 of up2: for seed 2 the first peak takes 26 % 10 = 6 and
  // gets 0.3 + 6 / 12 = 0.8.
  const ridge = (up2: number, tone: string, seed: number) =>
    fill(
      `M-1600 2000V${ground}${times(17, i => `L${-1200 + i * 150} ${ground - up2 * (0.3 + ((i * 37 + seed * 13) % 10) / 12)}`)}L1600 ${ground}V2000Z`,
      tone,
    );
  // The bird is clipped 30 below the ground line and the ash heaps are painted over that edge, so
  // the cut never shows. Large flames go behind the bird, and smaller ones with the sparks in
  // front of everything.
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#1A0A24', '#4E1430', '#C8402A'], 0, -high, 0, ground)) +
    ridge(high * 0.42, '#3A1030', 2) +
    ridge(high * 0.24, '#2A0A26', 5) +
    rect(-1600, ground, 3200, 2000, beam(['#2E1024', '#12060F'], 0, ground, 0, high)) +
    shine(0, y - 120 * size, wide * 1.25, '#FF7A2A', 0.35 + 0.6 * open) +
    fires(9, 2.6, 3) +
    (up > 0.01
      ? cut(`M-1600 -2000H1600V${(ground + 30).toFixed(0)}H-1600Z`, place(firebird(open, now), { y, scale: size }))
      : '') +
    heap('#5E5460', wide * 0.44, 60) +
    heap('#857A84', wide * 0.3, 36) +
    many(40, 4, ({ between }, i) =>
      disc(between(-0.36, 0.36) * wide, ground + between(-20, 50), between(3, 9), '#FF8A3A', undefined, {
        opacity: glows * (0.5 + 0.5 * Math.sin(now * 6 + i)),
      }),
    ) +
    fires(7, 1.4, 8) +
    sparks;
  return whole(drawing, time, 0.08, shine(0, y - 150 * size, wide * 0.7 * open, '#FFD27A', 0.5));
}

/** Out of the air it breathes fire on whatever is there, and all of that burns. */
export function dragonfire(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const dragon = by[0]!;
  const isTall = top > 1000;
  const size = Math.min((side * (isTall ? 1.25 : 0.98)) / dragon.wide, 640 / dragon.tall);
  const [x, y] = [
    mix(-side * 1.1, -side * 0.34, from(0, 0.24)),
    mix(-(isTall ? 820 : 480), -(isTall ? 620 : 330), from(0, 0.24)) + 16 * Math.sin(now * 2.4),
  ];
  // The flying pose must come before the mouth is worked out, since the head moves with the glide
  // and the bobbing.
  const { drawing, head } = dragon.act(onWing(dragon, now, { x, y, scale: size, turn: 10 }));
  // The stream is at full strength at 0.36, the moment the burning starts, so nothing catches fire
  // before the flames have come out. The stream stops near the end, but the burning stays.
  const part = from(0.26, 0.36) * (1 - from(0.84, 0.92));
  const mouth: Point = [head[0] + dragon.wide * size * 0.03, head[1] + dragon.tall * size * 0.13];
  const burns = from(0.36, 0.56);
  const houses = ['cottage', 'house', 'cottage'].flatMap(one => named(one) ?? []);
  // At most three targets are used; with none given, a small row of houses takes their place.
  const goals: readonly Player[] = to.length ? to.slice(0, 3) : houses;
  const gap = side * 0.44;
  // Centres the targets on 0.46 of side. Three of them move closer together, at 0.108, 0.46 and
  // 0.812 of side; two keep the full gap.
  const spots = goals.map((_, i) => side * 0.46 + (i - (goals.length - 1) / 2) * gap * (goals.length > 2 ? 0.8 : 1));
  const aim: Point = [spots[0]! + 20, -90];
  // The first target alone decides whether the whole group is treated as people, who flee, or as
  // things, which burn.
  const isAlive = goals[0]?.isPerson === true;
  const isFighter = goals.some(one => one.isPerson && /knight|warrior|soldier|viking|hero|prince/.test(one.noun));
  const shield = isFighter ? named('shield')?.draw({ scale: 1, isAloft: true }) : undefined;
  // Things catch fire one after another from the far end: the third once burns passes 0.2, the
  // second at 0.3, the first at 0.4. People are never set burning; they are pushed back and lean
  // away, behind a shield if one of them is a fighter.
  const there = goals.map((one, i) => {
    const large = Math.min(isAlive ? 0.9 : 1.2, (isTall ? 420 : 300) / one.tall, (gap * 1.25) / one.wide);
    return one.draw({
      x: spots[i]! + (isAlive ? 70 + 40 * burns : 0),
      y: (isAlive ? 80 : 24) + (i % 2) * 40,
      scale: large,
      flip: isAlive,
      as: { isBurning: burns > 0.4 - i * 0.1 && !isAlive },
      ...(shield &&
        isAlive && { holds: [undefined, { drawing: place(shield, { y: 60, scale: 0.62 }), turn: 0 }] as const }),
      pose: !isAlive
        ? undefined
        : {
            face: shield ? 'squeeze' : 'scream',
            lean: -14 * burns,
            arms: shield
              ? [
                  [30, 60],
                  [-74, -104],
                ]
              : [
                  [120, 150],
                  [-100, -160],
                ],
            legs: [
              [34 * burns, 6],
              [-26 * burns, -44 * burns],
            ],
            gaze: 0.9,
            wind: -0.8 * burns,
            wave: now,
          },
    });
  });
  const fires = many(11, 6, ({ between }, i) =>
    place(flame((now * 1.3 + i * 0.19) % 1), {
      x: mix(spots[0]! - 160, spots.at(-1)! + 170, i / 10),
      y: 40 + between(-20, 60),
      scale: Math.max(0.01, between(0.9, isAlive ? 1.5 : 2.3) * burns),
    }),
  );
  // Puffs rise, drift right and widen while they fade, so each has vanished when it starts again
  // at the bottom. Their radius follows burns, so there is no smoke before the fire.
  const smoke = many(16, 9, ({ between }, i) => {
    const own = (now * 0.26 + i / 16) % 1;
    return disc(
      spots[Math.min(spots.length - 1, 1)]! + between(-220, 220) + 130 * own,
      -160 - own * top * 0.8,
      (60 + 150 * own) * burns,
      i % 2 ? '#3A2E3E' : '#54424E',
      undefined,
      { opacity: 0.7 * (1 - own) },
    );
  });
  // Things stand behind the flames that consume them, people in front so that their faces stay
  // visible. The dragon comes last, over its own breath.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#2A0E1E', 0, { opacity: 0.3 * burns }) +
      smoke +
      (isAlive ? '' : there.join('')) +
      fires +
      (part > 0.2 ? breath(mouth, aim, part, now / 3, Math.max(0.9, size)) : '') +
      (isAlive ? there.join('') : '') +
      drawing,
    glow:
      shine(aim[0], -120, side * 0.9 * burns, '#FF7A2A', 0.75) + shine(mouth[0], mouth[1], 170 * part, '#FFB45A', 0.6),
    view: { x: 0, y: isTall ? -600 : -262, zoom: mix(1, 1.06, time), isExact: true },
    isAlone: true,
  };
}

/** Whoever is only called a dragon does what dragons do: it rears up, and the sky is on fire. */
export function roar(scene: Scene): Shown {
  // Only the exact name goes to the dedicated dragon scene; other beasts are drawn from their own
  // figure below.
  if (scene.by[0]!.name === 'dragon') return dragonRoars(scene);
  const { by, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const one = by[0]!;
  const isTall = top > 1000;
  const size = Math.min((side * (isTall ? 1.66 : 1.2)) / one.wide, (isTall ? 900 : 600) / one.tall);
  const rears = from(0.16, 0.34);
  const fire = from(0.36, 0.46) * (1 - from(0.9, 0.98));
  const beat = isWinged(one) && rears > 0.05;
  // With wings, the phase swings between 0.15 and 0.35, so the beast beats to and fro in one part
  // of the running gait instead of running. The quick tremble in the turn lasts only as long as
  // the fire.
  const body = one.act({
    x: -side * 0.16,
    y: 40 - 26 * rears,
    scale: size,
    isAloft: false,
    turn: -13 * rears + 1.4 * Math.sin(now * 19) * fire,
    as: beat ? { gait: 'run', phase: (0.25 + 0.1 * Math.sin(now * 3)) % 1 } : { gait: 'stand', phase: 0 },
  });
  const mouth: Point = [body.head[0] + one.wide * size * 0.05, body.head[1] + one.tall * size * 0.08];
  // Aims past the right edge and above the mouth, so the stream leaves the picture.
  const aim: Point = [side * 1.05, mouth[1] - (isTall ? 330 : 130)];
  // The fire also shakes the view, by up to 4 units sideways, and lights the embers. The flames on
  // the ground come later, from 0.6 on, and stay when the breath has ended.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#1E0A1E', 0, { opacity: 0.3 * fire }) +
      (fire > 0.15 ? breath(mouth, aim, fire, now / 3, 1.25) : '') +
      body.drawing +
      many(13, 4, ({ between }, i) =>
        place(flame((now * 1.2 + i * 0.2) % 1), {
          x: mix(side * 0.4, side * 1.1, i / 12),
          y: 60 + between(-20, 50),
          scale: Math.max(0.01, from(0.6, 0.8) * between(0.4, 0.9)),
        }),
      ),
    glow:
      shine(mix(mouth[0], aim[0], 0.5), mouth[1] - 60, side * 0.9, '#FF7A2A', 0.6 * fire) +
      many(44, 8, ({ between }) => {
        const own = (now * between(0.3, 0.7) + between(0, 1)) % 1;
        return disc(between(-1, 1) * side, 60 - own * top, between(3, 8), '#FFC46A', undefined, {
          opacity: fire * (1 - own),
        });
      }),
    view: { x: 4 * Math.sin(now * 50) * fire, y: middleFor(top), zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}
