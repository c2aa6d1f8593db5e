/*
 * Draws three meetings with magic or fright: something opened that pours out light, somebody
 * turned into another, and a large one scared by a small one. Each scene computes a handful of
 * progress values from the time and derives poses, light and effects from them, with no state
 * between frames. Sparks and flakes are loops: a running clock is cut to its fraction, and that
 * fraction is both age and distance. The scenes rely on their main figures being there and read
 * them without a check.
 */
import { beam, place as put, stop } from '../../../../../art/lib/svg';
import { isBeast } from '../../deeds/animals/bodies';
import { magicOf } from '../../deeds/matter/magic';
import { framed } from '../../framing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { opened } from '../../opening';
import type { Player, Scene, Shown } from '../../stage';
import { scared } from '../beasts/scared';

/** What magic does to those who meet it. */

/** What may be in there instead of light alone. */
const SPILLS: readonly (readonly [RegExp, (nth: number, now: number) => string])[] = [
  [
    /\bsnow\w*/i,
    () =>
      times(
        3,
        n => `<g transform="rotate(${n * 60})">${line('M0 -22V22M-7 -15L0 -9L7 -15M-7 15L0 9L7 15', '#FFFFFF', 5)}</g>`,
      ),
  ],
  [
    /\bbutterfl\w*/i,
    (nth, now) => {
      // The width goes between 0.3 and 1, so a wing folds but never vanishes.
      const wing = 0.3 + 0.7 * Math.abs(Math.sin(now * 12 + nth));
      const tone = ['#FF9A3E', '#5AB8F0', '#F06AA8', '#FFD84A'][nth % 4]!;
      return (
        fill(
          `M0 0Q${-44 * wing} -42 ${-40 * wing} -4Q${-36 * wing} 26 0 0Q${36 * wing} 26 ${40 * wing} -4Q${44 * wing} -42 0 0Z`,
          tone,
        ) + line('M0 -12V14', '#2A1A2A', 5)
      );
    },
  ],
  [
    /\b(?:leaf|leaves|petals?)\b/i,
    nth => fill('M0 -22Q22 -6 0 22Q-22 -6 0 -22Z', ['#F08A3E', '#E8503A', '#F7C23E', '#FFB4CC'][nth % 4]!),
  ],
  [/\bbubbles?\b/i, () => disc(0, 0, 24, '#BFE6FA', undefined, { opacity: 0.5 }) + disc(-8, -9, 6, '#FFFFFF')],
  [
    /\b(?:stars?|stardust|glitter|sparkles?|confetti)\b/i,
    nth => fill('M0 -24L6 -6L24 0L6 6L0 24L-6 6L-24 0L-6 -6Z', ['#FFE27A', '#FFFFFF', '#FFB0D0'][nth % 3]!),
  ],
];

/** They open it, and light falls out on them, farther and farther. */
export function radiance(scene: Scene): Shown {
  const { by, to, beat, from, time, seconds, top, side } = scene;
  // The first row whose words match wins: snow and stars together give snow. With no match nothing
  // flies out, and the light comes alone.
  const spills = SPILLS.find(([words]) => words.test(beat.told ?? ''))?.[1];
  const vessel = to[0]!;
  const now = time * seconds;
  // The height alone decides whether this is treated as a door or as something like a box. Nearly
  // everything below depends on it: the size, the fan of rays, the light on the floor and where
  // people stand.
  const isDoor = vessel.tall > 380;
  const tall = isDoor ? (top > 1000 ? 650 : 600) : 250;
  const open = from(0.2, 0.72);
  const colour = magicOf(scene);
  // Snow makes the light cold, and this one blue is swapped for a warm yellow; other colours of
  // magic pass through.
  const light = /\bsnow\w*/.test(beat.told ?? '') ? '#DCEEFF' : colour === '#8AD4FF' ? '#FFE6A0' : colour;
  // The light is handed in as the inside, so the vessel can be drawn around it. It also gives back
  // the mouth and the width, which place the rest; hence it comes first.
  const { drawing, mouth, wide } = opened(
    vessel.thing!,
    tall,
    open,
    isDoor
      ? rect(-400, -900, 800, 960, light) + rect(-300, -900, 600, 960, '#FFFFFF', 0, { opacity: 0.75 })
      : disc(0, 20, 150, light, 70) + disc(0, 20, 90, '#FFFFFF', 44),
  );
  const [mx, my] = [mouth[0], isDoor ? -tall * 0.5 : mouth[1]];
  const rays = times(11, i => {
    // A door sends its rays over the whole upper half, from -180 to 0 in steps of 18. A box sends
    // them up, within 75 degrees on both sides of -90.
    const a = isDoor ? -180 + i * 18 : -90 + (i - 5) * 15;
    const own = 0.55 + 0.45 * Math.sin(now * 1.4 + i * 1.9);
    return put(
      fill('M0 -18L1500 -150V150L0 18Z', beam([stop(0, light, 0.6), stop(1, light, 0)], 0, 0, 1300, 0), {
        opacity: own * open,
      }),
      {
        x: mx,
        y: my,
        turn: a + 5 * Math.sin(now * 0.7 + i),
      },
    );
  });
  // Light on the floor before a door: the edge at the sill stays put, while the near edge widens
  // from 0.4 of the width to beyond the picture's sides as it opens.
  const spill = isDoor
    ? fill(
        `M${-wide * 0.34} -4H${wide * 0.34}L${mix(wide * 0.4, side * 1.1, open)} 700H${-mix(wide * 0.4, side * 1.1, open)}Z`,
        light,
        {
          opacity: 0.6 * open,
        },
      )
    : '';
  // What comes out with it: first a little, then all of it.
  const flies = spills
    ? many(54, 11, ({ between }, i) => {
        // Each piece has its own speed and start, and begins again at the mouth when its fraction
        // wraps. This needs the same chance values in each frame; otherwise the pieces would jump
        // about.
        const own = (now * between(0.24, 0.5) + between(0, 1)) % 1;
        const a = isDoor ? between(-3.3, 0.2) : between(-2.6, -0.5);
        const far = 900 * own;
        // Every piece has its own threshold from 0.2 to 1. At open 0.5 the left side is 0.65, so a
        // little over half are out; from about 0.77 they all are. The square of own bends their
        // path downwards, and they grow to full size in the first sixth of it.
        return open * 1.3 > between(0.2, 1)
          ? put(spills(i, now), {
              x: mx + Math.cos(a) * far + 40 * Math.sin(own * 9 + i),
              y: my + Math.sin(a) * far * 0.8 + 420 * own * own,
              turn: 160 * own + i * 40,
              scale: between(0.6, 1.5) * Math.min(1, own * 6),
            })
          : '';
      })
    : '';
  const gap = wide * 0.5 + (isDoor ? 130 : 190);
  const people = by.slice(0, 3).map((one: Player, i) => {
    // Even numbers stand left and odd ones right, so the third is again on the left, 170 farther
    // out.
    const left = i % 2 === 0;
    // Only the first one opens it. The hand is there before open begins at 0.2 and lets go from
    // 0.3, just before the awe sets in and everybody steps back by 60.
    const reach = from(0.04, 0.16) * (1 - from(0.3, 0.42)) * (i === 0 ? 1 : 0);
    const awe = from(0.34, 0.5);
    return one.draw({
      x: (left ? -1 : 1) * (gap + 60 * awe + Math.floor(i / 2) * 170),
      y: 40,
      flip: !left,
      scale: Math.min(1.2, 580 / one.tall),
      hands:
        reach > 0.1
          ? [undefined, [mix(-gap + 40, -wide * 0.3, reach), isDoor ? -tall * 0.46 : -tall * 0.8]]
          : undefined,
      pose: {
        gaze: 0.95,
        face: awe > 0.3 ? (i % 2 ? 'shocked' : 'surprise') : 'worry',
        lean: -9 * awe,
        ...(awe > 0.3 && {
          arms: [
            [mix(20, 96, awe), mix(10, 168, awe)],
            [-24, -40],
          ] as const,
        }),
        wind: -0.5 * awe,
        wave: now,
      },
    });
  });
  // The darkness lies under the rays and the people, so it dims only what is behind them, and it
  // grows with open to make the light stand out.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#0C0A26', 0, { opacity: 0.5 * open }) +
      rays +
      spill +
      drawing +
      people.join('') +
      flies,
    glow:
      shine(mx, my, tall * (0.4 + 0.4 * open), light, 0.62 * open) +
      many(40, 7, ({ between }) => {
        const own = (now * between(0.2, 0.5) + between(0, 1)) % 1;
        const a = between(0, 6.283);
        return disc(mx + Math.cos(a) * 700 * own, my + Math.sin(a) * 460 * own, between(3, 8), '#FFFFFF', undefined, {
          opacity: open * (1 - own),
        });
      }),
    view: framed(scene, { left: -gap - 190, right: gap + 190, high: Math.max(tall, 560) * 1.04, fill: 1, push: 0.1 }),
    isAlone: true,
  };
}

/**
 * Outside the open range from 0 to 1 there is no cloud at all, so the caller may pass its progress
 * without a test.
 */
const puff = (x: number, y: number, size: number, part: number, colour: string) =>
  part <= 0 || part >= 1
    ? ''
    : many(26, 4, ({ between }, i) => {
        const a = between(0, 6.283) + i * 0.35;
        const far = size * (0.25 + 0.6 * part) * between(0.5, 1);
        // Each shrinks to nothing in its own time.
        const left = Math.min(1, (1 - part) * between(1.5, 3)) * Math.min(1, part * 9);
        // They swell within the first ninth. With a factor of 2 a cloud keeps its size until part
        // 0.5 and shrinks from there, and with 1.5 it starts earlier, at a third.
        return disc(
          x + Math.cos(a) * far,
          y + Math.sin(a) * far * 0.9 - size * 0.3 * part,
          size * between(0.18, 0.32) * left,
          i % 3 ? '#F4EEFF' : colour,
        );
      });

/** A wand, a bolt and a cloud; and somebody else sits where they stood, and can't believe it. */
export function turned(scene: Scene): Shown {
  const { by, to, what, from, time, seconds } = scene;
  const now = time * seconds;
  const colour = magicOf(scene);
  const [victim] = to as [Player];
  const other = what!;
  // Nobody may be casting. Then the victim sits in the middle and the bolt comes from high above,
  // at 0, -900.
  const caster = by.find(one => one.isPerson);
  // The swap happens in one frame. It falls within the cloud and while the flash is at its full
  // size, from 0.42 to 0.5, and these hide it; moving one means moving the others.
  const hit = time > 0.47;
  const sneezes = /\bsneez/i.test(scene.beat.told ?? '');
  const [raise, bolt] = [from(0.06, 0.24), from(0.28, 0.4) * (1 - from(0.44, 0.52))];
  const [x, cx] = [caster ? 240 : 0, -270];
  const old = Math.min(1, 540 / victim.tall);
  // Small things are enlarged to be seen, and large ones are held to 560 high and to the width.
  // Something 60 high and 100 wide gets 5.5 and stands 330 high; something 800 high and narrow
  // gets 0.7.
  const size = Math.min(
    Math.max(1, 330 / Math.max(other.tall, other.wide * 0.6)),
    560 / other.tall,
    (scene.top > 1000 ? 470 : 620) / other.wide,
  );
  // The new one starts hopping after 0.62, when the worst is over, and is still again at the end.
  const hop = Math.abs(Math.sin(now * 5)) * 24 * from(0.62, 0.7) * (1 - from(0.9, 1));
  const cast = caster?.act({
    x: cx,
    y: 20,
    scale: Math.min(1, 560 / caster.tall),
    hands: [undefined, [cx + mix(90, 170, raise), mix(-250, -390, raise)]],
    holds: [
      undefined,
      { drawing: rect(-4, -120, 8, 132, '#6A4326', 4) + disc(0, -122, 9, '#FFF4C8'), turn: mix(10, 66, raise) },
    ],
    pose: {
      gaze: 0.9,
      lean: mix(-4, 7, raise) * (hit ? -0.8 : 1),
      face: time > 0.58 ? 'shocked' : 'stern',
      wind: 0.4 * raise,
      wave: now,
    },
  });
  // The tip of the wand as seen from the hand. The rod reaches about 122 up, and turned by 66
  // degrees that is roughly 111 to the side and 50 up. It fits the raised wand, and the bolt waits
  // until the raising is done.
  const [nx, ny] = cast ? [cast.near[0] + 106, cast.near[1] - 50] : [0, -900];
  const aim = -victim.tall * old * 0.55;
  // Three strokes share both ends and differ in their bend. Two of them flicker at unequal rates
  // around a steady white one, which makes the bolt crackle.
  const arc = (bend: number) => `M${nx} ${ny}Q${(nx + x) / 2} ${(ny + aim) / 2 + bend} ${x} ${aim}`;
  const stroke = (d: string, tone: string, wide: number) =>
    `<path d="${d}" fill="none" stroke="${tone}" stroke-width="${wide}" stroke-linecap="round"/>`;
  return {
    drawing:
      (hit
        ? other.draw({
            x,
            y: 20 - hop,
            scale: size,
            flip: true,
            isAloft: hop > 2,
            pose: { face: 'shocked' },
            as: { phase: 0 },
          })
        : victim.draw({
            x,
            y: 20,
            scale: old,
            flip: true,
            pose:
              raise > 0.5
                ? {
                    face: 'shocked',
                    gaze: 0.8,
                    lean: -7,
                    arms: [
                      [60, 140],
                      [-60, -140],
                    ],
                  }
                : sneezes
                  ? {
                      face: time > 0.3 ? 'squeeze' : 'yawn',
                      gaze: 0.8,
                      lean: time > 0.3 ? 16 : -10 * from(0.04, 0.26),
                      nod: time > 0.3 ? 16 : -18 * from(0.04, 0.26),
                    }
                  : { face: 'stern', gaze: 0.8 },
          })) +
      (cast?.drawing ?? '') +
      puff(x, -size * other.tall * 0.4 - 60, 420, from(0.38, 0.84), colour),
    glow:
      shine(nx, ny, 170 * raise * (1 - from(0.5, 0.6)), colour, 0.95) +
      (bolt > 0.02
        ? stroke(arc(60 * Math.sin(now * 30)), colour, 30 * bolt) +
          stroke(arc(-40 * Math.sin(now * 23)), colour, 18 * bolt) +
          stroke(arc(8), '#FFFFFF', 10 * bolt)
        : '') +
      shine(x, -200, 620 * from(0.36, 0.42) * (1 - from(0.5, 0.8)), colour, 1) +
      many(34, 12, ({ between }) => {
        // The sparks rise and shrink in a loop. Before the hit their paths are given opacity 0, so
        // they are in the drawing but not seen.
        const own = (now * 0.6 + between(0, 1)) % 1;
        return place(fill('M0 -12L3 -3L12 0L3 3L0 12L-3 3L-12 0L-3 -3Z', '#FFFFFF'), {
          x: x + between(-260, 260),
          y: -620 * own,
          scale: between(0.4, 1.3) * (1 - own),
          turn: now * 90,
        });
      }).replaceAll('<path', hit ? '<path' : '<path opacity="0"'),
    view: framed(scene, { left: caster ? -420 : -340, right: 520, high: 640, fill: 1, push: 0.08 }),
    isAlone: true,
  };
}

/** Whoever is large is up on a chair, or on their toes; and the small one wonders why. */
export function fright(scene: Scene): Shown {
  // A scene that scared can handle is left to it; what follows is for the rest.
  const own = scared(scene);
  if (own) return own;
  const { by, to, from, time, seconds } = scene;
  const now = time * seconds;
  const [large, small] = [by[0]!, to[0]!];
  const sees = from(0.26, 0.36);
  const up = from(0.34, 0.46);
  // The tightest of three limits: a cap of 1.05, a height of 490 and a width of 760.
  const size = Math.min(1.05, 490 / large.tall, 760 / large.wide);
  const isThing = !small.isPerson && !isBeast(small);
  // Things are fitted to 190. The living are enlarged to at least 96 high unless that makes them
  // wider than 190: one 40 high and 60 wide gets 2.4. The drawing below multiplies this by 1.5.
  const tiny = isThing
    ? 190 / Math.max(small.tall, small.wide * 0.8)
    : Math.min(Math.max(1, 96 / small.tall), 190 / small.wide);
  const shake = up * 5 * Math.sin(now * 60);
  // Its seat lies 100 above its feet, and these are at 20, so it is at -80, where the large one
  // lands. Both numbers must change together.
  const stool = large.isPerson
    ? place(
        rect(-80, -100, 160, 24, '#8A5A34', 8) +
          rect(-66, -78, 18, 78, '#6E4426', 4) +
          rect(48, -78, 18, 78, '#6E4426', 4) +
          rect(-58, -40, 116, 11, '#6E4426'),
        { x: 230, y: 20 },
      )
    : '';
  // Zero at both ends and 70 in the middle. Halfway up, a person is at -100, above the seat, and
  // then comes down on it.
  const leap = Math.sin(Math.PI * up) * 70;
  return {
    drawing:
      stool +
      large.draw({
        x: (large.isPerson ? mix(40, 230, up) : mix(60, 190, up)) + shake,
        y: large.isPerson ? mix(20, -80, up) - leap : 10 - leap * 0.5,
        flip: true,
        scale: size,
        isAloft: up > 0,
        turn: large.isPerson ? 0 : 13 * up,
        as: { gait: up > 0 ? 'run' : 'walk', phase: up > 0 ? 0.2 + 0.06 * Math.sin(now * 40) : 0 },
        pose:
          up > 0.1
            ? {
                face: 'scream',
                gaze: 0.9,
                nod: 12,
                lean: -8,
                arms: [
                  [70, 168 + 8 * Math.sin(now * 40)],
                  [-60, -168 + 8 * Math.sin(now * 37)],
                ],
                legs: [
                  [26, -34],
                  [-6, -2],
                ],
                wave: now,
              }
            : { face: sees > 0.3 ? 'shocked' : 'proud', gaze: sees > 0.2 ? 0.9 : 0.3, nod: 14 * sees },
      }) +
      (up > 0
        ? times(7, i => {
            // Seven drops, each a seventh of a turn behind the next, so one is always leaving as
            // others fade. They are fanned over the head and turned to point along their way.
            const own = (now * 1.3 + i / 7) % 1;
            const a = -2.7 + i * 0.36;
            return place(fill('M0 -16Q11 2 0 8Q-11 2 0 -16Z', '#BFE6FF', { opacity: 1 - own }), {
              x: (large.isPerson ? 230 : 120) + Math.cos(a) * (130 + 150 * own),
              y: -large.tall * size * 0.86 - (large.isPerson ? 90 : 20) + Math.sin(a) * (70 + 90 * own),
              turn: (a * 180) / Math.PI + 90,
              scale: 1.3,
            });
          })
        : '') +
      small.draw({
        x: mix(-760, -250, from(0, 0.3)),
        y: 96 - Math.abs(Math.sin(now * 9)) * 10 * (1 - from(0.26, 0.32)),
        scale: tiny * 1.5,
        as: { gait: time < 0.3 ? 'run' : 'sit', phase: (now * 2.4) % 1 },
      }),
    view: framed(scene, { left: -390, right: 410, high: 730, fill: 1, push: 0.08 }),
    isAlone: true,
  };
}
